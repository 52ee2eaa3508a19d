/*
 * Shows the learner's places side by side, one column for each entry of `ranks.columns`, with a
 * notice above them while ranks are still to come. The texts of places and labels arrive ready in
 * `ranks`, whereas the caller supplies the notice, its picture, the foot line and the colours. A
 * press on the label of an open column hands its type back through `onOpen`, so routing is left to
 * the caller.
 */
import { View } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { Rank, Ranks } from "../../school/exam/examRanks";
import { Backdrop } from "../kit/Backdrop";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  /**
   * `waitsUntil` is compared with undefined and not tested for truth, because 0 still means
   * waiting and has to bring up the notice. The `type` of a column is its React key, so no two
   * columns may share one.
   */
  ranks: Ranks;
  /** Says when the ranks will come, for which teachers are still marking; the time is 0 where the school names none. */
  noticeOf: (time: number) => string;
  /** The picture behind the notice. */
  band: PictureKey;
  foot: string;
  /** The colours in which the learner's places stand. */
  colours?: Record<Rank["type"], string>;
  /**
   * Called only for columns with `isOpen`; the label of any other gets no handler and lacks the
   * link colour.
   */
  onOpen: (type: Rank["type"]) => void;
}

/** The learner's places among the others, each leading to its ranking. */
export const RankCard = ({ ranks, noticeOf, band, foot, colours, onOpen }: Props) => (
  <View style={styles.card}>
    {ranks.waitsUntil === undefined ? null : (
      <Backdrop picture={band} style={styles.band}>
        <Text style={styles.bandText}>{noticeOf(ranks.waitsUntil)}</Text>
      </Backdrop>
    )}
    <View style={styles.columns}>
      {ranks.columns.map(({ type, place, label, beaten, isOpen }, index) => (
        <View key={type} style={[styles.column, index > 0 && styles.next]}>
          <Text style={[styles.place, colours && { color: colours[type] }]}>{place}</Text>
          <Touchable style={styles.labelRow} onPress={isOpen ? () => onOpen(type) : undefined}>
            <Text style={[styles.label, isOpen && styles.link]}>{label}</Text>
          </Touchable>
          <Text style={styles.beaten}>{beaten}</Text>
        </View>
      ))}
    </View>
    <Text style={styles.foot}>{foot}</Text>
  </View>
);

/**
 * `next` draws its line at the left from the second column on, so three columns have two dividers
 * and none at the outer edge.
 */
const styles = ScaledStyleSheet.create({
  card: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
  band: {
    ...globalStyles.center,
    alignSelf: "center",
    minWidth: 167,
    height: 28,
    marginBottom: 14,
    paddingHorizontal: 24,
  },
  bandText: { fontSize: 12, color: globalColors.mainTextColor },
  columns: { flexDirection: "row" },
  column: { flex: 1, alignItems: "center" },
  next: { borderLeftWidth: 1, borderLeftColor: globalColors.splitLine },
  place: { fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  labelRow: { paddingVertical: 6 },
  label: { fontSize: 13, color: globalColors.quietColor },
  link: { color: globalColors.linkColor },
  beaten: { fontSize: 11, color: globalColors.quietColor },
  foot: { marginTop: 14, textAlign: "center", fontSize: 12, color: globalColors.quietColor },
});
