/*
 * Shows a date as a row and opens a date picker on it. The picker starts from the store's birth
 * date, while the row shows the text that the caller passes.
 */
import { observer } from "mobx-react-lite";
import { SvlDatePicker } from "../../../ui/form/SvlDatePicker";
import { ValueRow } from "../../../ui/form/ValueRow";
import type { CollectUserInfoStore } from "./CollectUserInfoStore";

interface Props {
  store: CollectUserInfoStore;
  title?: string;
  /** The chosen date. */
  text: string;
  isShowSplitLine?: boolean;
  maxDate?: Date;
  onChange: (date: Date) => void;
}

export const DateRow = observer(function DateRow({
  store,
  title,
  text,
  isShowSplitLine,
  maxDate,
  onChange,
}: Props) {
  // The store is told before the caller, so onChange runs after setBirthDate.
  const choose = (date: Date) => {
    store.setBirthDate(date);
    onChange(date);
  };
  return (
    <SvlDatePicker label={title} value={store.birthDate} maxDate={maxDate} onChange={choose}>
      <ValueRow title={title} value={text} isShowSplitLine={isShowSplitLine} />
    </SvlDatePicker>
  );
});
