import type { StyleProp, TextStyle } from "react-native";
import { schoolNow } from "../../core/dates/timeManager";
import { Text } from "../kit/Text";
import { useSeconds } from "../kit/useSeconds";

interface Props {
  /** In milliseconds. */
  endTime: number;
  style?: StyleProp<TextStyle>;
}

/** The time that a flash sale has left; nothing once it is over. */
export function CountdownView({ endTime, style }: Props) {
  const left = Math.floor(endTime / 1000 - schoolNow());
  useSeconds(left > 0);
  if (left <= 0) return null;
  const two = (value: number) => String(Math.floor(value)).padStart(2, "0");
  const [days, hours] = [two(left / 86400), two((left / 3600) % 24)];
  return (
    <Text style={style}>
      距结束{days}天{hours}:{two((left / 60) % 60)}:{two(left % 60)}
    </Text>
  );
}
