import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Wheel } from "./Wheel";

export type PickerValue = string | number;

export interface PickerItem {
  value: PickerValue;
  label: string;
  /** What the next column offers while this one is chosen. */
  children?: readonly PickerItem[];
}

export interface PickerViewProps {
  data: readonly PickerItem[];
  /** The chosen value of each column; a column without one stands at its first item. */
  value?: readonly PickerValue[];
  cols?: number;
  /** The name of each column, for screen readers. */
  labels?: readonly (string | undefined)[];
  onChange: (value: PickerValue[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** Wheels in the page: one column, or several where each depends on the one before. */
export function PickerView({
  data,
  value,
  cols = 1,
  labels = [],
  onChange,
  style,
}: PickerViewProps) {
  const columns = columnsOf(data, value, cols);
  const turn = (column: number, index: number) => {
    const before = valuesOf(data, value, column);
    const turned = columns[column]?.items[index]?.value ?? [];
    onChange(valuesOf(data, before.concat(turned), cols));
  };
  return (
    <View style={[styles.columns, style]}>
      {columns.map(({ items, index }, column) => (
        <Wheel
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
          key={column}
          label={labels[column]}
          items={items.map(({ label }) => label)}
          index={index}
          onChange={(row) => turn(column, row)}
        />
      ))}
    </View>
  );
}

interface Column {
  items: readonly PickerItem[];
  index: number;
}

function columnsOf(
  data: readonly PickerItem[],
  value: readonly PickerValue[] = [],
  cols: number,
): Column[] {
  const columns: Column[] = [];
  let items = data;
  for (let column = 0; column < cols; column++) {
    const index = Math.max(
      items.findIndex((item) => item.value === value[column]),
      0,
    );
    columns.push({ items, index });
    items = items[index]?.children ?? [];
  }
  return columns;
}

/** The value of each column, with the first item where none is chosen. Empty columns have none. */
export const valuesOf = (
  data: readonly PickerItem[],
  value: readonly PickerValue[] | undefined,
  cols: number,
): PickerValue[] =>
  columnsOf(data, value, cols).flatMap(({ items, index }) => items[index]?.value ?? []);

const styles = StyleSheet.create({ columns: { flexDirection: "row", backgroundColor: "#fff" } });
