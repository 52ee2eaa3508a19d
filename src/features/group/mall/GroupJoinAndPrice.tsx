import { View } from "react-native";
import { getStartAndEndTimeString } from "../../../core/dates/ranges";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { GroupOfferBean } from "../../../school/group/groupBeans";
import { Note, PriceLine, Prices } from "../../../ui/cards/prices";
import { Text } from "../../../ui/kit/Text";

interface Props {
  data: GroupOfferBean;
  /** Goods are paid in money also where iOS shows coins. */
  isEntityPrice?: boolean;
}

/** What the members of a group pay, how many it needs and until when the offer holds. */
export const GroupJoinAndPrice = ({ data: offer, isEntityPrice }: Props) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <View style={styles.groupTag}>
        <Text style={styles.groupTagText}>{offer.user_num}人团</Text>
      </View>
      <Note>{getStartAndEndTimeString(offer.start_time, offer.end_time, "yyyy/MM/dd")}</Note>
    </View>
    <PriceLine
      note={<Prices price={offer.spell_price} former={offer.price} isEntityPrice={isEntityPrice} />}
    >
      {/* The row is the button. */}
      <Text style={styles.join}>去拼团</Text>
    </PriceLine>
  </View>
);

const styles = ScaledStyleSheet.create({
  // Keeps its distance from a title that fills all its lines.
  lines: { gap: 6, paddingTop: 6 },
  line: { ...globalStyles.rowItemCenter, gap: 6 },
  groupTag: {
    ...globalStyles.center,
    height: 18,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: globalColors.mainColor,
  },
  groupTagText: { fontSize: 12, color: globalColors.deepRedColor },
  join: {
    marginVertical: -2,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 12,
    lineHeight: 24,
    fontWeight: "bold",
    color: "#fff",
    backgroundColor: globalColors.mainColor,
  },
});
