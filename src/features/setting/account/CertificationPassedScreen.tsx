/*
 * Draws a card with the learner's avatar, legal name and identity number, and a line about
 * customer service at the foot of the page. It only displays: the values come from the profile,
 * and there is nothing to press or to send. Since it observes the profile, it can redraw when the
 * values change.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Avatar } from "../../../ui/kit/Avatar";
import { Backdrop } from "../../../ui/kit/Backdrop";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useProfile } from "./useProfile";

/** The learner's legal name and identity number, as the school knows them. */
export default observer(function CertificationPassedScreen() {
  // Name and number are drawn in full as they come, with no check that they exist. The settings
  // page opens this screen only when it has both.
  const { avatar, auth_name, auth_num } = useProfile();
  return (
    <TitledPage isBottomSafe>
      <View style={styles.page}>
        <Backdrop picture="module_setting_certify_pass_bg" style={styles.card}>
          <View style={styles.learner}>
            <Avatar url={avatar} size={59} />
            <View style={styles.texts}>
              <View style={globalStyles.rowItemCenter}>
                <Text style={[styles.text, styles.name]} numberOfLines={1}>
                  {auth_name}
                </Text>
                <Image
                  picture="module_setting_certified"
                  style={styles.badge}
                  tintColor="#fff"
                  alt="已认证"
                />
              </View>
              <Text style={styles.text}>{auth_num}</Text>
            </View>
          </View>
          <View style={styles.protection}>
            <Image picture="module_setting_certify_pass_protect" style={styles.shield} />
            <Text style={styles.small}>个人隐私信息安全保障中</Text>
          </View>
        </Backdrop>
        <View style={styles.help}>
          <Image picture="module_setting_question_to_cs" style={styles.question} />
          <Text style={styles.helpText}>如有疑问请联系客服</Text>
        </View>
      </View>
    </TitledPage>
  );
});

/**
 * The page spreads its two children, so the card stays at the top and the help line at the foot.
 * The card shrinks on a page narrower than 365. Inside it, paddings of 30 leave 305; the avatar of
 * 59 and a margin of 13 leave 233 for the texts. The badge and the name's margin take 34 of that,
 * so a name may fill 199 and is then cut to one line instead of pushing the badge out.
 */
const styles = ScaledStyleSheet.create({
  page: { flex: 1, justifyContent: "space-between", backgroundColor: "#fff" },
  card: {
    width: 365,
    maxWidth: "100%",
    height: 205,
    marginTop: 8,
    alignSelf: "center",
    justifyContent: "space-between",
    paddingTop: 35,
    paddingHorizontal: 30,
    paddingBottom: 34,
  },
  learner: { flexDirection: "row" },
  texts: { flex: 1, gap: 15, marginLeft: 13 },
  text: { fontSize: 14, lineHeight: 20, color: "#fff" },
  name: { flexShrink: 1, marginRight: 9 },
  badge: { width: 25, height: 18 },
  protection: { ...globalStyles.rowItemCenter, gap: 5 },
  shield: { width: 11, height: 14 },
  small: { fontSize: 12, color: "#fff" },
  help: { ...globalStyles.rowCenter, gap: 6, marginBottom: 52 },
  question: { width: 14, height: 14 },
  helpText: { fontSize: 12, color: globalColors.quietColor },
});
