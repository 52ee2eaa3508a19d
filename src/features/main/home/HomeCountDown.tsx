import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { headColor } from "./headLook";
import type { IndexHomeStore } from "./IndexHomeStore";

interface Props {
  data: IndexHomeStore["countDownData"];
  isLight: boolean;
}

/** The days until an event of the school. */
export function HomeCountDown({ data, isLight }: Props) {
  const color = headColor(isLight);
  return (
    <>
      <Text style={[styles.text, styles.before, { color }]} numberOfLines={1}>
        {data.before_down_name}
      </Text>
      <Text style={[styles.days, { color: isLight ? "#EF8A1F" : color }]}>{data.down_day}</Text>
      <Text style={[styles.text, { color }]}>{data.after_down_name}</Text>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  text: { fontSize: 14, fontWeight: "500" },
  before: { flexShrink: 1 },
  days: { marginHorizontal: 3, fontSize: 17, fontWeight: "600" },
});
