/*
 * Shows a strip that counts down to the start of a course. TimeLeft supplies the remaining time
 * and reports the end; the strip formats that time and disappears once nothing is left.
 */
import { countDownTimeFormat } from "../../../core/dates/ranges";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TimeLeft } from "../../../ui/form/TimeLeft";
import { Text } from "../../../ui/kit/Text";

interface Props {
  /** In Unix seconds. */
  start: number;
  /**
   * CoursePage passes loadOutline, so the outline is asked for again at the start.
   */
  onEnd: () => void;
}

/** How long it takes until a public course begins, and nothing from then on. */
export const StartCountDown = ({ start, onEnd }: Props) => (
  <TimeLeft endTime={start} onEnd={onEnd}>
    {(left) =>
      left > 0 ? <Text style={styles.strip}>还有{countDownTimeFormat(left, 2)}开始</Text> : null
    }
  </TimeLeft>
);

/**
 * Digits of equal width keep the centred text from shifting as the numbers change.
 */
const styles = ScaledStyleSheet.create({
  strip: {
    height: 40,
    lineHeight: 40,
    textAlign: "center",
    fontSize: 14,
    fontVariant: ["tabular-nums"],
    color: globalColors.mainTextColor,
    backgroundColor: "#FFF9E8",
  },
});
