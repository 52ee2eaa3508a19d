/*
 * Builds form rows that show a day and open a date picker when pressed. SlotRows puts two of them
 * in a group and holds no state: a picked date becomes Unix seconds, is merged with the other end
 * of the slot, and goes to the owner, whose new slot then redraws the rows.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { dayText, readDay, secondsOf } from "../../core/dates/format";
import { Group } from "./Block";
import { SvlDatePicker } from "./SvlDatePicker";
import { isInOrder, type Slot } from "./timeSlot";
import { ValueRow } from "./ValueRow";

type PickerProps = Omit<ComponentProps<typeof SvlDatePicker>, "children">;

interface DayProps extends PickerProps {
  /** The chosen day. */
  text: string;
  /**
   * Left out, it reaches ValueRow as undefined, and the default there draws the line.
   */
  isShowSplitLine?: boolean;
}

/** A day; `label` stands before it. */
export const DayRow = ({ text, isShowSplitLine, ...picker }: DayProps) => (
  <SvlDatePicker {...picker}>
    <ValueRow title={picker.label} value={text} isShowSplitLine={isShowSplitLine} />
  </SvlDatePicker>
);

/** Takes Unix seconds. */
export const dayOf = (seconds: number | string) => readDay(dayText(seconds));

/**
 * The picker's own onChange gives a date, while this one gives a whole slot.
 */
interface SlotProps extends Omit<PickerProps, "onChange"> {
  title: string;
  slot: Slot;
  /** Receives no end before the start. */
  onChange: (slot: Slot) => void;
}

/** Two days, each chosen on its own. */
export const SlotRows = observer(function SlotRows({
  title,
  slot,
  onChange,
  ...picker
}: SlotProps) {
  const { start_time, end_time } = slot;
  const choose = (change: Partial<Slot>) => {
    // The change is spread last, so it replaces one end and keeps the other. With a slot of 100 to
    // 200, an end of 50 gives 100 to 50, which is dropped: the owner hears nothing and the rows
    // keep the old days.
    const chosen = { start_time, end_time, ...change };
    if (isInOrder(chosen)) onChange(chosen);
  };
  return (
    <Group title={title}>
      <DayRow
        title="开始日期"
        text={dayText(start_time)}
        isShowSplitLine={false}
        value={dayOf(start_time)}
        onChange={(date) => choose({ start_time: secondsOf(date) })}
        {...picker}
      />
      <DayRow
        title="结束日期"
        text={dayText(end_time)}
        value={dayOf(end_time)}
        onChange={(date) => choose({ end_time: secondsOf(date) })}
        {...picker}
      />
    </Group>
  );
});
