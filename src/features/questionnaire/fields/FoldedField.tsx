/*
 * Shows the current choice in a box and unfolds `Options` beneath it. Both parts read and change
 * the same `field`, so a choice in the list shows in the box without any callback between them.
 * Whether the list is open is kept in the field too, and `fold` is called on a tap. With several
 * choices the box holds removable chips, otherwise a single line of text.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { boxStyles } from "./box";
import type { FieldProps } from "./FieldProps";
import { Options } from "./Options";

/** A box with the chosen options, which unfolds all of them. */
export const FoldedField = observer(function FoldedField(props: FieldProps) {
  const { field, isLocked } = props;
  // `fold` is handed over as a bare function, so it must work without `field` as its `this`. The
  // chips call the same `select` as the list, which therefore has to take a chosen option away
  // again.
  const { isMultiple, checked, isOpen, title, fold } = field;
  // The chips stand beside the touchable, not inside it, because they take taps of their own. Once
  // there are any, the touchable holds just the arrow; before that it spans the row with the
  // prompt. The list lies outside the row of fixed height, so the box can grow with it.
  return (
    <View style={boxStyles.box}>
      <View style={boxStyles.row}>
        {isMultiple && checked.length > 0 ? <Chips {...props} /> : null}
        <Touchable
          style={isMultiple && checked.length > 0 ? styles.fold : styles.head}
          label={title}
          aria-expanded={Boolean(isOpen)}
          clickEnable={!isLocked}
          onPress={fold}
        >
          {isMultiple ? (
            checked.length > 0 ? null : (
              <Text style={[boxStyles.text, boxStyles.empty]}>请选择</Text>
            )
          ) : (
            <Chosen {...props} />
          )}
          <Image
            picture="module_questionnaire_icon_down_arrow"
            style={[boxStyles.arrow, isOpen ? styles.turned : null]}
          />
        </Touchable>
      </View>
      {isOpen ? (
        <View style={styles.list}>
          <Options {...props} isList />
        </View>
      ) : null}
    </View>
  );
});

const Chosen = observer(function Chosen({ field: { checked } }: FieldProps) {
  // With nothing chosen `option` is undefined and the prompt appears in the quiet colour. An
  // option without content counts as chosen and is named "其他".
  const [option] = checked;
  return (
    <Text style={[boxStyles.text, !option && boxStyles.empty]} numberOfLines={1}>
      {option ? option.content || "其他" : "请选择"}
    </Text>
  );
});

/** The chosen options. A tap on one removes it. */
const Chips = observer(function Chips({ field, isLocked }: FieldProps) {
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      style={globalStyles.flex}
      contentContainerStyle={styles.chips}
      showsHorizontalScrollIndicator={false}
    >
      {field.checked.map(({ id, content }) => (
        <Touchable
          key={id}
          style={styles.chip}
          label={`删除${content || "其他"}`}
          clickEnable={!isLocked}
          onPress={() => field.select(id)}
        >
          <Text style={styles.text}>{content || "其他"}</Text>
          <Image picture="module_questionnaire_icon_delete" style={styles.cross} />
        </Touchable>
      ))}
    </ScrollView>
  );
});

/**
 * `head` takes the full width, so a tap anywhere in the row unfolds the list. `fold` has no
 * `flex`, which leaves the remaining width to the scrolling chips.
 */
const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemCenter, flex: 1, height: "100%" },
  fold: { ...globalStyles.rowItemCenter, height: "100%" },
  turned: { transform: [{ rotate: "180deg" }] },
  list: {
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: globalColors.splitLine,
  },
  chips: { alignItems: "center", gap: 8 },
  chip: {
    ...globalStyles.rowItemCenter,
    gap: 6,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: globalColors.backgroundColor,
  },
  text: { fontSize: 13, color: globalColors.titleColor },
  cross: { width: 10, height: 10 },
});
