import { View } from "react-native";
import type { Id } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  title: string;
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
      {choices.map(({ id, name }) => {
        const isChosen = String(id) === String(value);
        return (
          <Touchable
            key={id}
            role="radio"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => onChoose(id)}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { marginBottom: 20 },
  title: { marginBottom: 12, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  chip: {
    minWidth: 76,
    height: 32,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: globalColors.mainColorLight1 },
  name: { textAlign: "center", fontSize: 13, color: globalColors.titleColor },
  chosenName: { color: globalColors.mainColor },
});
