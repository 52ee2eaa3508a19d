/*
 * Lets the learner pick a day and keeps it in the field as text in the `DAY` format.
 */
import { observer } from "mobx-react-lite";
import { format } from "../../../core/dates/format";
import { SvlDatePicker } from "../../../ui/form/SvlDatePicker";
import { DAY } from "../FormField";
import type { FieldProps } from "./FieldProps";
import { Trigger } from "./Trigger";

export const DateField = observer(function DateField({ field, isLocked }: FieldProps) {
  // The `T00:00` makes the day parse as local midnight. A bare "2024-05-01" would be read as UTC
  // and could show as April 30 west of Greenwich. An empty text gives the picker no value instead
  // of an invalid date.
  const { text, title, write } = field;
  return (
    <SvlDatePicker
      title={title}
      disabled={isLocked}
      value={text ? new Date(`${text}T00:00`) : undefined}
      onChange={(date) => write(format(date, DAY))}
    >
      <Trigger text={text} />
    </SvlDatePicker>
  );
});
