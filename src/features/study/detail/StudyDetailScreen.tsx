import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { Image, View } from "react-native";
import { readRecord } from "../../../core/beans";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { NativeAction } from "../../../core/host/NativeAction";
import { image } from "../../../core/pictures/images";
import { lockToPortrait } from "../../../core/platform/orientation";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { contractAlert } from "../../../school/order/contractAlert";
import { ResponseEventStatus } from "../../../school/play/playVocabulary";
import { UPDATE_COURSE_STUDY_DETAIL } from "../../../school/study/studyVocabulary";
import { ExaminationListView } from "../../../ui/exam/ExaminationListView";
import { Touchable } from "../../../ui/kit/Touchable";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { getSignContract } from "../../../ui/order/contracts";
import { BackView } from "../../../ui/page/BackView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { handleCerAlertView } from "../../../ui/study/CertificateAlertView";
import { StudyBottomActionBar } from "../../../ui/study/StudyBottomActionBar";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { LESSON_WATCHED } from "../studyEvents";
import { LessonRow } from "./LessonRow";
import { StudyChapterHeaderView } from "./StudyChapterHeaderView";
import { StudyDetailProgressView } from "./StudyDetailProgressView";
import { type OutlineSection, StudyDetailStore } from "./StudyDetailStore";

/** A course that the learner studies: its lessons, and all that belongs to them. */
export default observer(function StudyDetailScreen(props: ScreenProps<"studyDetail">) {
  const params = globalRouter.getParams(props);
  const [store] = useState(() => new StudyDetailStore(params));
  const list = useRef<RefreshListHandle>(null);
  const showSections = () => list.current?._handleData(1, store.sections, true);

  useEffect(() => {
    // The next lesson doesn't begin by itself.
    NativeAction.configApprecordedResponseEvent(String(ResponseEventStatus.STOP));
    const subscriptions = [
      contractAlert.take((order) => void getSignContract(order)),
      addEventListener(LESSON_WATCHED, async () => {
        // What is missing now comes with the next visit.
        handleCerAlertView(await store.renew().catch(() => []));
        showSections();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      lockToPortrait();
    };
  }, []);

  const load = async () => {
    try {
      handleCerAlertView(await store.load());
    } catch (error) {
      if (isWeb() && store.isPeriodDetail) routeTo("home");
      throw error;
    }
    if (isWeb() && store.isPeriodDetail) openFilm(props, store);
    return store.sections;
  };
  const toggle = (section: OutlineSection) => {
    store.toggle(section);
    showSections();
  };

  const { courseInfo, courseQrcodeInfo, isClassCourse } = store;
  return wrapWithSafe(
    <View style={[styles.page, isClassCourse && styles.classPage]}>
      <HeaderView title={isClassCourse ? itn("classHourList") : ""} rightView={<CalendarIcon />} />
      <View style={[styles.head, column]}>
        {courseInfo && store.showProgressView ? (
          <StudyDetailProgressView
            courseInfo={courseInfo}
            title={isClassCourse ? store.title : undefined}
          />
        ) : null}
        {courseQrcodeInfo.code_type ? (
          <WechatJoinView
            isBuy
            type={courseQrcodeInfo.code_type}
            title={courseQrcodeInfo.code_title}
            url={courseQrcodeInfo.code_img}
            viewStyle={styles.group}
          />
        ) : null}
      </View>
      <RefreshListView
        ref={list}
        onFetch={load}
        refreshKeys={UPDATE_COURSE_STUDY_DETAIL}
        isColumn
        alwaysShowListView
        enableRefresh={false}
        enableLoadMore={false}
        isNeedSlogan={false}
        stickySectionHeadersEnabled={false}
        placeHolderProps={{
          emptyImage: image("module_course_empty_find"),
          emptyText: "该课程暂未设置课时",
          imageStyle: styles.picture,
          textStyle: styles.below,
        }}
        ListFooterComponent={
          <ExaminationListView courseId={store.courseId} resData={store.examList} fromStudyDetail />
        }
        renderSectionHeader={({ section }) =>
          store.hasChapters ? (
            <StudyChapterHeaderView section={section} onPress={() => toggle(section)} />
          ) : null
        }
        renderItem={({ item }) => <LessonRow store={store} lesson={item} />}
      />
      {courseInfo ? (
        <StudyBottomActionBar
          courseInfo={courseInfo}
          studyComment={store.studyComment}
          classInfo={readRecord(params.classInfo) ?? undefined}
        />
      ) : null}
      {params.share_source ? <BackView /> : null}
    </View>,
  );
});

const CalendarIcon = () => (
  <Touchable onPress={() => routeTo("studyCalendar")} label="学习日历">
    <Image source={image("module_study_course_calendar_icon")} style={styles.icon} alt="" />
  </Touchable>
);

/** A link to one lesson leads on to its film. */
function openFilm(screen: ScreenProps<"studyDetail">, store: StudyDetailStore): void {
  const { courseInfo, courseId, wantedLesson } = store;
  globalRouter.setTitle(screen, courseInfo?.title ?? "");
  if (!wantedLesson) return;
  routeTo("video", {
    chapter_id: wantedLesson.id,
    course_id: courseId,
    title: wantedLesson.periods_title,
    share_source: 1,
  });
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  classPage: { backgroundColor: globalColors.backgroundColor },
  icon: { width: 22, height: 22 },
  head: { backgroundColor: "#fff" },
  picture: { width: 262, height: 152, marginRight: 0 },
  below: { top: 168, left: 0 },
  group: { marginHorizontal: 12, marginBottom: 12, backgroundColor: "#F1F8F0" },
});
