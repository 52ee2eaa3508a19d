import { runInAction } from "mobx";
import { aMoment } from "../../../core/aMoment";
import { onlyNewest } from "../../../core/answersInOrder";
import type { Id } from "../../../core/beans";
import { askTwiceForLearner } from "../../../core/http/askTwice";
import { makeStore } from "../../../core/makeStore";
import type { Received } from "../../../core/router/routes";
import { checkEmpty } from "../../../core/text/checkEmpty";
import { type CertBean, takeNew } from "../../../school/course/CertificateBean";
import { isFace, isImgTxt } from "../../../school/course/courseLabels";
import type { ChapterBean, PeriodBean } from "../../../school/course/outlineBeans";
import { StudyApi } from "../../../school/study/StudyApi";
import {
  type CourseExamBean,
  StudyComment,
  type StudyCourseInfoBean,
  type StudyDetailBean,
  StudyQrcodeBean,
} from "../../../school/study/studyBeans";

/** A chapter of the outline; a course without chapters is a single one without a title. */
export interface OutlineSection {
  title: string;
  isExpand: boolean;
  child: readonly PeriodBean[];
  /** The lessons on show. */
  data: readonly PeriodBean[];
}

const section = (title: string, child: readonly PeriodBean[], isExpand: boolean) => ({
  title,
  child,
  isExpand,
  data: isExpand ? child : [],
});

/** One course that the learner studies: its outline, and what belongs to it. */
export class StudyDetailStore {
  courseId: Id;
  readonly title: string;
  readonly classId: Id;
  readonly isClassCourse: boolean;
  /** Whether a contract is signed for the course, and not for its class. */
  readonly isCourseDetail: boolean;
  /** The lesson that a link is about; empty without one. */
  readonly periodsId: Id;

  courseInfo: StudyCourseInfoBean | null = null;
  sections: readonly OutlineSection[] = [];
  /** The last lesson, as the school knows it, and the one that has been pressed since. */
  private lastId: Id = 0;
  private pressedId: Id = 0;
  courseQrcodeInfo = new StudyQrcodeBean();
  examList: readonly CourseExamBean[] = [];
  rating: StudyComment | null | undefined;
  private certificates: readonly CertBean[] = [];
  /** The names of the certificates that the learner has seen. */
  private readonly seen = new Set<string>();
  private readonly askAround = onlyNewest();

  constructor(params: Received<"studyDetail">) {
    const { course_id, title, class_id, isClassCourse, isCourseDetail, periods_id } = params;
    this.courseId = course_id || 0;
    this.title = title ?? "";
    this.classId = class_id ?? "";
    this.isClassCourse = String(isClassCourse) === "1";
    this.isCourseDetail = !isCourseDetail || String(isCourseDetail) === "1";
    this.periodsId = periods_id ?? "";
    makeStore(this);
  }

  get isPeriodDetail(): boolean {
    return !checkEmpty(this.periodsId);
  }

  /** The lesson that is marked as the current one. */
  get selectedId(): Id {
    return this.pressedId || this.lastId;
  }

  get hasChapters(): boolean {
    return this.sections.some(({ title }) => title !== "");
  }

  get showProgressView(): boolean {
    const kind = this.courseInfo?.course_type ?? 0;
    return this.courseInfo !== null && !isFace(kind) && !isImgTxt(kind);
  }

  /** The lesson that the link has named. */
  get wantedLesson(): PeriodBean | undefined {
    return this.sections
      .flatMap(({ child }) => child)
      .find(({ lessonId }) => this.isPeriodDetail && String(lessonId) === String(this.periodsId));
  }

  /** Waits for the course, and only a moment for its exams, its code and the learner's rating. */
  async load(): Promise<StudyDetailBean> {
    const { courseId } = this;
    const isNewest = this.askAround();
    const keep = <Field extends "courseQrcodeInfo" | "examList" | "rating">(
      ask: () => Promise<this[Field]>,
      field: Field,
    ) =>
      askTwiceForLearner(ask).then((value) => {
        if (isNewest()) runInAction(() => void Object.assign(this, { [field]: value }));
      });
    const course = this.loadDetail();
    const around = Promise.allSettled([
      keep(() => StudyApi.getStudyCourseQrcode(courseId), "courseQrcodeInfo"),
      keep(() => StudyApi.getExaminationListInfo(courseId), "examList"),
      keep(() => StudyApi.getStudyComment(courseId), "rating"),
    ]);
    const detail = await course;
    await aMoment(around);
    return detail;
  }

  /** The learner's rating, once it is known. */
  get studyComment(): StudyComment | undefined {
    if (this.rating === undefined) return undefined;
    const { course_type = 0, is_comment = 0 } = this.courseInfo ?? {};
    return Object.assign(new StudyComment(), this.rating, {
      course_id: this.courseId,
      course_type,
      is_comment,
    });
  }

  /** The certificates that the learner has earned with the course since the last time. */
  takeCertificates(): readonly CertBean[] {
    return takeNew(this.certificates, this.seen);
  }

  private loadDetail(): Promise<StudyDetailBean> {
    return this.isPeriodDetail
      ? StudyApi.getPeriodsDetail(this.periodsId)
      : StudyApi.getMyStudyDetail(this.courseId);
  }

  setDetail({ course, cert, periods, chapter, lastStudyChapterId }: StudyDetailBean): void {
    this.courseInfo = course;
    this.courseId = course?.course_id || this.courseId;
    this.certificates = cert;
    // The learner has gone on elsewhere, such as from the calendar.
    if (lastStudyChapterId !== this.lastId) this.pressedId = 0;
    this.lastId = lastStudyChapterId;
    // Chapters that the learner has opened or closed stay as they are.
    const former = this.sections;
    this.sections = outline(periods, chapter, lastStudyChapterId).map(
      ({ title, child, isExpand }, index) =>
        section(title, child, former[index]?.isExpand ?? isExpand),
    );
  }

  select(lesson: PeriodBean): void {
    this.pressedId = lesson.id;
  }

  /** Opens a chapter, or closes it. */
  toggle(chapter: OutlineSection): void {
    this.sections = this.sections.map((one) =>
      one === chapter ? section(one.title, one.child, !one.isExpand) : one,
    );
  }
}

/** The chapter with the last lesson stands open, without one the last chapter. */
function outline(
  periods: readonly PeriodBean[],
  chapters: readonly ChapterBean[],
  lastLesson: Id,
): OutlineSection[] {
  if (periods.length > 0) return [section("", periods, true)];
  const current = chapters.findIndex(({ child }) => child.some(({ id }) => id === lastLesson));
  const open = current === -1 ? chapters.length - 1 : current;
  // A chapter without a title would have no head on which to press.
  const nameOf = (index: number) => (chapters.length > 1 ? `第${index + 1}章` : "");
  return chapters.map(({ title, child }, index) =>
    section(title || nameOf(index), child, index === open),
  );
}
