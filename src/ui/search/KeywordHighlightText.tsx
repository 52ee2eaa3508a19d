import type { StyleProp, TextProps, TextStyle } from "react-native";
import { Text } from "../kit/Text";

interface Props extends TextProps {
  value: string;
  /** What the learner typed: it stands out wherever the text has it. */
  delimiter: string;
  delimiterStyle: StyleProp<TextStyle>;
}

export const KeywordHighlightText = ({ value, delimiter, delimiterStyle, ...props }: Props) => (
  <Text {...props}>
    {(delimiter ? value.split(delimiter) : [value]).map((piece, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces have nothing else to tell them apart
      <Text key={position}>
        {position > 0 ? <Text style={delimiterStyle}>{delimiter}</Text> : null}
        {piece}
      </Text>
    ))}
  </Text>
);
