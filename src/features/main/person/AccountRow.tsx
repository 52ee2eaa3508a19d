/*
 * Draws the top of the learner's page: the settings gear, and below it the row for the account.
 * `AccountRow` looks at `isLogin` and shows either `Visitor`, where a press starts the sign-in, or
 * `Learner`, with avatar, nickname, VIP icon and the button for the daily sign-in. `AccountRow`
 * and `Learner` are observers, so a change of the store values they read redraws them without any
 * props being passed.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showAlert } from "../../../core/dialogs/dialogs";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { VipIcon } from "../../vip";

/**
 * The settings open only if `checkLogin()` returns a truthy value; otherwise `&&` stops before
 * `routeTo` and the press leads no further from here.
 */
export const SettingsRow = () => (
  <View style={[styles.settings, column]}>
    <Touchable
      style={styles.gear}
      label="设置"
      onPress={() => globalStore.accountStore.checkLogin() && routeTo("setting")}
    >
      <Image picture="module_main_ic_settings" style={styles.gearIcon} />
    </Touchable>
  </View>
);

/** Who is signed in, or the way to sign in. */
export const AccountRow = observer(function AccountRow() {
  // `Visitor` and `Learner` are constants declared further down. That works because they are read
  // when this renders, after the whole module has run.
  return (
    <View style={[styles.row, column]}>
      {globalStore.accountStore.isLogin ? <Learner /> : <Visitor />}
    </View>
  );
});

/**
 * Needs no observer: it reads the store on a press, not while drawing.
 */
const Visitor = () => (
  <Touchable style={styles.person} onPress={() => globalStore.accountStore.goLogin()}>
    <Image picture="module_main_ic_un_login_head" style={styles.head} />
    <View style={styles.texts}>
      <Text style={styles.name}>登录/注册</Text>
      <Text style={styles.hint}>登录更精彩</Text>
    </View>
  </Touchable>
);

/**
 * An observer of its own, because the profile and the sign state are read in its own render. A new
 * nickname therefore redraws this part, while `AccountRow` depends on `isLogin` alone.
 */
const Learner = observer(function Learner() {
  const { accountStore, learner } = globalStore;
  const { avatar, nickname } = learner.userInfo;
  const openProfile = () => {
    // Both conditions must hold: a guest on another platform goes on to the profile, as does a
    // full account on iOS. The alert's promise is not awaited, as nothing follows it.
    if (isIOS() && accountStore.isGuest) {
      void showAlert("游客状态下,用户信息不可查看", "", undefined, true, "确认");
    } else {
      routeTo("personalInformation");
    }
  };
  // Two neighbours for the row's flex layout: the person takes all the width that the sign button
  // leaves. The label falls back to a general text while the nickname is empty, so that the button
  // always has a name.
  return (
    <>
      <View style={styles.person}>
        <Touchable
          style={styles.profile}
          label={nickname || itn("personalInformation")}
          onPress={openProfile}
        >
          <Avatar url={avatar} size={54} />
          <Text style={[styles.name, styles.nickname]} numberOfLines={1}>
            {nickname}
          </Text>
        </Touchable>
        <VipIcon touchable />
      </View>
      <Touchable style={styles.sign} onPress={() => routeTo("sign")}>
        <Image picture="module_main_ic_sign" style={styles.signIcon} />
        <Text style={styles.signText}>{learner.sign.is_sign === 1 ? "已签到" : "签到"}</Text>
      </Touchable>
    </>
  );
});

/**
 * The visitor's picture has the size of the learner's avatar, 54, which is also the height of the
 * row, so signing in doesn't move what lies below. A radius of 27, half of 54, makes the picture
 * round. `flexShrink` on the profile and the nickname lets a long name be cut short instead of
 * pushing the VIP icon out.
 */
const styles = ScaledStyleSheet.create({
  settings: { height: 44, alignItems: "flex-end", justifyContent: "center" },
  gear: { paddingVertical: 10, paddingHorizontal: 15 },
  gearIcon: { width: 24, height: 24 },
  row: { ...globalStyles.rowItemCenter, height: 54, paddingHorizontal: 15 },
  person: { ...globalStyles.rowItemCenter, flex: 1, height: "100%" },
  profile: { ...globalStyles.rowItemCenter, flexShrink: 1, height: "100%" },
  head: { width: 54, height: 54, borderRadius: 27 },
  texts: { marginLeft: 12 },
  name: { fontSize: 18, fontWeight: "bold", color: globalColors.titleColor },
  nickname: { flexShrink: 1, marginLeft: 12, marginRight: 6 },
  hint: { marginTop: 6, fontSize: 13, color: globalColors.quietColor },
  sign: {
    ...globalStyles.rowItemCenter,
    height: 32,
    marginLeft: 10,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: globalColors.mainColor,
  },
  signIcon: { width: 16, height: 16 },
  signText: { marginLeft: 5, fontSize: 13, color: "#fff" },
});
