import type { TextProps } from "react-native";
import { Text } from "./Text";

export interface SvlTextViewProps extends TextProps {
  text?: string;
}

/** A text whose children stand in front of it on the first line. */
export const SvlTextView = ({ text, children, ...props }: SvlTextViewProps) => (
  <Text {...props}>
    {children}
    {text}
  </Text>
);
