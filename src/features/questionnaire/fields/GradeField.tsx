/*
 * Shows the field's text as a star rating and writes a new rating back as text.
 */
import { observer } from "mobx-react-lite";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Rate } from "../../../ui/comment/Rate";
import type { FieldProps } from "./FieldProps";

/** Stars, also half ones. */
export const GradeField = observer(function GradeField({ field, isLocked }: FieldProps) {
  // `toFixed(1)` gives whole and half ratings the same form: 4 becomes "4.0" and 3.5 stays "3.5".
  // When locked, the stars still show the rating but are read-only.
  return (
    <Rate
      halfStart
      readonly={isLocked}
      rate={field.text}
      onGetRate={(rate) => field.write(rate.toFixed(1))}
      starImg="module_questionnaire_icon_star"
      starImgHover="module_questionnaire_icon_star_check"
      starStyle={styles.star}
    />
  );
});

const styles = ScaledStyleSheet.create({ star: { width: 13, height: 13, marginRight: 14 } });
