import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { clampDate, type DateMode, dateColumns } from "./dateColumns";
import { PickerSheet, type PickerSheetProps } from "./PickerSheet";
import { Wheel } from "./Wheel";

export interface DatePickerProps extends PickerSheetProps {
  mode?: DateMode;
  /** Where it opens; now without it. */
  value?: Date;
  minDate?: Date;
  maxDate?: Date;
  /** The confirmed date. */
  onChange?: (date: Date) => void;
  /** Called after `onChange`. */
  onOk?: (date: Date) => void;
}

const EARLIEST = new Date(1900, 0, 1);
const LATEST = new Date(2100, 11, 31, 23, 59);

/** Wheels for a date, a year, a month or a time of day, which open when the child is pressed. */
export function DatePicker({
  mode = "date",
  value,
  minDate = EARLIEST,
  maxDate = LATEST,
  onChange,
  onOk,
  ...sheet
}: DatePickerProps) {
  const [date, setDate] = useState(() => new Date());
  const confirm = () => {
    onChange?.(date);
    onOk?.(date);
  };
  return (
    <PickerSheet
      {...sheet}
      onOpen={() => setDate(clampDate(value ?? new Date(), minDate, maxDate))}
      onConfirm={confirm}
      wheels={
        <View style={styles.columns}>
          {dateColumns(mode, date, minDate, maxDate).map(({ unit, items, index, turn }) => (
            <Wheel
              key={unit}
              label={unit}
              items={items}
              index={index}
              // From the newest date, since several wheels may settle at once.
              onChange={(row) => setDate((now) => turn(row, now))}
            />
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: "row" } });
