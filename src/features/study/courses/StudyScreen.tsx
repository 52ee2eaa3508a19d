/*
 * Shows the learner's courses in tabs, or an invitation to log in, and handles what a payment
 * leaves to be done. One StudyStore belongs to each opened screen: Courses loads the tabs into it,
 * and each answer raises its loads, on which the tab pages renew their lists. The list is chosen
 * by the route's type, so both menus open the route with another type. Contract and poster
 * messages are taken from senders that may have spoken before this screen was mounted.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { whenFree } from "../../../core/dialogs/dialogs";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CalendarSyncHelper } from "../../../school/calendar/CalendarSyncHelper";
import { globalStore } from "../../../school/globalStore";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { contractAlert } from "../../../school/order/contractAlert";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { coursePaid, UPDATE_COURSE_STUDY_LIST } from "../../../school/study/studyVocabulary";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { getSignContract } from "../../../ui/order/contracts";
import { HeaderView, useHasTitleBar } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { LoginInvitation } from "../../../ui/states/LoginInvitation";
import { WayOn } from "../../../ui/states/WayOn";
import { showQrCode } from "../../../ui/study/StudyQrCodeModal";
import { StudyMenuButton } from "./StudyMenuButton";
import { StudySelectTypeView } from "./StudySelectTypeView";
import { StudyStore } from "./StudyStore";
import { StudyTabPage } from "./StudyTabPage";

/** The courses and classes that the learner owns. */
export default observer(function StudyScreen(props: ScreenProps<"study">) {
  // The parameter may be a text such as "1" after a browser reload, hence Number. A missing or
  // unreadable type gives NaN, which becomes 0 and so the open courses. The initializer runs once,
  // so a later change of the parameter doesn't reach this store.
  const [store] = useState(() => new StudyStore(Number(globalRouter.getParams(props).type) || 0));
  const [isChoosing, setChoosing] = useState(false);
  // Without a title bar the icons of HeaderView can't be reached, so StudyMenuButton stands in for
  // them.
  const hasTitleBar = useHasTitleBar();
  const { isLogin } = globalStore.accountStore;

  // Runs once per mount, so everything it uses comes from the first render. What it subscribes to
  // must be removed on unmounting, or a closed screen would go on answering events.
  useEffect(() => {
    // The open courses keep the title that the school has given the tab.
    if (store.listKind !== "open") globalRouter.setTitle(props, store.title);
    // Does nothing while nobody is logged in. The LoginSuccess listener below then catches up,
    // without the announcement.
    syncPhoneCalendar(true);
    const subscriptions = [
      addEventListener(LoginEvent.LoginSuccess, () => syncPhoneCalendar(false)),
      contractAlert.take(getSignContract),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  // A browser may come back from a payment to this page before the settings have loaded.
  const hasPoster = globalStore.configStore.isShowMpSwitch();
  // The message is taken only when there is a poster to show. Taken earlier, it would reach
  // showPoster before the settings, and that would return with nothing shown. The effect runs
  // again when hasPoster turns true.
  useEffect(() => (hasPoster ? coursePaid.take(showPoster).remove : undefined), [hasPoster]);

  // The menu comes last and so lies over the page. Since isLogin is read in an observer, logging
  // in replaces the invitation with the courses without a reload.
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView
        title={store.title}
        edgeWidth={80}
        rightView={<HeaderIcons onMenu={() => setChoosing(!isChoosing)} />}
      />
      {isLogin ? <Courses store={store} /> : <LoginInvitation text="去学习" />}
      {!hasTitleBar && store.loads > 0 ? <StudyMenuButton store={store} /> : null}
      {isChoosing ? (
        <StudySelectTypeView selected={store.type} onClose={() => setChoosing(false)} />
      ) : null}
    </View>,
  );
});

/**
 * Loads the tabs, hands the answer to store.take and draws from the store, not from the answer. A
 * change to the course list or the end of a payment loads them again.
 */
function Courses({ store }: { store: StudyStore }) {
  // The key is made of the kinds, as "1,2", so the tabs are built anew when a kind comes or goes,
  // and keep their state when the same kinds return. The way to the catalogue is offered for the
  // open courses only, as an empty hidden or expired list is no reason to buy.
  return (
    <LoadedView
      load={store.loadMyStudyTabs}
      take={store.take}
      isSparing
      renewOn={[UPDATE_COURSE_STUDY_LIST, PAY_END_EVENT]}
    >
      {() =>
        store.tabs.length === 0 ? (
          <EmptyStateView>
            {store.listKind === "open" ? (
              <WayOn onPress={() => routeTo("courseList")}>去选课</WayOn>
            ) : null}
          </EmptyStateView>
        ) : (
          <DropdownMenuWrapper
            key={store.tabs.map(({ id }) => id).join()}
            data={store.data}
            needFilterButton={false}
            onSelectCallBack={() => {}}
          >
            {store.tabs.map(({ id }) => (
              <StudyTabPage key={id} kind={id} store={store} />
            ))}
          </DropdownMenuWrapper>
        )
      }
    </LoadedView>
  );
}

/**
 * The calendar is a route of its own, while the second icon only toggles the menu, whose state the
 * screen holds.
 */
const HeaderIcons = ({ onMenu }: { onMenu: () => void }) => (
  <View style={styles.icons}>
    <Touchable onPress={() => routeTo("studyCalendar")} label="学习日历">
      <Image picture="module_study_course_calendar_icon" style={styles.icon} />
    </Touchable>
    <Touchable onPress={onMenu} label="课程分类">
      <Image picture="module_study_course_more_icon" style={styles.icon} />
    </Touchable>
  </View>
);

/** Writes the lessons into the calendar of the phone. */
function syncPhoneCalendar(announce: boolean): void {
  // A browser has no phone calendar to write to. The promise is not awaited, so the screen doesn't
  // wait for the writing.
  if (!isWeb() && globalStore.accountStore.isLogin)
    void CalendarSyncHelper.saveCalendarDatas(announce);
}

/** After a purchase: shows the code of the school's WeChat account. A contract that is to be signed comes first. */
async function showPoster(): Promise<void> {
  // Without a poster there is nothing to show, and no dialog is queued.
  const poster = globalStore.configStore.get_mp_poster();
  if (!poster) return;
  // Waits for the page first, and then for other dialogs through whenFree, so that the code
  // doesn't open over either of them.
  await globalRouter.pageStands();
  whenFree(() => showQrCode({ imageUrl: poster, showTopImages: true }));
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  icons: { flexDirection: "row", gap: 16 },
  icon: { width: 22, height: 22 },
});
