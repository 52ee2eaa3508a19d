import { View } from "react-native";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { boxStyles } from "./box";

/** Shows what was chosen, and opens a picker where it stands in one. */
export const Trigger = ({ text }: { text: string }) => (
  <View style={[boxStyles.box, boxStyles.row]}>
    <Text style={[boxStyles.text, !text && boxStyles.empty]} numberOfLines={1}>
      {text || "请选择"}
    </Text>
    <Image picture="module_questionnaire_icon_down_arrow" style={boxStyles.arrow} />
  </View>
);
