/*
 * A dialog card that lists the price of a package for each membership level, with buttons that
 * depend on whether the learner is a member. A member can only confirm, which closes the dialog;
 * anyone else may cancel or go on to the membership page. The card requests nothing itself and
 * draws what its caller gives it.
 */
import { ScrollView, View } from "react-native";
import { closeModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import type { PaperVipPriceBean } from "../../../school/practise/practiseBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { PriceView } from "../../../ui/price/PriceView";

interface Props {
  /** The learner is a member. */
  isvip: boolean;
  /**
   * One row for each entry, in the given order. `vip_id` is the row's key, so it must not repeat.
   * An empty list leaves just the header row.
   */
  tips: readonly PaperVipPriceBean[];
}

/** What a package costs on each level of membership. */
export function VipPriceTable({ isvip, tips }: Props) {
  // Wrapped in a function, so that the press event isn't passed on to `closeModal` as an argument.
  const close = () => closeModal();
  // The dialog is closed before the move, so that it doesn't stay open over the membership page.
  const join = () => {
    closeModal();
    routeTo("vip");
  };
  // The buttons are outside the ScrollView. The card stops growing at 380, after which the rows
  // scroll, the header among them, and the buttons remain in reach.
  return (
    <View style={styles.card}>
      <ScrollView>
        <View style={styles.row}>
          <Text style={styles.head}>{itn("vipLevel")}</Text>
          <Text style={styles.head}>享受会员价</Text>
        </View>
        {tips.map(({ vip_id, name, vip_price }) => (
          <View key={vip_id} style={styles.row}>
            <Text style={styles.name}>{name}</Text>
            <PriceView price={vip_price} color={GOLD} freeStyle={{ color: GOLD }} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {isvip ? (
          <Button type="primary" style={styles.button} onPress={close}>
            {itn("confirm")}
          </Button>
        ) : (
          <>
            <Button style={styles.button} onPress={close}>
              {itn("cancel")}
            </Button>
            <Button type="primary" style={styles.button} onPress={join}>
              {itn("openVip")}
            </Button>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Colours the price and also the text for a free one, so both look alike in the table.
 */
const GOLD = "#9A6B1C";

/**
 * Each button has `flex: 1`, so a single one fills the width and two share it equally.
 */
const styles = ScaledStyleSheet.create({
  card: {
    alignSelf: "center",
    width: 300,
    maxHeight: 380,
    padding: 16,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  row: {
    ...globalStyles.rowItemBetweenCenter,
    minHeight: 44,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  head: { fontSize: 14, fontWeight: "bold", color: globalColors.titleColor },
  name: { fontSize: 14, color: globalColors.contentColor },
  buttons: { flexDirection: "row", gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
