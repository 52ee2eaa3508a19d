/*
 * Draws a ring whose coloured arc shows the share of right answers, with the counts in its middle.
 * The rounded percentage drives both the arc's length and the accessible label.
 */
import { View } from "react-native";
import { Circle, Svg } from "react-native-svg";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Text } from "../../../ui/kit/Text";

interface Props {
  /** Right answers. */
  number: number;
  totalNumber: number;
}

/** How much of a practice was answered right. */
export function ReportCircle({ number, totalNumber }: Props) {
  // A total of 0 gives 0 instead of NaN. 17 of 30 gives 57; 1 of 300 rounds to 0 and draws no arc.
  const percent = totalNumber ? Math.round((number / totalNumber) * 100) : 0;
  const [size, width] = [adapterSize(190), 18];
  // A stroke lies half on each side of its path, so 9 is left at every edge: a size of 190 gives
  // 86.
  const radius = (size - width) / 2;
  // About 540 for a radius of 86. At 50 percent the dash is 270 and the gap 540, too long for a
  // second dash to begin.
  const length = 2 * Math.PI * radius;
  const ring = {
    cx: size / 2,
    cy: size / 2,
    r: radius,
    strokeWidth: width,
    fill: "none",
  };
  // At 0 percent the second circle is left out, because a round cap would show as a dot even on a
  // dash without length.
  return (
    <View style={styles.circle} accessible role="img" aria-label={`正确${percent}%`}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} stroke={globalColors.mainColorLight1} />
        {percent > 0 ? (
          <Circle
            {...ring}
            stroke={globalColors.mainColor}
            strokeLinecap="round"
            strokeDasharray={`${(length * percent) / 100} ${length}`}
          />
        ) : null}
      </Svg>
      <View style={styles.inside}>
        <Text style={styles.label}>{itn("answerRight")}</Text>
        <Text style={styles.number}>{number}</Text>
        <Text style={styles.label}>{`共${totalNumber}道题`}</Text>
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  circle: { ...globalStyles.center, alignSelf: "center", marginVertical: 22 },
  // Turned, so that the ring begins at the top.
  ring: { transform: [{ rotate: "-90deg" }] },
  inside: { position: "absolute", alignItems: "center" },
  label: { fontSize: 13, color: globalColors.quietColor },
  number: { fontSize: 46, lineHeight: 58, fontWeight: "bold", color: globalColors.titleColor },
});
