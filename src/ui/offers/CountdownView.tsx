import type { StyleProp, TextStyle } from "react-native";
import { TimeLeft } from "../form/TimeLeft";
import { Text } from "../kit/Text";

interface Props {
  /** In milliseconds. */
  endTime: number;
  style?: StyleProp<TextStyle>;
  onEnd?: () => void;
}

/** The time that a flash sale has left; nothing once it is over. */
export const CountdownView = ({ endTime, style, onEnd }: Props) => (
  <TimeLeft endTime={endTime / 1000} onEnd={onEnd}>
    {(left) => (left < 1 ? null : <Text style={style}>距结束{timeText(left)}</Text>)}
  </TimeLeft>
);

function timeText(left: number): string {
  const two = (value: number) => String(Math.floor(value)).padStart(2, "0");
  const [days, hours] = [two(left / 86400), two((left / 3600) % 24)];
  return `${days}天${hours}:${two((left / 60) % 60)}:${two(left % 60)}`;
}
