/*
 * Shows the state of an order on a coloured band, with a line of explanation or a countdown below
 * the title. State and deadline come from the store, and when the time is up `TimeLeft` gets the
 * store's `end` to call. What follows from a missed deadline is thus decided in the store and not
 * here.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TimeLeft } from "../../../ui/form/TimeLeft";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { orderStates } from "../orderState";
import type { OrderDetailStore } from "./OrderDetailStore";

interface Props {
  store: OrderDetailStore;
}

/** The state of the order, and until when the learner can act. */
export const Header = observer(function Header({ store }: Props) {
  return (
    <View style={styles.band}>
      <Image picture="module_order_bg_header" style={styles.picture} />
      <View style={styles.column}>
        <Text style={styles.title}>{store.state.title}</Text>
        <More store={store} />
      </View>
    </View>
  );
});

/**
 * An observer of its own, so it follows the store's deadline by itself.
 */
const More = observer(function More({ store }: Props) {
  const { state, deadline, end } = store;
  // Only undefined means "no deadline"; a value of 0 would still go to `TimeLeft`.
  if (deadline === undefined) return <Text style={styles.more}>{state.more}</Text>;
  // Any state but `unpaid` gets the words about a parcel, so a deadline for a third state would
  // need words of its own.
  return (
    <TimeLeft endTime={deadline} onEnd={end}>
      {(left) => (
        <Text style={styles.more}>
          {state === orderStates.unpaid
            ? `您的订单已提交，请在${minutesText(left)}内完成支付，超时订单自动取消`
            : `您的订单已发货，请在${daysText(left)}内确认收货，超时系统将自动确认`}
        </Text>
      )}
    </TimeLeft>
  );
});

/**
 * Parts of a second are cut off: 9.7 gives "09".
 */
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, "0");

/**
 * Minutes aren't carried into hours: 3900 seconds give "65分00秒".
 */
const minutesText = (left: number) => `${twoDigits(left / 60)}分${twoDigits(left % 60)}秒`;

/**
 * Rounded once at the start, so that all four parts come from the same whole number. 93784 seconds
 * are 1563 minutes and 26 hours, which gives "1天2时3分4秒".
 */
function daysText(left: number): string {
  const seconds = Math.round(left);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return `${Math.floor(hours / 24)}天${hours % 24}时${minutes % 60}分${seconds % 60}秒`;
}

const styles = ScaledStyleSheet.create({
  band: {
    minHeight: 96,
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: globalColors.mainColor,
  },
  picture: { position: "absolute", top: 0, right: 0, width: 120, height: 96 },
  // Beside the picture, and in line with the cards below.
  column: { ...formColumn, paddingVertical: 18, paddingLeft: 15, paddingRight: 100 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold", color: "#fff" },
  more: { marginTop: 4, fontSize: 13, lineHeight: 20, color: "#fff" },
});
