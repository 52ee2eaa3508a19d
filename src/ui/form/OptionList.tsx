/*
 * Shows a scrolling list of checkboxes whose whole state is one comma-separated string held by the
 * caller. A tap passes on a new string from toggleOption.
 */
import { ScrollView } from "react-native";
import type { Id } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { CheckboxItem } from "./CheckboxItem";

export interface Option {
  id: Id;
  name: string;
}

interface Props {
  options: readonly Option[];
  /** The ids of the ticked options, separated by commas. */
  value: string;
  onChange: (value: string) => void;
}

/** Options to tick, for the content of a popup. */
export const OptionList = ({ options, value, onChange }: Props) => (
  <ScrollView style={styles.list}>
    {options.map(({ id, name }) => (
      <CheckboxItem
        key={id}
        style={styles.option}
        checked={idsOf(value).includes(`${id}`)}
        onChange={() => onChange(toggleOption(value, id))}
      >
        <Text style={styles.name}>{name}</Text>
      </CheckboxItem>
    ))}
  </ScrollView>
);

/**
 * Splitting an empty string would give one empty id instead of none.
 */
const idsOf = (value: string) => (value === "" ? [] : value.split(","));

/** Ids in rising order stay so. */
export function toggleOption(value: string, id: Id): string {
  const ids = idsOf(value);
  // The list holds strings, so a numeric id must be turned into one to be found. Adding 5 to "2,9"
  // puts it after the last smaller id, at place 1; with none smaller, -1 + 1 puts it first.
  const place = ids.indexOf(`${id}`);
  if (place === -1)
    ids.splice(ids.findLastIndex((other) => Number(other) < Number(id)) + 1, 0, `${id}`);
  else ids.splice(place, 1);
  return ids.join(",");
}

const styles = ScaledStyleSheet.create({
  list: { maxHeight: 320 },
  option: { minHeight: 48, paddingHorizontal: 15 },
  name: { fontSize: 15, color: globalColors.titleColor },
});
