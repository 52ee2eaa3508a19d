import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { Amount } from "../../ui/price/Amount";

interface Props {
  /** In fen. */
  price: number | undefined;
  fontSize?: number;
  color?: string;
}

/** Money that the distributor has earned; keeps its place until the school has told how much. */
export const Sum = ({ price, fontSize = 20, color = globalColors.titleColor }: Props) => (
  <View style={[globalStyles.rowItemCenter, { height: adapterSize(fontSize * 1.25) }]}>
    {price === undefined ? (
      <Text style={{ fontSize: adapterSize(fontSize), fontWeight: "bold", color }}>–</Text>
    ) : (
      <Amount price={price} fontSize={fontSize} color={color} isEntityPrice />
    )}
  </View>
);
