/*
 * Draws grey placeholders in the shape of a question. `QuestionOutline` stands for the whole page
 * and `OptionsOutline` for the answers alone; both draw their rows with `Options`. Each is one
 * accessible element with a busy label, so a screen reader hears that something is loading instead
 * of meeting empty boxes.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

/**
 * Uneven, so that the bars look like lines of text. They repeat after four: the sixth row has
 * index 5, and 5 % 4 = 1 gives "52%". `as const` keeps the literal types that a width in the
 * styles asks for.
 */
const WIDTHS = ["38%", "52%", "44%", "30%"] as const;

/** The outline of an answering page, until the first question comes. */
export const QuestionOutline = () => (
  <View style={globalStyles.flex} accessible aria-busy aria-label="数据正在加载中">
    <View style={styles.head} />
    <View style={[styles.question, column]}>
      <View style={[styles.line, styles.title]} />
      <View style={styles.line} />
      <View style={[styles.line, styles.half]} />
      <Options count={4} />
    </View>
    <View style={styles.foot} />
  </View>
);

/** The same for the options alone, while a picture above them may still move them. */
export const OptionsOutline = ({ count }: { count: number }) => (
  <View accessible aria-busy aria-label="选项正在加载中">
    <Options count={count} />
  </View>
);

/**
 * A count of 0 draws no rows, which is why `QuestionContent` asks for at least 1.
 */
const Options = ({ count }: { count: number }) => (
  <View style={styles.options}>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <View key={index} style={styles.option}>
        <View style={styles.circle} />
        <View style={[styles.line, { width: WIDTHS[index % WIDTHS.length] }]} />
      </View>
    ))}
  </View>
);

/**
 * Head and foot have fixed heights, and the question between them takes what is left through
 * `flex: 1`.
 */
const styles = ScaledStyleSheet.create({
  head: { height: 50, backgroundColor: "#fff" },
  question: { flex: 1, gap: 14, padding: 15 },
  line: { height: 16, borderRadius: 4, backgroundColor: globalColors.splitLine },
  title: { width: "32%", marginTop: 10, marginBottom: 22 },
  half: { width: "60%" },
  options: { gap: 6 },
  option: { ...globalStyles.rowItemCenter, gap: 12, paddingVertical: 7 },
  circle: {
    width: 38,
    height: 38,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
    borderRadius: 19,
    backgroundColor: "#fff",
  },
  foot: { height: 55, backgroundColor: "#fff" },
});
