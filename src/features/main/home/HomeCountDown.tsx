/*
 * Draws the school's countdown as two centred lines, the event's name above and the number of days
 * with its closing words below.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { headColor } from "./headLook";
import type { IndexHomeStore } from "./IndexHomeStore";

interface Props {
  /**
   * Taken from the store's field, so a change of its shape shows here when types are checked.
   */
  data: IndexHomeStore["countDownData"];
  isLight: boolean;
}

/** The days until an event of the school. */
export function HomeCountDown({ data, isLight }: Props) {
  // Only the number departs from this colour: on a light header it takes the main colour, over the
  // banner it looks like the other texts.
  const color = headColor(isLight);
  return (
    <View style={styles.box}>
      <Text style={[styles.name, { color }]} numberOfLines={1}>
        {data.before_down_name}
      </Text>
      <Text style={[styles.name, { color }]}>
        <Text style={[styles.days, { color: isLight ? globalColors.mainColor1 : color }]}>
          {data.down_day}
        </Text>
        {` ${data.after_down_name}`}
      </Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  // Two lines, since a long campus name leaves little room for one.
  box: { flexShrink: 1, alignItems: "center" },
  name: { fontSize: 11, lineHeight: 15 },
  days: { fontSize: 16, lineHeight: 18, fontWeight: "600" },
});
