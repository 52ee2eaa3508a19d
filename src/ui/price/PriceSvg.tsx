/*
 * Draws the markup of `priceSign` stretched to the box that `style` gives, so the caller's style
 * must set its size.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { SvgXml } from "react-native-svg";
import { priceSign } from "./priceSign";

export interface PriceSvgProps {
  color: string;
  style?: StyleProp<ViewStyle>;
}

export const PriceSvg = ({ color, style }: PriceSvgProps) => (
  <View style={style}>
    <SvgXml xml={priceSign(color)} width="100%" height="100%" fill="red" />
  </View>
);
