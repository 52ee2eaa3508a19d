import { PickerSheet, type PickerSheetProps } from "./PickerSheet";
import { type PickerItem, type PickerValue, PickerView, valuesOf } from "./PickerView";
import { useStateFrom } from "./useStateFrom";

export interface PickerProps extends PickerSheetProps {
  data: readonly PickerItem[];
  /** The chosen value of each column. */
  value?: readonly PickerValue[];
  cols?: number;
  onOk?: (value: PickerValue[]) => void;
  /** The wheels have been turned, and not yet confirmed. */
  onPickerChange?: (value: PickerValue[]) => void;
}

/** Wheels that open when the child is pressed. */
export function Picker({ data, value, cols = 1, onOk, onPickerChange, ...sheet }: PickerProps) {
  const [turned, setTurned] = useStateFrom(value, String(value));
  const turn = (next: PickerValue[]) => {
    setTurned(next);
    onPickerChange?.(next);
  };
  return (
    <PickerSheet
      {...sheet}
      onOpen={() => setTurned(value)}
      onConfirm={() => onOk?.(valuesOf(data, turned, cols))}
      wheels={
        <PickerView
          {...{ data, cols }}
          labels={[sheet.label ?? sheet.title]}
          value={turned}
          onChange={turn}
        />
      }
    />
  );
}
