/*
 * Keeps the value of a slider in state and shows it as text. The slider is controlled: onChange
 * hands each new value to setValue, and the next drawing passes it back as value.
 */
import { useState } from "react";
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SvlSlider } from "../../ui/kit/SvlSlider";
import { Text } from "../../ui/kit/Text";

/** A slider and its value. */
export default function SliderDemoScreen() {
  // The text and the slider both show 1 until onChange is first called.
  const [value, setValue] = useState(1);
  return (
    <View style={styles.band}>
      <Text>值{value}</Text>
      <View style={styles.row}>
        <Text>0</Text>
        <View style={globalStyles.flex}>
          <SvlSlider label="值" value={value} max={100} onChange={setValue} />
        </View>
        <Text>100</Text>
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  band: { height: 30 },
  row: { ...globalStyles.rowItemCenter, marginHorizontal: 30 },
});
