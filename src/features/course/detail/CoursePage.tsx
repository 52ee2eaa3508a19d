/*
 * Lays out the detail page of a loaded course: a scroll of sections, with a share header, a tab
 * strip and a bottom action outside it. The data comes from the CourseDetailStore that is passed
 * in, while the page makes its own PositionStore for scrolling. Sections register with that store
 * under a number, and the tabs are turned into the same numbers, so both sides have to agree on
 * them. A class course gets ClassCourseView in place of the usual bottom action.
 */
import { Observer, observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import type { PlainRecord } from "../../../core/beans";
import { itn } from "../../../core/text/dictionary";
import { CommentType } from "../../../school/common/constants";
import { isClassCourse, isPublicCourse } from "../../../school/course/courseLabels";
import { ExaminationListView } from "../../../ui/exam/ExaminationListView";
import { GroupBuyHeader } from "../../../ui/group/GroupBuyHeader";
import { GroupJoinView } from "../../../ui/group/GroupJoinView";
import { GroupTheWay } from "../../../ui/group/GroupTheWay";
import { CourseActivity } from "../../../ui/offers/CourseActivity";
import { DetailHead } from "../../../ui/offers/DetailHead";
import { CommentSection, DescriptionSection } from "../../../ui/offers/sections";
import { TeacherCards } from "../../../ui/offers/TeacherCards";
import { HeadPositionTabs } from "../../../ui/page/HeadPositionTabs";
import { PositionHeader } from "../../../ui/page/PositionHeader";
import { PositionScrollView } from "../../../ui/page/PositionScrollView";
import { type MaybeView, PositionStore, TAB_HEIGHT } from "../../../ui/page/PositionStore";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareHeader } from "../../../ui/share/ShareHeader";
import { CourseCertificateView } from "../../certificate";
import { ClassCourseView } from "./ClassCourseView";
import type { CourseDetailStore } from "./CourseDetailStore";
import { CourseHeadInfoView } from "./CourseHeadInfoView";
import { CourseOutLineView } from "./CourseOutLineView";
import { DetailBottomAction } from "./DetailBottomAction";
import { StartCountDown } from "./StartCountDown";

/**
 * The bean in classInfo reaches ClassCourseView alone, so other kinds of course make no use of it.
 * The value of jumpToHome goes to the share header unchanged.
 */
interface Props {
  store: CourseDetailStore;
  jumpToHome: string | undefined;
  classInfo: PlainRecord | null;
}

/** The sections that have a tab. The one with the reviews comes last. */
function tabsOf(hasCertificates: boolean, isPublic: boolean): { title: string; section: number }[] {
  // A public course with certificates gets no certificate tab, yet its reviews keep number 3,
  // since the number depends on the certificates alone. Its tabs then stand for sections 0, 1 and
  // 3.
  const certificates = hasCertificates && !isPublic ? [{ title: "课程证书", section: 2 }] : [];
  return [
    { title: "课程介绍", section: 0 },
    { title: "课程大纲", section: 1 },
    ...certificates,
    { title: "课程评价", section: hasCertificates ? 3 : 2 },
  ];
}

/** The course itself, with the tabs of its sections and what can be done with it. */
export const CoursePage = observer(function CoursePage({ store, jumpToHome, classInfo }: Props) {
  // The initializer runs once, so the sections, the header and the tabs share one store for as
  // long as the page is mounted.
  const [position] = useState(() => new PositionStore());
  // The outer function does nothing on mount but hand back the cleanup, so stop() runs when the
  // page goes away.
  useEffect(() => () => position.stop(), [position]);
  // One array kept for the life of the page and changed in place. It has no setter because filling
  // it needn't draw the page again.
  const [headViews] = useState<MaybeView[]>([]);
  const { courseId, courseInfo, certificateData } = store;
  useNextScreens(courseInfo.isJoinStudy() ? "studyDetail" : "payConfirm");
  const isPublic = isPublicCourse(courseInfo.course_type);
  // A tab's place and its section number can differ. With sections 0, 1 and 3, a tabIndex of 2
  // lights the second tab, the last one whose section isn't greater than 2; pressing the third tab
  // asks the position store for section 3.
  const tabs = tabsOf(certificateData.length > 0, isPublic);
  // Has to equal the number that tabsOf gives the reviews, or their tab would lead to another
  // section.
  const last = certificateData.length > 0 ? 3 : 2;
  /** Ties a section to the tabs. */
  const section = (index: number) => ({
    // The view is stored under the section's number; a null is handed on too, so the store hears
    // when a view is gone.
    onCallBackRef: (view: ViewInstance | null) => position.setSection(index, view),
  });
  // The exams take no section number, so they have no tab of their own. The outline gets onRetry
  // just while it is missing, and that is what makes its reload line appear. The header and the
  // tab strip sit in Observers of their own, so observable scroll values read in there redraw
  // those pieces and not the whole page.
  return (
    <View {...position.wrapperRootProps()}>
      <PositionScrollView position={position} headViews={headViews}>
        <DetailHead cover={courseInfo.cover_img} isUnderButtons>
          <GroupBuyHeader />
          <CourseHeadInfoView
            data={courseInfo}
            shopDiscountInfo={store.shopDiscountInfo}
            isHasCertificate={certificateData.length > 0}
            onSaleEnd={store.endSale}
          />
        </DetailHead>
        <CourseActivity
          courseData={courseInfo}
          couponData={store.couponList}
          packageData={store.packageArr}
          unionDisCountData={store.unionInfoArr}
        />
        <GroupJoinView data={store.openGroups} joinNumber={store.groupInfo.join_num}>
          <GroupTheWay />
          <TeacherCards
            title="教学团队"
            teachers={store.teachers.map(({ teacher_id: id, teacher_name: name, avatar }) => ({
              id,
              name,
              avatar,
            }))}
          />
          <DescriptionSection title="课程介绍" html={courseInfo.course_details} {...section(0)} />
          <CourseOutLineView
            chapters={store.chapterOutlineData}
            periods={store.periodOutlineData}
            onRetry={store.isOutlineMissing ? store.loadOutline : undefined}
            {...section(1)}
          />
          {store.examList.length > 0 ? (
            <View style={styles.exams}>
              <ExaminationListView courseId={courseId} resData={store.examList} />
            </View>
          ) : null}
          <CourseCertificateView data={certificateData} {...section(2)} />
          <CommentSection
            title="课程评价"
            type={CommentType.COURSE}
            onFetch={store.comments.get}
            {...section(last)}
          />
        </GroupJoinView>
      </PositionScrollView>
      <Observer>
        {() => (
          <ShareHeader
            _ref={(view) => {
              // Fills the array that PositionScrollView was already given, so the scroll view can
              // reach the header although it is drawn outside it.
              headViews[0] = view;
            }}
            title={itn("courseDetail")}
            courseId={courseId}
            opacity={position.opacity}
            jumpToHome={jumpToHome}
          />
        )}
      </Observer>
      <Observer>
        {() =>
          position.tabVisible ? (
            <PositionHeader style={[styles.tabs, { top: position.headHeight - TAB_HEIGHT }]}>
              <HeadPositionTabs
                tabs={tabs.map(({ title }) => title)}
                index={tabs.findLastIndex(({ section }) => section <= position.tabIndex)}
                onTabPress={(index) => position.tabPress(tabs[index]?.section ?? 0)}
                isAudition={store.isAudition()}
                opacity={position.opacity}
              />
            </PositionHeader>
          ) : null
        }
      </Observer>
      {isPublic ? (
        <StartCountDown start={courseInfo.start_play_date} onEnd={store.loadOutline} />
      ) : null}
      {isClassCourse(courseInfo.course_type) ? (
        <ClassCourseView course={courseInfo} classInfo={classInfo} />
      ) : (
        <DetailBottomAction
          shopDiscountInfo={store.shopDiscountInfo}
          unionDisCountData={store.unionInfoArr}
          onEnrolled={store.onEnrolled}
        />
      )}
    </View>
  );
});

/**
 * The strip floats over the scroll view. Its top is added where it is drawn, because it depends on
 * the measured head: headHeight less TAB_HEIGHT puts its lower edge level with the head's.
 */
const styles = StyleSheet.create({
  exams: { marginTop: 10 },
  tabs: { position: "absolute", left: 0, right: 0, zIndex: 100 },
});
