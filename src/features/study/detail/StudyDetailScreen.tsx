/*
 * Loads a course, puts the answer into a `StudyDetailStore` and draws the outline from it.
 * `LoadedView` calls `load`, passes the result to `take` and repeats this on the two renewal
 * events. `Course` observes the store and shows progress, group code, lessons by section, exams
 * and the bottom bar. Opening a film, showing certificates and going home happen only while the
 * page is in front. A web link to a single lesson behaves differently at the first load: it opens
 * the film, or goes home if the course is refused.
 */
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { type PlainRecord, readRecord } from "../../../core/beans";
import { NativeAction } from "../../../core/host/NativeAction";
import { Refusal } from "../../../core/http/Refusal";
import { image } from "../../../core/pictures/images";
import { lockToPortrait } from "../../../core/platform/orientation";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { globalStore } from "../../../school/globalStore";
import { contractAlert } from "../../../school/order/contractAlert";
import { ResponseEventStatus } from "../../../school/play/playVocabulary";
import type { StudyDetailBean } from "../../../school/study/studyBeans";
import { UPDATE_COURSE_STUDY_DETAIL } from "../../../school/study/studyVocabulary";
import { ExaminationListView } from "../../../ui/exam/ExaminationListView";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { VirtualList, type VirtualListHandle } from "../../../ui/list/VirtualList";
import { getSignContract } from "../../../ui/order/contracts";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { handleCerAlertView } from "../../../ui/study/CertificateAlertView";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { StudyBottomActionBar } from "../StudyBottomActionBar";
import { LessonRow } from "./LessonRow";
import { StudyChapterHeaderView } from "./StudyChapterHeaderView";
import { StudyDetailProgressView } from "./StudyDetailProgressView";
import { type OutlineSection, StudyDetailStore } from "./StudyDetailStore";

/** A course that the learner studies: its lessons, and all that belongs to them. */
export default function StudyDetailScreen(props: ScreenProps<"studyDetail">) {
  const params = globalRouter.getParams(props);
  // The function form creates the store once per mounted page. Later renders keep it, with the
  // selection and the open chapters.
  const [store] = useState(() => new StudyDetailStore(params));

  useEffect(() => {
    // Tells the host not to begin the next lesson by itself.
    NativeAction.configApprecordedResponseEvent(String(ResponseEventStatus.STOP));
    // Registers the contract sheet for as long as the page is mounted; the cleanup gives it back.
    const contracts = contractAlert.take(getSignContract);
    // Runs when the page is left for good, not when another page covers it. Turning upright here
    // undoes what a film may have done to the orientation.
    return () => {
      contracts.remove();
      lockToPortrait();
    };
  }, []);

  // True only in the browser, for a page that was opened for one lesson.
  const isLinkToLesson = isWeb() && store.isPeriodDetail;
  // Tells the first load from the renewals. It is a ref because changing it must not cause a
  // render. Without it, each renewal would open the film again on top of the course.
  const hasLoaded = useRef(false);
  /** Acts only while the page is in front: it also loads while an exam covers it, which nothing may interrupt. */
  const here = (act: () => void) => props.navigation.isFocused() && act();
  // `when` below acts at once if this already holds and otherwise waits until it does. The effect
  // returns its disposer, so leaving the page ends the waiting.
  const isCertificateDue = () => globalStore.configStore.isShowMpSwitch();
  // Certificates are taken out of the store only when they may be shown. Until then they stay
  // there for a later call.
  const showCertificates = () => {
    if (isCertificateDue()) handleCerAlertView(store.takeCertificates());
  };
  // The settings may come later than the course.
  useEffect(() => when(isCertificateDue, () => here(showCertificates)), []);
  const load = async () => {
    try {
      // The `await` is needed: without it a failed load would leave the function before the
      // `catch` could see it.
      return await store.load();
    } catch (failure) {
      // A visitor is led to the sign-in instead, after which the page loads again.
      const isRefused = failure instanceof Refusal && globalStore.accountStore.isLogin;
      // Only a refusal of the first load leads home; a broken connection, or a refusal during a
      // renewal, leaves the learner on the page.
      if (isLinkToLesson && isRefused && !hasLoaded.current) here(() => routeTo("home"));
      // Thrown on in every case, so that `LoadedView` learns that the load failed.
      throw failure;
    }
  };
  const take = (detail: StudyDetailBean) => {
    // Must come first, since the certificates and the wanted lesson are both read from the store
    // that this fills.
    store.setDetail(detail);
    here(showCertificates);
    if (isLinkToLesson && !hasLoaded.current) here(() => openFilm(props, store));
    hasLoaded.current = true;
  };
  // A class course gets a title in the bar; other courses leave it empty and have a white page
  // instead.
  return (
    <TitledPage
      title={store.isClassCourse ? "课时列表" : ""}
      rightView={<CalendarIcon />}
      isWhite={!store.isClassCourse}
    >
      <LoadedView
        load={load}
        take={take}
        renewOn={[UPDATE_COURSE_STUDY_DETAIL, ExamDetailRefreshKey]}
      >
        {() => <Course store={store} classInfo={readRecord(params.classInfo) ?? undefined} />}
      </LoadedView>
      <BackFromLink />
    </TitledPage>
  );
}

interface CourseProps {
  store: StudyDetailStore;
  classInfo: PlainRecord | undefined;
}

/**
 * An observer of its own, so that changes in the store, such as an opened chapter, render the list
 * again without a new load.
 */
const Course = observer(function Course({ store, classInfo }: CourseProps) {
  const list = useRef<VirtualListHandle>(null);
  // Course info may still be missing; the progress and the bottom bar are then left out, while the
  // list shows its empty state if there are no sections.
  const { courseInfo, courseQrcodeInfo, isClassCourse } = store;
  return (
    <>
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
      <VirtualList
        ref={list}
        data={store.sections}
        contentContainerStyle={styles.outline}
        stickySectionHeadersEnabled={false}
        ListEmptyComponent={
          <EmptyStateView
            emptyImage={image("module_course_empty_find")}
            emptyText="该课程暂未设置课时"
            imageStyle={styles.picture}
            textStyle={styles.below}
          />
        }
        ListFooterComponent={
          <>
            <ExaminationListView
              courseId={store.courseId}
              resData={store.examList}
              fromStudyDetail
            />
            <BackRoom />
          </>
        }
        renderSectionHeader={({ section }: { section: OutlineSection }) =>
          store.hasChapters ? (
            <StudyChapterHeaderView section={section} onPress={() => store.toggle(section)} />
          ) : null
        }
        renderItem={({ item }: { item: PeriodBean }) => <LessonRow store={store} lesson={item} />}
      />
      {courseInfo ? (
        <StudyBottomActionBar
          courseInfo={courseInfo}
          studyComment={store.studyComment}
          classInfo={classInfo}
        />
      ) : null}
    </>
  );
});

const CalendarIcon = () => (
  <Touchable onPress={() => routeTo("studyCalendar")} label="学习日历">
    <Image picture="module_study_course_calendar_icon" style={styles.icon} />
  </Touchable>
);

/** A link to a single lesson opens its film above the course. */
function openFilm(screen: ScreenProps<"studyDetail">, store: StudyDetailStore): void {
  // The title is set even if the lesson isn't found; in that case the learner stays on the course
  // and no film opens.
  const { courseInfo, courseId, wantedLesson } = store;
  globalRouter.setTitle(screen, courseInfo?.title ?? "");
  if (!wantedLesson) return;
  // The course remains below the film, so going back from the film leads to the outline.
  routeTo("video", {
    chapter_id: wantedLesson.id,
    course_id: courseId,
    title: wantedLesson.periods_title,
    share_source: 1,
  });
}

const styles = ScaledStyleSheet.create({
  icon: { width: 22, height: 22 },
  head: { backgroundColor: "#fff" },
  outline: { ...column, flexGrow: 1 },
  picture: { width: 262, height: 152, marginRight: 0 },
  below: { top: 168, left: 0 },
  group: { marginHorizontal: 12, marginBottom: 12, backgroundColor: "#F1F8F0" },
});
