/*
 * Shows the agreement that the route's `source` names. The source decides the title, the request
 * and the field of the answer that holds the text, while `is_entrance` decides how the request is
 * sent.
 */
import { useEffect } from "react";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ProtocolType, ProtocolTypeText } from "../../../school/common/constants";
import { TextPage } from "../../../ui/html/TextPage";
import { SettingApi } from "../SettingApi";

/** An agreement of the school: that of the sign-in, say, or the rules for the deposit for an exam room. */
export default function AgreementScreen(props: ScreenProps<"agreement">) {
  // Without a source the title is empty and the request is made for an empty name.
  const { source = "", is_entrance } = globalRouter.getParams(props);
  const title = titleOf(source);
  // Runs once after the first render; a later change of the parameters wouldn't renew the title.
  useEffect(() => globalRouter.setTitle(props, title), []);
  const isBeforeSchool = Boolean(is_entrance) && !isWeb();
  return (
    <TextPage
      title={title}
      onFetch={() => loadText(source, isBeforeSchool)}
      style={styles.page}
      textStyle={source === ProtocolType.DEPOSIT && styles.card}
    />
  );
}

/**
 * The source comes from the route, so it may be anything. `hasOwn` keeps a name such as "toString"
 * from finding an inherited function instead of a title.
 */
const titleOf = (source: string) =>
  Object.hasOwn(ProtocolTypeText, source) ? (ProtocolTypeText[source] ?? "") : "";

async function loadText(source: string, isBeforeSchool: boolean): Promise<string> {
  if (source === ProtocolType.DEPOSIT)
    return (await SettingApi.getBetExplain()).bet_explain.bet_explain;
  // The answer keeps the text under the name of the source: "user_register_contract" is both asked
  // for and read. If that field is missing or isn't a string, the page gets an empty text.
  const text = (await SettingApi.getAgreement(source, isBeforeSchool))[source];
  return typeof text === "string" ? text : "";
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  card: { padding: 15, borderRadius: 8, backgroundColor: "#fff" },
});
