/*
 * Shows the choice of an exam in person as a card with two rows. The upper row has the deposit, a
 * link to its terms and the checkbox that joins or withdraws; the lower one sums up the chosen
 * place and opens the sheet that changes it. Both work on the same `ExamRoomStore`, and because
 * the card observes it, choices made in the sheets appear here at once. The two rows are
 * independent: a place can be chosen without the box being ticked.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showBottomModal } from "../../../../core/dialogs/dialogs";
import { routeTo } from "../../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../../core/style/colors";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import { ProtocolType } from "../../../../school/common/constants";
import { Image } from "../../../../ui/kit/Image";
import { Text } from "../../../../ui/kit/Text";
import { Touchable } from "../../../../ui/kit/Touchable";
import { Card } from "../../../../ui/page/Card";
import { PriceView } from "../../../../ui/price/PriceView";
import type { ExamRoomStore } from "./ExamRoomStore";
import { PlaceSheet } from "./PlaceSheet";
import { TickMark } from "./parts";

/** Offers a seat in an exam room, for a deposit. */
export const PayOfflineView = observer(function PayOfflineView({
  store,
}: {
  store: ExamRoomStore;
}) {
  // The price shown is the one asked for joining, ticked or not, while the store's `deposit`
  // counts it only when ticked. `toggleJoining` is handed over as a bare function, so it has to be
  // bound to its store.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Text style={globalStyles.titleText}>参加线下考场</Text>
        <Image picture="module_pay_ic_offline_exam" style={styles.logo} />
        <View style={styles.end}>
          <PriceView price={store.info.bet_price} />
          <Touchable
            label="押金说明"
            style={styles.press}
            onPress={() => routeTo("agreement", { source: ProtocolType.DEPOSIT })}
          >
            <Image picture="module_practise_ic_exam_tip" style={styles.tip} />
          </Touchable>
          <Touchable
            label="参加线下考场"
            role="checkbox"
            aria-checked={store.isJoining}
            style={styles.press}
            onPress={store.toggleJoining}
          >
            <TickMark isTicked={store.isJoining} />
          </Touchable>
        </View>
      </View>
      <View style={styles.row}>
        <Text style={globalStyles.titleText}>选择考点</Text>
        <Touchable
          style={styles.choice}
          onPress={() => showBottomModal(<PlaceSheet store={store} />)}
        >
          <Text style={styles.summary} numberOfLines={2}>
            {summaryOf(store)}
          </Text>
        </Touchable>
      </View>
    </Card>
  );
});

function summaryOf({ place, seatText, isSeatPicked }: ExamRoomStore): string {
  // Place "A" with seat text "B • 3排4列" gives "A-B • 3排4列". An empty seat text is dropped, so that
  // no dash is left at the end.
  if (place) return [place.name, seatText].filter(Boolean).join("-");
  return isSeatPicked ? "未选择考点-座位  >" : "未选择考点  >";
}

/**
 * The negative margin of `end` takes back the padding of `press`, so the tick itself, not its
 * larger touch area, lines up with the card's content.
 */
const styles = ScaledStyleSheet.create({
  card: { paddingVertical: 5 },
  row: { ...globalStyles.rowItemCenter, minHeight: 44 },
  logo: { width: 20, height: 20, marginLeft: 6 },
  end: { ...globalStyles.rowItemCenter, marginLeft: "auto", marginRight: -8 },
  // Larger than the icons, so that a finger can hit them.
  press: { padding: 8 },
  tip: { width: 14, height: 14 },
  choice: { flex: 1, minHeight: 44, justifyContent: "center", marginLeft: 16 },
  summary: { textAlign: "right", fontSize: 14, color: globalColors.contentColor },
});
