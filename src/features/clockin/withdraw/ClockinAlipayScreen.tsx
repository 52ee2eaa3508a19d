/*
 * Shows a form for the name and number of an Alipay account, filled in beforehand when the route
 * brings an id. Saving checks that both fields have text, sends them, tells other screens by an
 * event and then leads to the withdrawal screen. A save whose answer is lost is settled by looking
 * for the same values among the saved accounts.
 */
import { useState } from "react";
import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { readMobile } from "../../../core/text/typedNumber";
import { FieldRow } from "../../../ui/form/FieldRow";
import { Image } from "../../../ui/kit/Image";
import { VERBATIM } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { Card } from "../../../ui/page/Card";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinButton } from "../ClockinButton";
import { ClockinAccountBean } from "../clockinBeans";
import { ClockinRefreshKeys } from "./clockinEvents";

/** Binds the account to which rewards are paid out, or changes it. */
export default function ClockinAlipayScreen(props: ScreenProps<"clockinAlipay">) {
  // The withdrawal screen passes an empty id when no account is bound yet. Then nothing is loaded
  // and the form starts out blank.
  const { id = "" } = globalRouter.getParams(props);
  return (
    <TitledPage title="绑定支付宝账号" isBottomSafe>
      {id ? (
        <LoadedView isForm load={ClockinApi.getAccount}>
          {([account]) => <Form id={id} account={account} />}
        </LoadedView>
      ) : (
        <Form id="" />
      )}
    </TitledPage>
  );
}

/**
 * The default covers both the blank form and an answer with an empty list, whose first entry is
 * undefined.
 */
function Form({
  id,
  account = new ClockinAccountBean(),
}: {
  id: Id;
  account?: ClockinAccountBean;
}) {
  // The loaded account is only the starting value; from then on the typed copy counts, and each
  // field replaces it with a new object.
  const [typed, setTyped] = useState(account);
  const save = useErrand(async (here) => {
    if (!typed.name) showToast("请输入姓名");
    else if (!typed.account) showToast("请输入支付宝账号");
    else {
      // Here `account` is the typed number and hides the prop of the same name, which is a whole
      // bean.
      const { name, account } = typed;
      // Name and number must both match, or an older account with just one of them would pass for
      // the new one.
      await orFound(ClockinApi.saveAccount(id, name, account), async () => {
        const accounts = await ClockinApi.getAccount();
        return accounts.find((saved) => saved.name === name && saved.account === account);
      });
      // Comes after the awaited save, so a save that throws renews nothing. It stands outside
      // `here`, so the renewal doesn't depend on that callback being run.
      sendEvent(ClockinRefreshKeys.Account);
      here(() => globalRouter.leave(["clockinAlipay"], { name: "clockinWithdraw" }));
    }
  });
  return (
    <>
      <SloganWrapper style={styles.page} isNeedSlogan>
        <Image picture="module_clockin_alipay" style={styles.logo} />
        <Card>
          <FieldRow
            {...ROW}
            label="姓名"
            placeholder="请输入真实姓名"
            autoComplete="name"
            value={typed.name}
            onChangeText={(name) => setTyped({ ...typed, name })}
          />
          <FieldRow
            {...ROW}
            {...VERBATIM}
            label="支付宝"
            placeholder="请输入手机号、邮箱格式的账号"
            read={readMobile}
            value={typed.account}
            onChangeText={(account) => setTyped({ ...typed, account })}
          />
        </Card>
      </SloganWrapper>
      <ClockinButton title={itn("confirm")} onPress={save} />
    </>
  );
}

/**
 * Shared by both rows, so that their labels and inputs line up.
 */
const ROW = { labelWidth: 72, height: 48 };

const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  logo: { alignSelf: "center", width: 64, height: 64, marginTop: 32, marginBottom: 16 },
});
