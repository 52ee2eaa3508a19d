import { showBottomModal } from "../../core/dialogs/dialogs";
import { Picker } from "../kit/Picker";
import type { PickerValue } from "../kit/PickerView";
import { DraftPopup } from "./DraftPopup";
import { type Option, OptionList } from "./OptionList";
import { ValueRow } from "./ValueRow";

interface Props {
  title: string;
  /** The names of what is chosen. */
  text: string | undefined;
  options: readonly Option[];
}

interface ChoiceProps extends Props {
  /** The option at which the wheel opens; the first one without it. */
  value?: PickerValue;
  onTurn?: (id: PickerValue) => void;
  /** The id of the confirmed option, empty where there is none. */
  onChange: (id: PickerValue) => void;
}

/** One of several options, on a wheel. */
export const ChoiceRow = ({ title, text, options, value, onTurn, onChange }: ChoiceProps) => (
  <Picker
    label={title}
    data={options.map(({ id, name }) => ({ value: id, label: name }))}
    value={value === undefined ? [] : [value]}
    okText="确认"
    onPickerChange={([id = ""]) => onTurn?.(id)}
    onOk={([id = ""]) => onChange(id)}
  >
    <ValueRow title={title} value={text} />
  </Picker>
);

interface ChoicesProps extends Props {
  /** Ids, as `OptionList` has them. */
  value: string;
  onChange: (ids: string) => void;
}

/** Any number of options, to tick in a popup. */
export function ChoicesRow({ title, text, options, value, onChange }: ChoicesProps) {
  const choose = () =>
    showBottomModal(
      <DraftPopup value={value} onConfirm={onChange}>
        {(ids, setIds) => <OptionList options={options} value={ids} onChange={setIds} />}
      </DraftPopup>,
    );
  return <ValueRow title={title} value={text} onPress={choose} />;
}
