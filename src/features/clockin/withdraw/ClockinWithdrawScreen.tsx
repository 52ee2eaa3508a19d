/*
 * Takes an amount in yuan, checks it against the balance in fen, asks for an SMS code and pays out
 * to the bound account. `submit` does the checks and opens the sheet; `withdraw` runs for each
 * code confirmed there. The amount is state of the screen itself, outside `LoadedView`, so it
 * outlives the renewal that follows each attempt.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { type CloseOwn, showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { toFen } from "../../../core/text/price";
import { YesOrNoEnum } from "../../../school/common/constants";
import { justMade } from "../../../school/justWritten";
import { askSmsCode } from "../../../ui/form/askSmsCode";
import { SettingItem } from "../../../ui/form/SettingItem";
import { Text, TextInput } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { Card } from "../../../ui/page/Card";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { Amount } from "../../../ui/price/Amount";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinButton } from "../ClockinButton";
import type { ClockinAccountBean } from "../clockinBeans";
import { ClockinRefreshKeys } from "./clockinEvents";

/**
 * Makes both this screen and the records load again, as both renew on this event.
 */
const renew = () => sendEvent(ClockinRefreshKeys.Account);

/** Pays rewards out to the learner's Alipay account. */
export default function ClockinWithdrawScreen() {
  /** In yuan. */
  const [amount, setAmount] = useState("");

  // `close` belongs to the sheet for the code and is called only after success, so that a refused
  // code can be followed by another.
  const withdraw = useErrand(async (here, accountId: Id, code: string, close: CloseOwn) => {
    // Made before the payment is sent, so that `findNew` can tell a record of this payment from
    // older ones of the same price.
    const findNew = justMade();
    // `finally` renews after a failure too, and without waiting for the lookup below. The records
    // are thus brought up to date even if the learner has left this screen.
    const payment = ClockinApi.submitWithdraw(accountId, amount, code).finally(renew);
    // The payment's own answer decides when it arrives. When it is lost, the records are searched,
    // so that a payment already made isn't reported as failed or sent again.
    const isPaid = await orFound(payment, async () => {
      const { info } = await ClockinApi.getWidthdrawRecord();
      // Records hold fen, the field yuan: "10.34" has to match a price of 1034. Failed withdrawals
      // of the same price are left out, as they prove no payment.
      const alike = info.filter(
        ({ drawal_price, drawal_type }) =>
          drawal_price === toFen(amount) && drawal_type !== YesOrNoEnum.NO,
      );
      // The finder reads `created_at`, so the time of each withdrawal is passed under that name.
      return findNew(alike.map(({ drawal_time }) => ({ created_at: drawal_time })));
    });
    showToast(itn(isPaid ? "clockinWithdrawSuccess" : "clockinWithdrawFail"));
    if (!isPaid) return;
    close();
    here(() => globalRouter.leave(["clockinWithdraw"], { name: "clockinWithdrawRecord" }));
  });
  // The order decides which message appears: the account comes first, and an empty amount is
  // caught before a malformed one, since it has its own text.
  const submit = (balance: number, account: ClockinAccountBean | undefined) => {
    // Undefined for text that isn't a valid amount, such as "1.234" or "10.". Comparing whole fen
    // avoids rounding: with a balance of 1034, "10.35" gives 1035 and is refused, while "10.34"
    // passes.
    const fen = toFen(amount);
    if (!account) showToast("请先添加支付宝账号");
    else if (!amount) showToast(itn("clockinInputAmount"));
    else if (fen === undefined) showToast("请输入正确的提现金额");
    else if (fen > balance) showToast(`提现金额不得大于${balance / 100}`);
    else
      void askSmsCode(({ code }, close) => withdraw(account.id, code, close), {
        type: "cashOut",
        isPlain: true,
      });
  };
  // 全部提现 writes the balance as yuan, so 1034 becomes "10.34", which turns back into exactly the
  // balance and is accepted. Without an account its row passes an empty id, and the next screen
  // opens a blank form.
  return (
    <TitledPage title={itn("clockinWithdraw")} isBottomSafe>
      <LoadedView
        load={ClockinApi.getWithdrawAndAccount}
        renewOn={[ClockinRefreshKeys.Account]}
        outline={Outline}
      >
        {({ reward_balance, account }) => (
          <>
            <SloganWrapper style={styles.page} isNeedSlogan>
              <Card style={styles.account}>
                <SettingItem
                  title={itn("clockinWithdrawDest")}
                  rightText={account?.account || "请绑定支付宝账号"}
                  onPress={() => routeTo("clockinAlipay", { id: account?.id ?? "" })}
                />
              </Card>
              <Card>
                <Text style={styles.label}>{itn("clockinAmount")}</Text>
                <View style={styles.row}>
                  <Text style={styles.sign}>¥</Text>
                  <TextInput
                    style={styles.input}
                    placeholder={itn("clockinInputAmount")}
                    aria-label={itn("clockinAmount")}
                    inputMode="decimal"
                    value={amount}
                    onChangeText={setAmount}
                  />
                  <Touchable onPress={() => setAmount(String(reward_balance / 100))}>
                    <Text style={styles.all}>全部提现</Text>
                  </Touchable>
                </View>
                <View style={globalStyles.rowItemCenter}>
                  <Text style={styles.balance}>待提现金额：</Text>
                  <Amount price={reward_balance} fontSize={15} />
                </View>
              </Card>
            </SloganWrapper>
            <ClockinButton
              title={itn("clockinWithdraw")}
              onPress={() => submit(reward_balance, account)}
            />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * Stands in while the balance and account load. The row has no arrow and no press handler, as it
 * isn't known yet which account to open, and the fixed height of the second card keeps the place
 * of the amount.
 */
const Outline = () => (
  <SloganWrapper style={styles.page} isNeedSlogan>
    <Card style={styles.account}>
      <SettingItem title={itn("clockinWithdrawDest")} isShowRightArrow={false} />
    </Card>
    <Card style={styles.empty}>
      <Text style={styles.label}>{itn("clockinAmount")}</Text>
    </Card>
  </SloganWrapper>
);

const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  account: { padding: 0, overflow: "hidden" },
  empty: { height: 146 },
  label: { fontSize: 15, color: globalColors.contentColor },
  row: {
    ...globalStyles.rowItemCenter,
    gap: 8,
    marginVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
  },
  sign: { fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  input: { flex: 1, height: 52, padding: 0, fontSize: 24, color: globalColors.titleColor },
  all: { fontSize: 14, color: globalColors.mainTextColor },
  balance: { fontSize: 13, color: globalColors.quietColor },
});
