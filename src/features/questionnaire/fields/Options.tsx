/*
 * Draws the options of a choice question as radio buttons or checkboxes, depending on
 * `isMultiple`. It stands directly in the form or, with `isList`, inside the unfolded box. A tap
 * calls the field's `select`, and the marks follow from `chosen`, so no selection is kept here.
 * The option with id 0 stands for an answer in the learner's own words and gets a text input next
 * to it.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text, TextInput } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { FieldOption } from "../FormField";
import type { FieldProps } from "./FieldProps";

interface Props extends FieldProps {
  /** Draws lines between the options, and no circles where only one can be chosen. */
  isList?: boolean;
}

/** What there is to choose from. */
export const Options = observer(function Options({ field, isLocked, isList = false }: Props) {
  // The line is drawn above a row and skipped for index 0, so three options have two lines between
  // them. The input for id 0 lies outside the option's touchable, so tapping into it doesn't call
  // `select`. Its `?? ""` keeps the input controlled while nothing has been written.
  return (
    <View role={field.isMultiple ? "group" : "radiogroup"} aria-label={field.title}>
      {field.options.map((option, index) => (
        <View key={option.id} style={[styles.row, isList && index > 0 && styles.line]}>
          <Option {...{ field, isLocked, isList, option }} />
          {option.id === 0 ? (
            <TextInput
              style={styles.other}
              placeholder="请输入"
              aria-label={`${field.title}：其他`}
              editable={!isLocked}
              value={field.answer.other ?? ""}
              onChangeText={field.writeOther}
            />
          ) : null}
        </View>
      ))}
    </View>
  );
});

const Option = observer(function Option({
  field,
  isLocked,
  isList,
  option: { id, content },
}: Props & { option: FieldOption }) {
  const { isMultiple, chosen, select } = field;
  // `chosen` holds ids, also where just one option can be picked, so the same test serves both
  // kinds.
  const isChosen = chosen.includes(id);
  // In a list with a single choice the colour of the text alone marks the chosen option. A list
  // with several choices shows both checkbox and colour, and outside a list the mark stands alone.
  // `aria-checked` tells a screen reader the state in all of these cases.
  return (
    <Touchable
      style={styles.option}
      role={isMultiple ? "checkbox" : "radio"}
      aria-checked={isChosen}
      clickEnable={!isLocked}
      onPress={() => select(id)}
    >
      {isList && !isMultiple ? null : (
        <Image picture={markOf(isMultiple, isChosen)} style={styles.mark} />
      )}
      <Text style={[styles.text, isList && isChosen && styles.chosen]}>
        {id === 0 ? "其他" : content}
      </Text>
    </Touchable>
  );
});

/**
 * The two kinds have their own pictures, to match the `checkbox` and `radio` roles given to the
 * touchable.
 */
function markOf(isMultiple: boolean, isChosen: boolean) {
  if (isMultiple)
    return isChosen
      ? "module_questionnaire_icon_checkbox_checked"
      : "module_questionnaire_icon_checkbox";
  return isChosen ? "module_questionnaire_icon_radio_check" : "module_questionnaire_icon_radio";
}

/**
 * Where the input is present, spare width is shared 1 to 3 between `option` and `other`: of 200
 * left over, the option gets 50 and the input 150. `minWidth: 0` lets the input shrink below the
 * width a browser would give it by default. `minHeight` instead of a fixed height leaves room for
 * options that wrap.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, gap: 10 },
  line: { borderTopWidth: 1, borderTopColor: globalColors.splitLine },
  option: { ...globalStyles.rowItemCenter, flexGrow: 1, flexShrink: 1, minHeight: 42, gap: 10 },
  mark: { width: 18, height: 18 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 21, color: globalColors.titleColor },
  chosen: { color: globalColors.mainTextColor },
  other: {
    flexGrow: 3,
    flexShrink: 1,
    minWidth: 0,
    height: 34,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLineDark,
    fontSize: 14,
    color: globalColors.titleColor,
  },
});
