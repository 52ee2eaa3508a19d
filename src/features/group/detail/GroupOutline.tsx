/*
 * Draws grey shapes in the places of the item's head and the group's card, and reads no data. The
 * whole is one accessible element marked as busy, so a screen reader gets the label and not the
 * single shapes.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Backdrop } from "../../../ui/kit/Backdrop";

/** The page of a group, until the group comes. */
export const GroupOutline = () => (
  <View style={styles.page} accessible aria-busy aria-label="数据正在加载中">
    <View style={styles.head}>
      <View style={[styles.line, { width: "75%" }]} />
      <View style={[styles.line, { width: "40%" }]} />
    </View>
    <Backdrop picture="module_group_detail_bg" style={styles.card}>
      <View style={styles.seats}>
        <View style={styles.seat} />
        <View style={styles.seat} />
      </View>
    </Backdrop>
  </View>
);

/**
 * The 94 above the seats puts them where GroupCard draws its members when it has a one-line status
 * and a countdown: 24 of padding, 24 for the status, 6 + 20 for the time and 20 of margin. If
 * those sizes change, change this too. The radius of 26 is half of 52, which makes the seats
 * round.
 */
const styles = ScaledStyleSheet.create({
  page: { ...formColumn, padding: 15 },
  head: { gap: 16, padding: 15, borderRadius: 12, backgroundColor: "#fff" },
  line: { height: 18, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  card: {
    height: 280,
    marginTop: 10,
    paddingTop: 94,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  seats: { flexDirection: "row", justifyContent: "center", gap: 16 },
  seat: { width: 52, height: 52, borderRadius: 26, backgroundColor: globalColors.backgroundColor },
});
