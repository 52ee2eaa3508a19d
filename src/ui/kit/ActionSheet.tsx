import { View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

interface Props {
  /** The last one, as a rule "取消", is set apart. */
  options: readonly string[];
  /** The place of the option that holds now. */
  chosen?: number;
  onPress: (option: string, index: number) => void;
}

/** What `showBottomModal` shows to let the learner choose an action. It doesn't close itself. */
export function ActionSheet({ options, chosen, onPress }: Props) {
  return (
    <View style={styles.sheet}>
      {options.map((option, index) => (
        <Touchable
          key={option}
          onPress={() => onPress(option, index)}
          style={[
            styles.row,
            index > 0 && styles.line,
            index > 0 && index === options.length - 1 && styles.last,
          ]}
        >
          <Text style={[styles.text, index === chosen && styles.chosen]}>{option}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: { backgroundColor: "#fff" },
  row: { minHeight: 50, justifyContent: "center", borderColor: globalColors.splitLine },
  line: { borderTopWidth: 1 },
  last: { borderTopWidth: 8, borderColor: globalColors.backgroundColor, minHeight: 58 },
  text: { fontSize: 16, textAlign: "center", color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
