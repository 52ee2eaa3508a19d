/*
 * Signs the learner in when the page comes into view, and shows the calendar at the head of a list
 * of hot items; a visitor gets an invitation to log in. SignPage owns one SignStore and shares it
 * with the calendar and the rules dialog. Its signInToday fills the store, and the `earned` value
 * it leaves there sets off the dialog with the points.
 */
import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { showModal, whenFree } from "../../core/dialogs/dialogs";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import type { Learner } from "../../school/Learner";
import RichText from "../../ui/html/RichText";
import { Image } from "../../ui/kit/Image";
import { useInView } from "../../ui/kit/useInView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { LoadedView } from "../../ui/states/LoadedView";
import { LoginInvitation } from "../../ui/states/LoginInvitation";
import { HeadPill, IntegralHeadView } from "../integral";
import { HotItems } from "./HotItems";
import { SignCalendar } from "./SignCalendar";
import { SignStore } from "./SignStore";
import { showEarned } from "./showEarned";
import { TitlePopup } from "./TitlePopup";

/** Opening the page signs the learner in for today. */
export default observer(function SignScreen() {
  const { isLogin, token } = globalStore.accountStore;
  useNextScreens("integralMall", "integralGoods");
  return (
    <TitledPage>
      {/* With a key, so that another learner doesn't see the days of the former one. */}
      {isLogin ? <SignPage key={token} /> : <LoginInvitation text="登录后签到领积分" />}
    </TitledPage>
  );
});

/**
 * Both requests run at once, and if either fails the whole fails. The learner is read from the
 * store only afterwards, so that it has the renewed details and points.
 */
async function renewLearner(): Promise<Learner> {
  const { accountStore, personStore } = globalStore;
  await Promise.all([accountStore.renewUserInfo(), personStore.loadPoints()]);
  return accountStore.learner;
}

const SignPage = observer(function SignPage() {
  // The initializer runs on the first render only, so the store lasts until the token, and with it
  // the key, changes.
  const [store] = useState(() => new SignStore());
  // May run again at each return to the page: signInToday ends at once if today is already
  // settled.
  useInView(() => void store.signInToday(), [store]);
  const isOnTop = useIsFocused();
  const { earned, setEarned } = store;
  // The points are announced only on this page. If the learner has gone on, that waits until they come back.
  useEffect(() => {
    // Leaving the page keeps the points in the store, and `isOnTop` among the dependencies runs
    // this again on return. 0 points would be announced too.
    if (earned === undefined || !isOnTop) return;
    // whenFree may call back much later, after another dialog has closed. The cleanup clears this
    // flag, so that a callback left over from an earlier run does nothing.
    let isHere = true;
    whenFree(() => {
      if (!isHere) return;
      // Clears the store first, so that the effect's next run stops at its first check. The local
      // `earned` still holds the number for the dialog.
      setEarned();
      showEarned(earned);
    });
    return () => {
      isHere = false;
    };
  }, [earned, isOnTop, setEarned]);
  return (
    <LoadedView known={globalStore.learner} load={renewLearner}>
      {(learner) => (
        <HotItems header={<Head store={store} learner={learner} />} onRetry={store.signInToday} />
      )}
    </LoadedView>
  );
});

interface HeadProps {
  store: SignStore;
  learner: Learner;
}

const Head = observer(function Head({ store, learner: { userInfo, points } }: HeadProps) {
  return (
    <View>
      <Image picture="module_sign_bg_img" resizeMode="stretch" style={styles.back} />
      <View style={styles.learner}>
        <IntegralHeadView
          img={userInfo.avatar}
          name={userInfo.nickname}
          integral={points}
          rightView={<HeadPill text="签到规则" onPress={() => showRules(store)} />}
        />
      </View>
      <SignCalendar store={store} />
    </View>
  );
});

/** The rules of signing in, which may still be on their way. */
const Rules = observer(function Rules({ store }: { store: SignStore }) {
  return <RichText nodes={store.rules} htmlBackgroundColor="#fff" />;
});

/**
 * Passes the store and not the text: a string read here would stay as it was when the dialog
 * opened.
 */
const showRules = (store: SignStore) =>
  showModal(
    <TitlePopup title="签到规则">
      <Rules store={store} />
    </TitlePopup>,
  );

/**
 * In `back`, `bottom: undefined` takes back the 0 that absoluteFill sets, so that the height of
 * 280 decides where the picture ends.
 */
const styles = ScaledStyleSheet.create({
  back: { ...StyleSheet.absoluteFill, bottom: undefined, width: "100%", height: 280 },
  // The calendar lies over the lower part of the picture.
  learner: { height: 103, justifyContent: "center" },
});
