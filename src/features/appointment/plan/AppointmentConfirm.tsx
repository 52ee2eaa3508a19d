/*
 * Shows the teacher, price and start of a booking on a card and hands the decision back through
 * onSubmit. It keeps no state and sends nothing itself: whoever renders it supplies the booking
 * and the slot and does the ordering.
 */
import { View } from "react-native";
import { format } from "../../../core/dates/format";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import type { BookingBean, SlotBean } from "../AppointmentApi";
import { WEEK } from "../weekTime";

interface Props {
  booking: BookingBean;
  slot: SlotBean;
  onSubmit: () => void;
}

/** Tells once more what is booked. */
export function AppointmentConfirm({ booking, slot: { start_play }, onSubmit }: Props) {
  // start_play is in seconds, while Date takes milliseconds. getDay counts from 0 for Sunday but
  // WEEK begins with Monday, so the index is shifted: Sunday gives (0 + 6) % 7 = 6, 周日, and Monday
  // gives (1 + 6) % 7 = 0, 周一.
  const weekday = WEEK[(new Date(start_play * 1000).getDay() + 6) % 7];
  return (
    <View style={styles.card}>
      <Text style={styles.title} role="heading">
        预约确认
      </Text>
      <View style={styles.row}>
        <Text style={styles.text}>预约老师：{booking.teacher_name}</Text>
        <Text style={styles.text}>价格：{booking.section_price}</Text>
      </View>
      <Text style={styles.text}>
        预约时间：{format(start_play, "yyyy.MM.dd")} ({weekday}) {format(start_play, "hh:mm")}
      </Text>
      <Button type="primary" style={styles.button} onPress={onSubmit}>
        确认
      </Button>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: globalStyles.dialogCard,
  title: {
    marginBottom: 16,
    textAlign: "center",
    fontSize: 17,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  text: { fontSize: 14, lineHeight: 26, color: globalColors.titleColor },
  button: { marginTop: 20 },
});
