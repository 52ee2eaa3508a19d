/*
 * Lets the learner set the question numbers of a composed paper and then submit it. The sheet
 * keeps no state: it draws the store's rows, which onNextStep has prepared before it opens the
 * sheet. Field and slider both write to a row through setCount, and the observers redraw with the
 * corrected count and the new sum. The button runs the store's onSubmit, which checks the numbers
 * before anything is sent.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { FieldScroll } from "../../../ui/kit/FieldScroll";
import { SvlSlider } from "../../../ui/kit/SvlSlider";
import { Text, TextInput } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { Sheet } from "../../../ui/page/Sheet";
import type { CountRow, PractiseFreedomStore } from "./PractiseFreedomStore";

/** How many questions the paper is to have. */
export const FreeModal = observer(function FreeModal({ store }: { store: PractiseFreedomStore }) {
  const { rows, chosenCount, onSubmit } = store;
  const { height } = useWindowDimensions();
  // The sum appears only from two rows up, as with a single row it would repeat that row's own
  // count. No rows at all can occur when numbers are set by kind and the bank has no question of
  // any kind.
  return (
    <Sheet title="考试条件" style={{ height: height * 0.7, paddingBottom: 0 }}>
      <FieldScroll style={globalStyles.flex} contentContainerStyle={styles.content}>
        {rows.map((row) => (
          <SliderBox key={row.key} row={row} />
        ))}
        {rows.length === 0 ? <Text style={styles.sum}>{itn("noQuestionDo")}</Text> : null}
        {rows.length > 1 ? <Text style={styles.sum}>共计：{chosenCount}道</Text> : null}
      </FieldScroll>
      <FooterButton title="开始考试" onSubmit={onSubmit} />
    </Sheet>
  );
});

/**
 * Field and slider show the same count, so moving one moves the other. With a total of 40, typing
 * 999 leaves 40 in the field, and clearing it leaves 0, because an empty text converts to 0.
 */
const SliderBox = observer(function SliderBox({ row }: { row: CountRow }) {
  // setCount is handed on without its row although it writes to this, so it has to be bound to the
  // row beforehand.
  const { title, count, totalCount, setCount } = row;
  return (
    <View>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.kind}>{title}</Text>
        <TextInput
          style={styles.input}
          keyboardType="number-pad"
          aria-label={`${title}的题数`}
          value={String(count)}
          onChangeText={setCount}
        />
        <Text style={styles.unit}>题</Text>
      </View>
      <View style={styles.slider}>
        <Text style={styles.end}>0</Text>
        <SvlSlider label={title} max={totalCount} value={count} onChange={setCount} />
        <Text style={styles.end}>{totalCount}</Text>
      </View>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  content: { padding: 16, gap: 22 },
  kind: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  input: {
    width: 60,
    height: 32,
    borderRadius: 4,
    textAlign: "center",
    fontSize: 15,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.backgroundColor,
  },
  unit: { marginLeft: 6, fontSize: 14, color: globalColors.contentColor },
  slider: { ...globalStyles.rowItemCenter, gap: 10, marginTop: 10 },
  end: { minWidth: 24, textAlign: "center", fontSize: 12, color: globalColors.quietColor },
  sum: { textAlign: "right", fontSize: 14, color: globalColors.contentColor },
});
