/*
 * Asks the last question before the account is closed, then closes it and signs the learner out.
 * The code from the previous step arrives in the route; without one, the page that asks for a code
 * is shown in its place. After the request the steps run in a fixed order: leave the page or show
 * a toast, drop unsent work, sign out. The later two depend on who is signed in by then, as the
 * learner may have moved on during the wait.
 */
import { ScrollView, View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { followLearner } from "../../../core/http/httpHooks";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { isSessionOver } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { dropUnsentWork } from "../../../school/session/unsentWork";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { TitledPage } from "../../../ui/page/TitledPage";
import { SettingApi } from "../SettingApi";
import MobileVerifyScreen from "./MobileVerifyScreen";

const QUESTION =
  "为防止误操作，请再次确认是否注销账号，并确认注销后的影响。我们对您的注销决定深表遗憾，最后善意地提醒您，注销账号为不可恢复的操作。";

/** The last step. The page's address doesn't hold the code, so after a reload the learner needs a new one. */
export default function ConfirmCancellationScreen(props: ScreenProps<"confirmCancellation">) {
  const { code } = globalRouter.getParams(props);
  return code ? <LastQuestion code={code} /> : <MobileVerifyScreen />;
}

/** Asks for the last time, and closes the account. */
function LastQuestion({ code }: { code: string }) {
  const toPerson = () => globalRouter.switchTab("person");
  const cancel = useErrand(async (here) => {
    const { accountStore } = globalStore;
    // Read before the request, because by the time it ends the store may hold another user.
    const { user_id } = accountStore;
    // Also taken before the wait: it is asked afterwards whether the same learner is still signed
    // in.
    const isStillSignedIn = followLearner();
    // If this throws, none of the steps below run, so the learner stays signed in. `isClosed` is
    // passed as a function and asks for the user's data: an answer means the account still exists,
    // and a failure counts as closed only if it says that the session is over.
    await orFound(SettingApi.ConfirmCancellation(code), isClosed);
    // The callback returns true, so `isHere` tells whether it has run.
    const isHere = here(() => {
      toPerson();
      return true;
    });
    // The learner may have left meanwhile, even with the button that gives up: they must know that it was too late.
    if (!isHere) showToast("账号已注销");
    // Work of another learner who has signed in meanwhile must stay. The id is compared before
    // `loginOut` is called below, and the clean-up isn't waited for.
    if (accountStore.user_id === user_id) void dropUnsentWork();
    if (isStillSignedIn()) accountStore.loginOut(false);
  });
  // The button that closes the account is the plain one; the highlighted one gives up and leads to
  // the person tab without a request.
  return (
    <TitledPage isBottomSafe>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Image picture="module_setting_remove" style={styles.picture} />
        <Text style={styles.question}>{QUESTION}</Text>
        <View style={styles.buttons}>
          <Button type="ghost" style={styles.button} onPress={cancel}>
            确认注销
          </Button>
          <Button type="primary" style={styles.button} onPress={toPerson}>
            放弃
          </Button>
        </View>
      </ScrollView>
    </TitledPage>
  );
}

/** Whether the account is closed: its session has ended then. */
const isClosed = () => globalStore.accountStore.renewUserInfo().then(() => false, isSessionOver);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: { alignItems: "center", paddingTop: 30, paddingBottom: 30 },
  picture: { width: 206, height: 140 },
  question: {
    width: 272,
    marginTop: 12,
    fontSize: 15,
    lineHeight: 25,
    color: globalColors.titleColor,
  },
  buttons: { flexDirection: "row", gap: 15, marginTop: 50 },
  button: { width: 155 },
});
