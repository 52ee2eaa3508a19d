/*
 * Shows a calendar and the entries of the chosen day. A StudyCalendarStore holds the chosen day,
 * the marks and the count, and also supplies the list's fetch function. A press on a day goes
 * through `choose`, which tells the store, empties the list and refreshes it. The window's size
 * decides whether the calendar stands above the list, beside it or inside it as its header.
 * Outside the web, opening the screen with a login also saves the entries to the phone's calendar.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { CalendarSyncHelper } from "../../../school/calendar/CalendarSyncHelper";
import { MineExamBean } from "../../../school/exam/examBeans";
import { globalStore } from "../../../school/globalStore";
import type { CalendarEntry } from "../../../school/study/StudyApi";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../../school/study/studyVocabulary";
import { HEADER_HEIGHT } from "../../../ui/calendar/ExpandableCalendar";
import { StudyCalenderView } from "../../../ui/calendar/StudyCalenderView";
import { useNewDay } from "../../../ui/calendar/useNewDay";
import { MineExamItem } from "../../../ui/exam/MineExamItem";
import { Image } from "../../../ui/kit/Image";
import { Spinner } from "../../../ui/kit/Spinner";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { HEAD_VIEW_HEIGHT, useHasTitleBar } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { WayOn } from "../../../ui/states/WayOn";
import { StudyCalendarItem } from "../../../ui/study/StudyCalendarItem";
import { showShelvesAlert } from "../../../ui/study/StudyShelvesAlertView";
import { StudyCalendarStore } from "./StudyCalendarStore";

/** In a window lower than this the month leaves no room for the list, so both scroll together. */
const LOW = 500;

/** The learner's lessons and exams, day by day. */
export default observer(function StudyCalendarScreen() {
  const [store] = useState(() => new StudyCalendarStore());
  const list = useRef<RefreshListHandle>(null);
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isLow = height < LOW;
  // A low window doesn't count as wide, however broad it is. At 1000 by 450 the calendar goes into
  // the list's header; at 1000 by 700 it stands beside the list.
  const isWide = width >= 900 && !isLow;
  // The empty dependencies make this look at the login once, when the screen opens.
  useEffect(() => {
    if (!isWeb() && globalStore.accountStore.isLogin)
      void CalendarSyncHelper.saveCalendarDatas(true);
  }, []);

  // The order matters. The store must have the new day before the list refreshes, because the list
  // fetches through a function of the store and isn't told the day here.
  const choose = (day: string) => {
    store.handleDayPress(day);
    // The rows of the former day mustn't stand under the new one.
    list.current?._handleData(1, [], true);
    // Has to follow the emptying, which would otherwise wipe out the new rows.
    list.current?.handlerRefreshCalendar();
  };
  // Gets `choose` and not the store's own handler, so that a day set from there empties and
  // refreshes the list as well.
  useNewDay(store, choose);
  // One element for two possible places below. When the window's height crosses LOW it moves to
  // another parent and React mounts it anew; the chosen day survives because it is in the store.
  const calendar = (
    <View style={isWide && styles.beside}>
      <StudyCalenderView
        markedDates={store.calendarTimeDatas}
        currentDay={store.selectDate}
        onDayPress={choose}
        disablePan={isLow}
      />
      <Text style={styles.count}>{store.countText}</Text>
    </View>
  );
  // The background picture reaches behind the status bar, the title bar and the calendar's header.
  // In a low window the header scrolls with the list while the picture stays in place, so its
  // height leaves the header out.
  return wrapWithSafe(
    <View style={styles.page}>
      <Image
        picture="module_study_calendar_top_background"
        style={[
          styles.background,
          { height: top + HEAD_VIEW_HEIGHT + (isLow ? 0 : HEADER_HEIGHT) },
        ]}
        resizeMode="stretch"
      />
      <Bar top={top} />
      <View style={[globalStyles.flex, isWide && styles.wide]}>
        {isLow ? null : calendar}
        <View style={globalStyles.flex}>
          <RefreshListView
            ref={list}
            onFetch={store.getMultipleListRequestDatas}
            renderItem={({ item }) => <Entry entry={item} />}
            refreshKeys={UPDATE_COURSE_CALENDAR_LIST}
            enableLoadMore={false}
            alwaysShowListView
            ListHeaderComponent={isLow ? calendar : null}
            placeHolderProps={{ emptyView: <Empty store={store} /> }}
          />
        </View>
      </View>
    </View>,
    false,
  );
});

/**
 * useHasTitleBar is a hook, so its call must stay where each render reaches it, and not move
 * behind isWeb() or another condition. The top margin keeps the bar below the status bar.
 */
const Bar = ({ top }: { top: number }) => (
  <View style={[styles.bar, { marginTop: top }]}>
    {useHasTitleBar() ? (
      <Touchable style={styles.back} onPress={() => globalRouter.goBack()} label="返回">
        <Image picture="module_common_back" style={styles.arrow} />
      </Touchable>
    ) : null}
    <Text style={styles.title} role="heading">
      {itn("studyCalendar")}
    </Text>
    {isWeb() ? null : (
      <Touchable style={styles.add} onPress={addToPhone} label="加入手机日历">
        <Image picture="module_study_add_calendar_icon" style={styles.addIcon} />
      </Touchable>
    )}
  </View>
);

/**
 * Saves only after the helper has reported that the calendar is ready; otherwise the press ends
 * here.
 */
const addToPhone = () =>
  CalendarSyncHelper.tryCreateCalender((isReady) => {
    if (isReady) void CalendarSyncHelper.saveCalendarDatas(true);
  });

/**
 * Exams are told apart by their class, so they have to arrive as instances of MineExamBean: a
 * plain object with the same fields would be drawn as a lesson.
 */
const Entry = ({ entry }: { entry: CalendarEntry }) =>
  entry instanceof MineExamBean ? (
    <MineExamItem data={entry} isFromCalender isPublic={entry.is_public === 1} />
  ) : (
    <StudyCalendarItem data={entry} shelvesAlertCallBack={showShelvesAlert} />
  );

/**
 * An observer of its own, since it reads the store and the login in its own render and not in that
 * of the screen.
 */
const Empty = observer(function Empty({ store }: { store: StudyCalendarStore }) {
  const { accountStore } = globalStore;
  // A missing list means that the entries are still loading. An empty array is truthy, so it gets
  // past this line to the text for a day without courses.
  if (!store.calendarListDatas) return <Spinner size="large" style={styles.loading} />;
  return (
    <EmptyStateView emptyText="暂无课程安排">
      {accountStore.isLogin ? null : (
        <WayOn onPress={() => accountStore.goLogin()}>{itn("loginOrRegister")}</WayOn>
      )}
    </EmptyStateView>
  );
});

/**
 * The first sheet takes its numbers as they stand, so the bar has the same HEAD_VIEW_HEIGHT from
 * which the screen adds up the picture's height. The second goes through ScaledStyleSheet. A name
 * must not stand in both, as the second would replace the first.
 */
const styles = {
  ...StyleSheet.create({
    page: { flex: 1, backgroundColor: globalColors.backgroundColor },
    background: { position: "absolute", top: 0, left: 0, width: "100%" },
    bar: { ...globalStyles.center, height: HEAD_VIEW_HEIGHT },
    // The calendar stands beside the day that it selects.
    wide: { flexDirection: "row", width: "100%", maxWidth: 1280, alignSelf: "center" },
    beside: { width: 400 },
  }),
  ...ScaledStyleSheet.create({
    back: { ...globalStyles.center, position: "absolute", left: 0, width: 44, height: 44 },
    arrow: { width: 9.5, height: 17 },
    title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
    add: { ...globalStyles.center, position: "absolute", right: 4, width: 44, height: 44 },
    addIcon: { width: 22, height: 22 },
    count: {
      marginTop: 5,
      paddingTop: 7,
      paddingHorizontal: 15,
      fontSize: 14,
      color: globalColors.contentColor,
    },
    loading: { marginTop: 60 },
  }),
};
