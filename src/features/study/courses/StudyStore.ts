import { makeStore } from "../../../core/makeStore";
import { itn } from "../../../core/text/dictionary";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import { StudyApi, type StudyListKind } from "../../../school/study/StudyApi";
import type { CourseList } from "../../../school/study/studyBeans";
import {
  MY_STUDY_COURSE_TYPE_EXPIRE,
  MY_STUDY_COURSE_TYPE_HIDE,
} from "../../../school/study/studyVocabulary";
import type { SingleTab } from "../../../ui/filter/filterTabs";

/** The courses of one kind, behind a tab. */
export interface StudyTab {
  id: NewCourseTypeEnum;
  title: string;
}

/** The learner's courses: the open ones, those that the learner has hidden, or those that are over. */
export class StudyStore {
  tabs: readonly StudyTab[] = [];
  /** The same for the strip over the lists, which begins anew with another record. */
  data: readonly SingleTab[] = [];
  /** Counts the answers with the tabs, after each of which the lists load again. */
  loads = 0;
  /** The courses that came with the tabs, until a list has taken them. */
  private firstCourses: CourseList[] = [];

  /** `type` is a `MY_STUDY_COURSE_TYPE_…` list. Any other value shows the open courses. */
  constructor(readonly type: number) {
    makeStore(this);
  }

  get listKind(): StudyListKind {
    if (this.type === MY_STUDY_COURSE_TYPE_HIDE) return "hidden";
    return this.type === MY_STUDY_COURSE_TYPE_EXPIRE ? "expire" : "open";
  }

  get title(): string {
    const titles = {
      open: itn("my_study"),
      hidden: "已隐藏课程",
      expire: "已过期课程",
    };
    return titles[this.listKind];
  }

  loadMyStudyTabs() {
    return StudyApi.getMyStudyTabs(this.listKind);
  }

  /** New tabs lead back to the first one, so equal ones don't replace the old. */
  take({ typeNum, courseList }: Awaited<ReturnType<typeof this.loadMyStudyTabs>>): void {
    const tabs = typeNum
      .filter(({ num }) => num > 0)
      .map(({ type, name }) => ({ id: type, title: name }));
    if (JSON.stringify(tabs) !== JSON.stringify(this.tabs)) {
      this.tabs = tabs;
      this.data = [{ tabType: "single", title: "title", selectIndex: -1, data: tabs }];
    }
    this.firstCourses = courseList;
    this.loads += 1;
  }

  /** The courses of a kind. Those of the first tab have come with the tabs, and needn't be loaded a second time. */
  async loadCourses(kind: number): Promise<CourseList[]> {
    const courses = kind === NewCourseTypeEnum.COMMON_COURSE ? this.firstCourses : [];
    if (courses.length === 0) return StudyApi.getMyStudyList(kind, this.listKind);
    this.firstCourses = [];
    return courses;
  }
}
