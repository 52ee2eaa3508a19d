/*
 * Builds the form for a new withdrawal: the account that gets the money, the amount with a preview
 * of what arrives, and an uploader for the group that hands in invoices. One
 * DistributePaymentStore holds everything the form shows. LoadedView is given its load and take,
 * plus two events on which the data is renewed. The cards read the store as observers and write
 * typed text and pictures back through its setters. The footer button runs store.submit, which
 * does the checking, so nothing is validated here beyond the hint in the preview.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { toFen, yuan } from "../../../core/text/price";
import {
  DistributePaymentRefresh,
  DistributeWithdrawalSuccess,
} from "../../../school/distribute/distributeVocabulary";
import { Image } from "../../../ui/kit/Image";
import { LiveView } from "../../../ui/kit/LiveView";
import { Text, TextInput } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ImageUploader } from "../../../ui/upload/ImageUploader";
import { CardsOutline } from "../CardsOutline";
import { accountName } from "./chosenAccount";
import { DistributePaymentStore } from "./DistributePaymentStore";
import { DistributorGroup, payoutOf } from "./payout";

/**
 * Declared outside the screen so that it stays the same component type at each render; an inline
 * function would be a new type each time, and React would remount it.
 */
const Outline = () => <CardsOutline heights={[52, 139]} />;

/** Where a distributor asks for money. */
export default function DistributePaymentScreen() {
  // The initializer runs once per mounted screen, so the typed amount and the pictures survive
  // re-renders, and a screen opened anew starts with an empty form.
  const [store] = useState(() => new DistributePaymentStore());
  return (
    <TitledPage title={itn("distributeWithdraw")} isBottomSafe>
      <LoadedView
        load={store.load}
        take={store.take}
        renewOn={[DistributePaymentRefresh, DistributeWithdrawalSuccess]}
        outline={Outline}
      >
        {() => (
          <>
            <SloganWrapper isNeedSlogan style={styles.page}>
              <AccountRow store={store} />
              <AmountCard store={store} />
              <Invoices store={store} />
            </SloganWrapper>
            <FooterButton title="提现" onSubmit={store.submit} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * The store is handed down whole. The screen itself is no observer, so each part has to read the
 * fields it needs in its own observed render; values read in the screen and passed down would not
 * follow later changes.
 */
interface Props {
  store: DistributePaymentStore;
}

/**
 * The account is taken out of the store in the parameters, which is still inside the observed
 * render. The row can be pressed with or without an account: the same page serves for binding a
 * first one and for choosing another.
 */
const AccountRow = observer(function AccountRow({ store: { account } }: Props) {
  return (
    <Card>
      <Touchable style={globalStyles.rowItemCenter} onPress={() => routeTo("distributePayChoose")}>
        <Text style={[styles.label, globalStyles.flex]}>提现至</Text>
        {account ? (
          <Image picture="module_distribute_ic_choose_alipay" style={styles.alipay} />
        ) : null}
        <Text style={styles.account}>{account ? accountName(account) : "请绑定账号"}</Text>
        <Image picture="module_distribute_ic_right_arrow_goods" style={styles.arrow} />
      </Touchable>
    </Card>
  );
});

/**
 * The input is bound to the raw text in store.price, not to a parsed number, so that half-typed
 * amounts such as "12." are not rewritten under the learner's fingers.
 */
const AmountCard = observer(function AmountCard({ store }: Props) {
  // Both sums are in fen: findFault compares min_incarnate directly with the parsed amount, and
  // yuan() is applied only for display.
  const { incarnate_income, min_incarnate, group_id } = store.info;
  // The limit and the rate are written out in this text, so they have to be changed together with
  // payoutOf. At exactly ¥800 (80000 fen) nothing is taken off; one fen more and the tax is on the
  // whole sum, 16000 of 80001 fen.
  const taxNote = group_id === DistributorGroup.TAXED ? "，单次超过 ¥800 扣除 20% 税费" : "";
  return (
    <Card>
      <Text style={styles.label}>提现金额</Text>
      <View style={styles.amount}>
        <Text style={styles.unit}>￥</Text>
        <TextInput
          value={store.price}
          onChangeText={store.setPrice}
          inputMode="decimal"
          maxLength={9}
          aria-label="提现金额"
          style={styles.input}
        />
        <Touchable style={styles.all} onPress={store.takeAll}>
          <Text style={styles.allText}>全部提现</Text>
        </Touchable>
      </View>
      <View style={styles.tip}>
        <Image picture="module_distribute_ic_info" style={styles.info} />
        <Text style={styles.tipText}>
          可提现金额{yuan(incarnate_income)}元，最低提现额度为{yuan(min_incarnate)}元{taxNote}
        </Text>
      </View>
      <Payout store={store} />
    </Card>
  );
});

/** What will arrive. It is only shown: the school calculates it itself. */
const Payout = observer(function Payout({ store: { hasAmount, price, info } }: Props) {
  // An empty field and a lone "0" show no panel, so that there is no complaint before the learner
  // has really typed something. "0." already counts as an amount.
  if (!hasAmount) return null;
  // "12." is on the way to "12.5".
  const amount = toFen(price.replace(/\.$/, ""));
  // The 0 only gives payoutOf a number to work with; when the amount can't be read, the branch
  // below shows the hint instead of the results. In the tests' group 3, "1000" is 100000 fen:
  // 80000 arrive and 20000 are tax.
  const { received, tax } = payoutOf(amount ?? 0, info.group_id);
  return (
    <LiveView style={styles.payout}>
      {amount === undefined ? (
        <Text style={styles.tipText}>请输入正确的提现金额</Text>
      ) : (
        <>
          <Text style={styles.payoutLine}>
            到账金额 <Text style={styles.received}>¥{yuan(received)}</Text>
          </Text>
          <Text style={styles.tipText}>
            {tax > 0 ? `（提现手续费¥${yuan(tax)}）` : "（无提现手续费）"}，审核通过后即可到账
          </Text>
        </>
      )}
    </LiveView>
  );
});

/** Stays without an amount, too, while it holds invoices: they would be sent. */
const Invoices = observer(function Invoices({ store }: Props) {
  // The uploader below gets a function that reads store.invoices when it is called, not the list
  // taken here, so it can't be left with an outdated one.
  const { info, hasAmount, invoices } = store;
  // With an empty amount and no pictures the card is hidden; with an empty amount and one picture
  // it stays, so that the picture can still be removed.
  const isShown = hasAmount || invoices.length > 0;
  if (info.group_id !== DistributorGroup.INVOICED || !isShown) return null;
  return (
    <Card title="上传发票">
      <ImageUploader showTip={false} pictures={() => store.invoices} onChange={store.setInvoices} />
    </Card>
  );
});

/**
 * The input and the button for the whole balance fill the height of the amount row, which makes
 * all of it easy to hit. tipText may shrink, so a long note wraps beside its icon instead of
 * running off the card.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  label: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  alipay: { width: 20, height: 20 },
  account: { marginHorizontal: 8, fontSize: 14, color: globalColors.contentColor },
  arrow: { width: 6, height: 11 },
  amount: {
    ...globalStyles.rowItemCenter,
    height: 60,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
  },
  unit: { fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  input: {
    flex: 1,
    height: "100%",
    padding: 0,
    fontSize: 30,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  all: { ...globalStyles.center, height: "100%", paddingLeft: 12 },
  allText: { fontSize: 14, color: globalColors.mainTextColor },
  tip: { flexDirection: "row", gap: 5, marginTop: 12 },
  info: { width: 14, height: 14, marginTop: 2 },
  tipText: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  payout: {
    marginTop: 12,
    padding: 12,
    borderRadius: 6,
    backgroundColor: globalColors.backgroundColor,
  },
  payoutLine: { fontSize: 14, lineHeight: 24, color: globalColors.titleColor },
  received: { fontSize: 18, fontWeight: "bold" },
});
