/*
 * Puts up a modal card with a table of membership levels and what each one pays. `showVipPrices`
 * hands its props on to the dialog and gives it to `showModal`; the buttons end it with
 * `closeModal`, and joining leads on to the membership page. The card keeps no state, so what it
 * shows follows from `list` and `isBuy` alone. Each price passes through `priceText`, which tells
 * amounts from wording.
 */
import { View } from "react-native";
import { closeModal, showModal } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { yuan } from "../../core/text/price";
import type { MemberPriceBean } from "../../school/vip/vipVocabulary";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";

interface Props {
  /**
   * One row each, in the order given. The name is the row's React key, so no two levels may share
   * one. An empty list leaves just the head of the table.
   */
  list: readonly MemberPriceBean[];
  /** The learner has the thing already, and needs no membership for it. */
  isBuy: boolean;
}

/** Tells what each membership level pays. */
export const showVipPrices = (props: Props) =>
  showModal(<VipPriceTipDialog {...props} />, {
    transparent: true,
    animationType: "slide-up",
    maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
    style: { alignItems: "center" },
  });

export function VipPriceTipDialog({ list, isBuy }: Props) {
  // The dialog is told to close before the route changes, so that it does not stay on top of the
  // page that opens.
  const join = () => {
    closeModal();
    routeTo("vip");
  };
  // With `isBuy` the closing button stands alone and is the primary one. Otherwise it steps back
  // to `ghost`, and joining takes the primary place beside it.
  return (
    <View style={styles.card}>
      <Text style={styles.title} role="heading">
        价格说明
      </Text>
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <Text style={styles.cell}>会员等级</Text>
          <Text style={styles.cell}>享受会员价格</Text>
        </View>
        {list.map(({ name, attr_value }) => (
          <View key={name} style={styles.row}>
            <Text style={styles.cell}>{name}</Text>
            <Text style={styles.cell}>{priceText(attr_value.price)}</Text>
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <Button
          type={isBuy ? "primary" : "ghost"}
          style={styles.button}
          onPress={() => closeModal()}
        >
          我知道了
        </Button>
        {isBuy ? null : (
          <Button type="primary" style={styles.button} onPress={join}>
            开通会员
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * Digits alone count as an amount to convert: 1990 and "1990" both go through `yuan`. Whatever
 * else turns up, such as 19.9 or a word, fails the pattern because of its point or letters and is
 * shown as it came.
 */
const priceText = (price: number | string) =>
  /^\d+$/.test(String(price)) ? yuan(Number(price)) : price;

/**
 * Both cells of a row have `flex: 1`, which keeps the columns equally wide and the headings above
 * their values. The table hides its overflow so that the head's background does not stick out of
 * the rounded corners.
 */
const styles = ScaledStyleSheet.create({
  card: { width: 320, padding: 20, borderRadius: 10, backgroundColor: "#fff" },
  title: {
    textAlign: "center",
    fontSize: 17,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  table: {
    overflow: "hidden",
    marginVertical: 18,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
  },
  row: { flexDirection: "row", paddingVertical: 11, paddingHorizontal: 8 },
  head: { backgroundColor: globalColors.backgroundColor },
  cell: {
    flex: 1,
    textAlign: "center",
    fontSize: 14,
    lineHeight: 20,
    color: globalColors.contentColor,
  },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1, height: 40 },
});
