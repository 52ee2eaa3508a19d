import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";

/** Empty: the date pickers stand in the gallery. */
export default function DatePickerScreen() {
  return <View style={globalStyles.flex} />;
}
