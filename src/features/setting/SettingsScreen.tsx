/*
 * Turns a list of plain row descriptions into the settings page, with a log-out button below it.
 * The rows take their switches from the person store and the learner's name and number from the
 * profile, and they are built afresh on each render, so they show the current values. The cache
 * size alone is local state, read from the host and emptied by the cache row. Presses on the other
 * rows lead to a page through the router or, for the switches, back into the store.
 */
import { observer } from "mobx-react-lite";
import { type ComponentProps, useState } from "react";
import { ScrollView, View } from "react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { ProtocolType } from "../../school/common/constants";
import { COURSE_LIST_KEY } from "../../school/course/courseVocabulary";
import { globalStore } from "../../school/globalStore";
import { SettingItem } from "../../ui/form/SettingItem";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { Switch } from "../../ui/kit/Switch";
import { Text } from "../../ui/kit/Text";
import { TypeEnum } from "../../ui/page/SloganView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useProfile } from "./account/useProfile";

/** The account, the app on this phone, and what the school has to say. */
export default function SettingsScreen() {
  return (
    <TitledPage>
      <ScrollView style={styles.page} contentContainerStyle={formColumn}>
        <Rows />
        <Button style={styles.logOut} onPress={logOut}>
          退出登录
        </Button>
      </ScrollView>
    </TitledPage>
  );
}

/**
 * The order matters: the event for the course list goes out after `loginOut` was called, so a
 * listener meets the account store as that call has left it. Going back comes last.
 */
function logOut(): void {
  globalStore.accountStore.loginOut(false);
  sendEvent(COURSE_LIST_KEY);
  globalRouter.goBack();
}

/**
 * A row holds the props of a `SettingItem` plus the flag for phones. The title also serves as the
 * React key, so two rows must not share one.
 */
interface Row extends ComponentProps<typeof SettingItem> {
  title: string;
  /** Isn't offered in browsers. */
  isForPhones?: boolean;
}

const Rows = observer(function Rows() {
  // The two switch functions are taken off the store and handed on bare, so they must work without
  // `this`.
  const { eyeProtect, switchProtectEye, msgNotice, switchMsgNotice } = globalStore.personStore;
  // Passed without a call: React runs it for the first render and ignores it later, so the size
  // isn't read from the host again while the page stays open.
  const [cacheSize, setCacheSize] = useState(NativeAction.getCacheSize);
  const { auth_name, auth_num } = useProfile();
  // Both values are needed. A name without a number still counts as uncertified and leads to the
  // form for the real name.
  const isCertified = Boolean(auth_name && auth_num);

  const clearCache = () => {
    // An empty size means that nothing is left to clear. With "12.5MB" the first press calls the
    // host and sets "", and a second press ends here.
    if (!cacheSize) return;
    NativeAction.clearCache();
    setCacheSize("");
  };
  // `push` is bound because the rows call it as a plain function, without the router in front of
  // it.
  const open = globalRouter.push.bind(globalRouter);
  const rows: Row[] = [
    {
      title: "清除缓存",
      isForPhones: true,
      rightText: cacheSize,
      onPress: clearCache,
    },
    {
      title: "服务协议",
      isForPhones: true,
      onPress: () => open("agreement", { source: ProtocolType.REGISTER }),
    },
    {
      title: "隐私政策",
      isForPhones: true,
      onPress: () => open("agreement", { source: ProtocolType.PROTECT }),
    },
    {
      title: itn("currentVersion"),
      isForPhones: true,
      rightText: `V${NativeAction.getVersionName()}`,
      onPress: () => open("currentVersion"),
    },
    {
      title: itn("realName"),
      rightView: <Certification isCertified={isCertified} />,
      // The target follows the same flag as the badge, so the row can't say one thing and open
      // another.
      onPress: () => open(isCertified ? "certificationPassed" : "realName"),
    },
    {
      title: itn("parentalSupervision"),
      isForPhones: true,
      onPress: () => open("parentalSupervision"),
    },
    { title: itn("passWord"), onPress: () => open("passWord", { setPwd: true }) },
    { title: itn("myFeedback"), onPress: () => open("myFeedback") },
    switchRow("系统日历提醒（课程、考试）", msgNotice, switchMsgNotice),
    { title: itn("aboutUs"), onPress: () => open("aboutUs", { type: TypeEnum.ABOUTUS }) },
    { title: itn("cancellation"), onPress: () => open("cancellation") },
    switchRow("护眼模式", eyeProtect, switchProtectEye),
  ];
  // In browsers five rows remain: real name, password, feedback, about us and cancellation. The
  // index is counted after the filter, so the first row that remains has no split line, whichever
  // were dropped. The flag is taken out before the rest is spread into `SettingItem`.
  return rows
    .filter(({ isForPhones }) => !isForPhones || !isWeb())
    .map(({ isForPhones: _, ...row }, index) => (
      <SettingItem key={row.title} isShowSplitLine={index > 0} {...row} />
    ));
});

/**
 * The title is also the label of the switch, by which the test finds it. The row has no `onPress`
 * of its own, so changes come through the switch.
 */
const switchRow = (title: string, isOn: boolean, onChange: (isOn: boolean) => void): Row => ({
  title,
  isForPhones: true,
  isShowRightArrow: false,
  rightView: <Switch label={title} checked={isOn} onChange={onChange} />,
});

const Certification = ({ isCertified }: { isCertified: boolean }) =>
  isCertified ? (
    <View style={globalStyles.rowItemCenter}>
      <Image picture="module_setting_certified" style={styles.badge} />
      <Text style={styles.certified}>已认证</Text>
    </View>
  ) : (
    <Text style={styles.uncertified}>去认证</Text>
  );

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  badge: { width: 20, height: 14, marginRight: 6 },
  certified: { fontSize: 14, color: globalColors.contentColor },
  uncertified: { fontSize: 14, color: globalColors.mainTextColor },
  logOut: {
    height: 44,
    marginHorizontal: 15,
    marginVertical: 30,
    borderRadius: 22,
    backgroundColor: "#fff",
  },
});
