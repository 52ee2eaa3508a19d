/*
 * Serves the typed questions with a single input. What differs between them lies in two tables
 * keyed by type: the icon in front, and the keyboard with its reading of what is typed. The value
 * comes from `field.text` and goes back through `write`. Multi-line text changes the size of the
 * box, and an identity number adds a notice below it.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { readIdNumber, readMobile } from "../../../core/text/typedNumber";
import { Image } from "../../../ui/kit/Image";
import type { InputProps } from "../../../ui/kit/readTyped";
import { Text, TextInput, VERBATIM } from "../../../ui/kit/Text";
import { AttrValTypeEnum } from "../FormField";
import { boxStyles } from "./box";
import type { FieldProps } from "./FieldProps";

const { MULTILINETEXT, NAME, MOBILE, MAIL, ID } = AttrValTypeEnum;

/**
 * A type without an entry, such as multi-line text, is drawn without an icon.
 */
const ICONS: Record<number, PictureKey> = {
  [NAME]: "module_questionnaire_icon_name",
  [MOBILE]: "module_questionnaire_icon_mobile",
  [MAIL]: "module_questionnaire_icon_mail",
  [ID]: "module_questionnaire_icon_id",
};

/**
 * For `ID` the order counts: `autoCapitalize` comes after `VERBATIM` and so wins over any value
 * spread from it. Types without an entry spread `undefined`, which adds no props. The input's own
 * props follow the spread, so an entry can't replace its `value` or `onChangeText`.
 */
const KEYBOARDS: Record<number, InputProps> = {
  [MOBILE]: { inputMode: "tel", autoComplete: "tel", read: readMobile },
  [MAIL]: { inputMode: "email", autoComplete: "email", ...VERBATIM },
  [ID]: { ...VERBATIM, autoCapitalize: "characters", read: readIdNumber },
};

/** A line, or several, in the learner's own words. */
export const TextField = observer(function TextField({ field, isLocked }: FieldProps) {
  // `write` is passed on as a bare function, so it must work without `field` as its `this`.
  const { type, title, text, write } = field;
  const icon = ICONS[type];
  const isLong = type === MULTILINETEXT;
  return (
    <>
      <View style={[boxStyles.box, boxStyles.row, isLong && styles.long]}>
        {icon ? <Image picture={icon} style={styles.icon} /> : null}
        <TextInput
          {...KEYBOARDS[type]}
          style={[boxStyles.text, isLong ? styles.lines : styles.line]}
          placeholder="请输入"
          aria-label={title}
          multiline={isLong}
          editable={!isLocked}
          value={text}
          onChangeText={write}
        />
      </View>
      {type === ID ? (
        <View style={styles.warning}>
          <Image picture="module_questionnaire_icon_tips" style={styles.sign} />
          <Text style={styles.note}>非法收集身份证是违法行为，请谨慎使用</Text>
        </View>
      ) : null}
    </>
  );
});

/**
 * `long` stands last in the box's style list, so its height of 123 replaces the 44 of the shared
 * row. `textAlignVertical` matters on Android, where multi-line text would otherwise start in the
 * middle of the box.
 */
const styles = ScaledStyleSheet.create({
  long: { height: 123, paddingVertical: 10 },
  line: { height: "100%" },
  lines: { height: "100%", textAlignVertical: "top" },
  icon: { width: 16, height: 16, marginRight: 8 },
  warning: { ...globalStyles.rowItemCenter, gap: 4, marginTop: 8 },
  sign: { width: 14, height: 14 },
  note: { fontSize: 12, color: globalColors.quietColor },
});
