/*
 * Takes a name and an Alipay account number, has the learner confirm by SMS code, and adds the
 * account at the school. `submit` checks the fields and the sign-in, then hands `add` to the sheet
 * that asks for the code. After success the learner is led to the list of accounts, which is told
 * to load again.
 */
import { useState } from "react";
import { View } from "react-native";
import { type CloseOwn, showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { readMobile } from "../../../core/text/typedNumber";
import { DistributeApi, type SmsConfirmation } from "../../../school/distribute/DistributeApi";
import { DistributePaymentRefresh } from "../../../school/distribute/distributeVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { askSmsCode } from "../../../ui/form/askSmsCode";
import { FieldRow } from "../../../ui/form/FieldRow";
import { Image } from "../../../ui/kit/Image";
import { VERBATIM } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { Card } from "../../../ui/page/Card";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";

/** Adds an account to which the distributor can withdraw. */
export default function DistributeAlipayScreen() {
  const [name, setName] = useState("");
  const [number, setNumber] = useState("");
  // The sheet stays until the school has taken the code, which can be corrected there.
  const add = useErrand(async (here, confirmation: SmsConfirmation, close: CloseOwn) => {
    // The list is fetched before the account is added, as a later one could already hold the new
    // account and there would be nothing to compare with.
    const account = { incarnate_name: name, incarnate_account: number };
    // The list doesn't say to which name an account belongs.
    const before = await DistributeApi.getWithdrawAccountList();
    // The callback recognises the added account by its number and by an id that wasn't there
    // before. With ids 3 and 5 before and 3, 5 and 8 after, only 8 can match, so an older entry
    // with the same number isn't mistaken for the new one. If none matches, it yields undefined.
    await orFound(DistributeApi.addWithdrawAccount(account, confirmation), async () => {
      const accounts = await DistributeApi.getWithdrawAccountList();
      return accounts.find(
        ({ id, incarnate_account }) =>
          incarnate_account === number && before.every((other) => other.id !== id),
      );
    });
    // Reached only when the add hasn't thrown; otherwise the sheet stays open and no success is
    // shown.
    showToast("添加成功");
    close();
    here(() => globalRouter.leave(["distributeAlipay"], { name: "distributePayChoose" }));
    // `DistributePayChooseScreen` names this event in `renewOn`, so its list takes in the new
    // account.
    sendEvent(DistributePaymentRefresh);
  });
  // The empty fields are checked first, so nobody is asked to sign in or to enter a code for a
  // form that can't be sent.
  const submit = () => {
    if (!name || !number) return showToast("请填写完整");
    return requireSignIn() ? askSmsCode(add) : undefined;
  };
  return (
    <TitledPage isBottomSafe>
      <SloganWrapper isNeedSlogan style={styles.page}>
        <Image picture="module_distribute_tag_alipay" style={styles.logo} />
        <Card style={styles.card}>
          <FieldRow
            {...ROW}
            label="姓名"
            placeholder="请输入真实姓名"
            value={name}
            onChangeText={setName}
          />
          <View style={styles.line} />
          <FieldRow
            {...ROW}
            {...VERBATIM}
            label="支付宝"
            placeholder="请输入手机号、邮箱格式的账号"
            read={readMobile}
            value={number}
            onChangeText={setNumber}
          />
        </Card>
      </SloganWrapper>
      <FooterButton title="确定" onSubmit={submit} />
    </TitledPage>
  );
}

/**
 * Shared so that both labels have the same width and the fields line up. It is spread first in
 * each row, so a prop written after it would win.
 */
const ROW = { labelWidth: 70, height: 54 };

/**
 * The card drops its vertical padding, as the rows bring their own height through `ROW`.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  logo: { width: 44, height: 44, alignSelf: "center", marginVertical: 24 },
  card: { marginTop: 0, paddingVertical: 0 },
  line: { height: 1, backgroundColor: globalColors.splitLine },
});
