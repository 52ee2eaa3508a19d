import type { ComponentProps } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { Text } from "../kit/Text";
import { PriceView } from "./PriceView";

type Props = ComponentProps<typeof PriceView> & {
  /** Taken off the sum. */
  isDeduction?: boolean;
};

/** One of the amounts that make up a sum; 0 reads as 0. */
export const Amount = ({
  isDeduction = false,
  color = isDeduction ? globalColors.priceColor : globalColors.titleColor,
  ...props
}: Props) => (
  <View style={globalStyles.rowItemCenter}>
    {isDeduction ? <Text style={{ color }}>-</Text> : null}
    <PriceView isNeedShowFree={false} color={color} {...props} />
  </View>
);
