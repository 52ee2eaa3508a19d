/*
 * Shows the school's terms for closing an account under a fixed warning, with a button to go on.
 * Nothing is closed or sent here: the button merely opens the page that asks for an SMS code, and
 * that one leads to the last question. Leaving at this point therefore has no effect on the
 * account.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TextPage } from "../../../ui/html/TextPage";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TextTitleView } from "../../../ui/page/TextTitleView";
import { SettingApi } from "../SettingApi";

/** The first of three steps in which a learner closes the account: tells what will be lost. */
export default function CancellationScreen() {
  return (
    <TextPage onFetch={loadTerms} style={styles.page} head={<Warning />}>
      <FooterButton
        type="ghost"
        title="我理解并同意，仍要注销"
        onSubmit={() => routeTo("mobileVerify")}
      />
    </TextPage>
  );
}

/**
 * The text lies directly in the answer, not nested twice like the about and contact texts.
 */
const loadTerms = async () => (await SettingApi.getCancelAccountContract()).cancel_account_contract;

/**
 * Handed to the page as its head, apart from the loaded terms, so its wording doesn't depend on
 * the school's answer.
 */
const Warning = () => (
  <View style={formColumn}>
    <View style={styles.title}>
      <TextTitleView title="注销当前账号" />
    </View>
    <View style={styles.notice}>
      <Text style={styles.text}>
        <Image picture="module_setting_warning" style={styles.mark} />{" "}
        注销账号为不可恢复操作，注销账号后您将无法找回本账号，以及本账号相关的内容与信息;
      </Text>
    </View>
  </View>
);

/**
 * The negative margin pulls the title up by 15, so of its height of 45 only 30 push the notice
 * down.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  title: { height: 45, marginTop: -15, justifyContent: "center" },
  notice: { marginBottom: 10, padding: 15, borderRadius: 8, backgroundColor: "#fff" },
  text: { fontSize: 14, lineHeight: 21, color: globalColors.titleColor },
  mark: { width: 13, height: 12 },
});
