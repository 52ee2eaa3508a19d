import { Fragment } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { isRecord, textsOf } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Text } from "../../kit/Text";
import { Section } from "./Section";

interface Props {
  /** A list of names, or of records with the path of a point as "a/b/c"; or one such path. */
  points: unknown;
  /** The path, for when there is no list. */
  point_name?: string;
  style?: StyleProp<ViewStyle>;
}

/** The knowledge points of a question or a lesson, each with the way to it. */
export function AnalysisPoint({ points, point_name = "", style }: Props) {
  const paths = pathsOf(points, point_name);
  if (paths.length === 0) return null;
  // Points that are single names stand side by side.
  const isFlat = paths.every(({ length }) => length === 1);
  return (
    <Section label={itn("point")}>
      <View style={[isFlat ? styles.flat : styles.list, style]}>
        {paths.map((path, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same point may stand there twice
          <View key={index} style={styles.path}>
            {path.map((name, step) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a chapter may be named like the one above it
              <Fragment key={step}>
                {step > 0 ? <Text style={styles.arrow}>&gt;</Text> : null}
                <Text style={styles.chip}>{name}</Text>
              </Fragment>
            ))}
          </View>
        ))}
      </View>
    </Section>
  );
}

function pathsOf(points: unknown, point_name: string): string[][] {
  if (!Array.isArray(points)) {
    const path = point_name || points;
    return typeof path === "string" && path ? [path.split("/")] : [];
  }
  return points.flatMap((point: unknown) => {
    if (!isRecord(point)) return textsOf([point]).map((name) => [name]);
    return point.point_name ? [String(point.point_name).split("/")] : [];
  });
}

const styles = ScaledStyleSheet.create({
  list: { gap: 10 },
  flat: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  path: { ...globalStyles.rowItemCenter, flexWrap: "wrap", gap: 6 },
  arrow: { fontSize: 12, fontWeight: "bold", color: globalColors.quietColor },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 12,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
    overflow: "hidden",
  },
});
