/*
 * Shows the list behind one tab: classes for the class kind, otherwise courses drawn by a card
 * that fits the kind. Classes come from their own API, page by page, while courses come from the
 * shared StudyStore, which may hand over those that arrived with the tabs. When the store takes a
 * new answer, its loads rises and the mounted list renews itself.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { routeTo } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { MyClassesStatusEnum } from "../../../school/classes/classesVocabulary";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import { isClassCourse, isPublicCourse } from "../../../school/course/courseLabels";
import type { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import { PlayerHelper } from "../../../school/play/PlayerHelper";
import type { CourseList } from "../../../school/study/studyBeans";
import { UPDATE_COURSE_STUDY_LIST } from "../../../school/study/studyVocabulary";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { MyClassesComponent } from "../../../ui/study/MyClassesComponent";
import { StudyListView } from "../../../ui/study/StudyListView";
import { StudyPublicCourseItemView } from "./StudyPublicCourseItemView";
import type { StudyStore } from "./StudyStore";

interface Props {
  /**
   * The id of the tab, which decides both the source of the rows and their look.
   */
  kind: NewCourseTypeEnum;
  store: StudyStore;
}

/** The learner's courses of one kind, or their classes in place of the class courses. */
export const StudyTabPage = observer(function StudyTabPage({ kind, store }: Props) {
  const list = useRef<RefreshListHandle>(null);
  const { loads } = store;
  // The count that this list already stands for. It is a ref, as changing it needn't draw
  // anything.
  const shownLoad = useRef(loads);
  // On mounting both counts are equal, so renew isn't called on top of the list's first loading.
  // When loads goes from 1 to 2, the list is renewed once and 2 is remembered.
  useEffect(() => {
    if (loads !== shownLoad.current) void list.current?.renew();
    shownLoad.current = loads;
  }, [loads]);

  // The hooks stand above this return, because they must run in the same order on every render.
  if (isClassCourse(kind)) {
    return (
      <RefreshListView
        ref={list}
        staysOnReturn
        onFetch={(page) =>
          MyClassesApi.myClassList({ page, is_processing: MyClassesStatusEnum.ALL })
        }
        renderItem={({ item }) => <MyClassesComponent data={item} />}
      />
    );
  }
  // The page number is ignored, as loadCourses returns the whole kind. A change made in a row
  // sends UPDATE_COURSE_STUDY_LIST, on which the screen loads the tabs again. That raises loads
  // and so renews this list.
  return (
    <RefreshListView
      ref={list}
      staysOnReturn
      contentContainerStyle={styles.belowButton}
      onFetch={() => store.loadCourses(kind)}
      renderItem={({ item }) =>
        isPublicCourse(kind) ? (
          <StudyPublicCourseItemView data={item} onPress={() => play(item)} />
        ) : (
          <StudyListView
            data={item}
            type={store.listKind}
            onPress={() => open(item)}
            candleCourseCallBack={() => sendEvent(UPDATE_COURSE_STUDY_LIST, { refresh: true })}
          />
        )
      }
    />
  );
});

/** A public course has only one lesson, and its record is that of the lesson, too. */
const play = (course: CourseList) =>
  course.limit === 1
    ? showToast("您已被限制访问，请联系管理员")
    : PlayerHelper.play(course, course, "1");

/**
 * The course's own type decides here, not the tab's kind. The flag travels as a text: "0" for a
 * class course, "1" for others.
 */
function open({ course_id, course_type, title }: CourseList): void {
  const isCourseDetail = isClassCourse(course_type) ? "0" : "1";
  routeTo("studyDetail", { course_id, title, isCourseDetail });
}

const styles = ScaledStyleSheet.create({
  // Room to scroll the last course out from under the menu button.
  belowButton: { paddingBottom: 70 },
});
