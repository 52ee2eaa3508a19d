/*
 * Draws a group of options of which the one whose key equals checked is marked. It holds no choice
 * itself: a press only reports the key through onChange, and the mark moves once the parent passes
 * a new checked. Roles and aria-checked tell assistive technology the same as the tick does.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  label: string;
  /**
   * Keys must be unique, as they serve both as React keys and as the values compared with checked.
   */
  radioList: readonly { key: number; title: string; remark: string }[];
  /**
   * A value that matches no key leaves every option unmarked.
   */
  checked: number;
  /**
   * Called on each press, also for the option that is already chosen.
   */
  onChange: (key: number) => void;
}

/** Choices of which one holds, each with a remark. */
export const RadioBox = ({ label, radioList, checked, onChange }: Props) => (
  <View role="radiogroup" aria-label={label}>
    {radioList.map(({ key, title, remark }) => {
      const isChosen = key === checked;
      return (
        <Touchable
          key={key}
          style={styles.row}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChange(key)}
        >
          <View style={[styles.box, isChosen && styles.chosen]}>
            {isChosen ? (
              <Image picture="module_common_ic_checkbox_checked" style={styles.tick} />
            ) : null}
          </View>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.remark} numberOfLines={2}>
            {remark}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * A radius of 9, half of the 18 by 18 box, makes it a circle.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, minHeight: 46 },
  box: {
    ...globalStyles.center,
    width: 18,
    height: 18,
    marginRight: 10,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: "#CCC",
  },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  tick: { width: 10, height: 8 },
  title: { fontSize: 14, color: globalColors.titleColor },
  remark: {
    flex: 1,
    marginLeft: 12,
    textAlign: "right",
    fontSize: 12,
    color: globalColors.quietColor,
  },
});
