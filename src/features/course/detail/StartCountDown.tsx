import { countDownTimeFormat } from "../../../core/dates/ranges";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TimeLeft } from "../../../ui/form/TimeLeft";
import { Text } from "../../../ui/kit/Text";

/** How long it takes until a public course begins, and nothing from then on; `start` is in Unix seconds. */
export const StartCountDown = ({ start }: { start: number }) => (
  <TimeLeft endTime={start}>
    {(left) =>
      left > 0 ? <Text style={styles.strip}>还有{countDownTimeFormat(left, 2)}开始</Text> : null
    }
  </TimeLeft>
);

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
