/*
 * Draws a title and its chips, and reports the id of the chip that is pressed. It keeps no choice
 * of its own: the caller must pass the new id back as `value` before another chip lights up. Ids
 * are compared as text, so 3 and "3" are the same.
 */
import { View } from "react-native";
import type { Id } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Chip } from "../kit/Chip";
import { Text } from "../kit/Text";

interface Props {
  title: string;
  /**
   * The ids are also the React keys, so no two choices may share one.
   */
  choices: readonly { id: Id; name: string }[];
  /** The id that is chosen. */
  value: Id | undefined;
  onChoose: (id: Id) => void;
}

/** A row of chips, of which one can be chosen. */
export const ChoiceChips = ({ title, choices, value, onChoose }: Props) => (
  <View style={styles.row} role="radiogroup" aria-label={title}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.chips}>
      {choices.map(({ id, name }) => (
        <Chip
          key={id}
          text={name}
          isChosen={String(id) === String(value)}
          style={styles.chip}
          onPress={() => onChoose(id)}
        />
      ))}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { marginBottom: 20 },
  title: { marginBottom: 12, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  chip: { minWidth: 76 },
});
