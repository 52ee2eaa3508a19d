/*
 * Draws one entry of the questionnaire: the required mark, the title with its optional number, the
 * tips, and the control that `CONTROLS` names for the field's type. The controls share the same
 * props and write what is entered back into the field, so nothing is passed up from here. A
 * paragraph is a heading with text and has no control.
 */
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { AttrValTypeEnum } from "../FormField";
import { AddressField } from "./AddressField";
import { DateField } from "./DateField";
import type { FieldProps } from "./FieldProps";
import { FoldedField } from "./FoldedField";
import { GradeField } from "./GradeField";
import { Options } from "./Options";
import { TextField } from "./TextField";

const Kind = AttrValTypeEnum;

/**
 * `PARAGRAPHS` is missing because `FieldView` handles it before the lookup. A new type needs an
 * entry here to show up at all.
 */
const CONTROLS: Record<number, ComponentType<FieldProps>> = {
  [Kind.SINGLELINETEXT]: TextField,
  [Kind.MULTILINETEXT]: TextField,
  [Kind.NAME]: TextField,
  [Kind.MOBILE]: TextField,
  [Kind.MAIL]: TextField,
  [Kind.ID]: TextField,
  [Kind.SINGLECHOICE]: Options,
  [Kind.MULTIPLECHOICE]: Options,
  [Kind.PULLSINGLECHOICE]: FoldedField,
  [Kind.PULLMULTIPLECHOICE]: FoldedField,
  [Kind.GRADE]: GradeField,
  [Kind.ADDRESS]: AddressField,
  [Kind.DATE]: DateField,
};

/**
 * `isNumbered` is taken out so that the rest can be spread into the control as plain `FieldProps`.
 * With `sort` 3 a numbered title begins with "3."; paragraphs don't show their number.
 */
export const FieldView = observer(function FieldView({
  isNumbered,
  ...props
}: FieldProps & { isNumbered: boolean }) {
  const { type, title, tips, sort, isRequired } = props.field;
  if (type === Kind.PARAGRAPHS)
    return (
      <View style={styles.field}>
        <Text style={styles.paragraph} role="heading">
          {title}
        </Text>
        <Text style={styles.tips}>{tips}</Text>
      </View>
    );
  const Control = CONTROLS[type];
  // An unknown type is left out instead of breaking the form. The store's `submit` still goes
  // through its field along with the others.
  if (!Control) return null;
  return (
    <View style={styles.field}>
      {isRequired ? (
        <Image picture="module_questionnaire_icon_require" style={styles.required} alt="必填" />
      ) : null}
      <Text style={styles.title}>
        {isNumbered ? `${sort}.` : ""}
        {title}
      </Text>
      {tips ? <Text style={styles.tips}>{tips}</Text> : null}
      <View style={styles.control}>
        <Control {...props} />
      </View>
    </View>
  );
});

/**
 * The required mark hangs in the card's side padding, so titles line up with or without it. It
 * starts 11 left of the title and is 8 wide, which leaves a gap of 3.
 */
const styles = ScaledStyleSheet.create({
  field: { marginTop: 24 },
  required: { position: "absolute", left: -11, top: 7, width: 8, height: 8 },
  title: globalStyles.cardTitle,
  paragraph: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  tips: { marginTop: 4, fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  control: { marginTop: 10 },
});
