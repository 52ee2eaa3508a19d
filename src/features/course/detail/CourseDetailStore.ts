import { runInAction } from "mobx";
import { aMoment } from "../../../core/aMoment";
import { answersInOrder } from "../../../core/answersInOrder";
import type { Id } from "../../../core/beans";
import { earlyPages } from "../../../core/earlyPages";
import { makeStore } from "../../../core/makeStore";
import type { CouponBean } from "../../../school/coupon/CouponBean";
import type { CertificateBean } from "../../../school/course/CertificateBean";
import { CourseApi } from "../../../school/course/CourseApi";
import { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import type { CoursePackageBean } from "../../../school/course/courseBeans";
import { isFace, isOffSale } from "../../../school/course/courseLabels";
import {
  type CourseDetailResponse,
  type DiscountBean,
  ShopDisCountBean,
  type TeamMemberBean,
} from "../../../school/course/offerBeans";
import type { ChapterBean, Outline, PeriodBean } from "../../../school/course/outlineBeans";
import type { CommissionInfoBean } from "../../../school/distribute/distributeBeans";
import { globalStore } from "../../../school/globalStore";
import { GroupApi } from "../../../school/group/GroupApi";
import { GroupBuyInfoBean, type OpenGroupBean } from "../../../school/group/groupBeans";
import { StudyApi } from "../../../school/study/StudyApi";
import type { CourseExamBean } from "../../../school/study/studyBeans";
import { CourseHelper } from "../CourseHelper";

/** Everything that the page of one course shows. What has come once stays until newer data replaces it. */
export class CourseDetailStore {
  courseInfo = new CourseInfoBean();
  couponList: CouponBean[] = [];
  teachers: TeamMemberBean[] = [];
  groupInfo = new GroupBuyInfoBean();
  /** The groups that the learner may join, once they are known. */
  openGroups: OpenGroupBean[] | undefined;
  /** The flash sale. It only counts while the course itself says that one is on. */
  shopDiscountInfo = new ShopDisCountBean();
  /** The joint enrolments, once they are known. */
  unionInfoArr: DiscountBean[] | undefined;
  packageArr: CoursePackageBean[] = [];
  /** An outline has chapters, or lessons alone. */
  chapterOutlineData: ChapterBean[] = [];
  periodOutlineData: PeriodBean[] = [];
  /** The learner can ask for it again. */
  isOutlineMissing = false;
  certificateData: CertificateBean[] = [];
  examList: CourseExamBean[] = [];
  /** What sharing the course earns. */
  distribute: CommissionInfoBean | null = null;

  readonly comments = earlyPages((page) => CourseApi.courseComment(this.courseId, page));

  /** Leaves out answers that were asked for before an enrolment: they would take the course away again. */
  private readonly ask = answersInOrder();

  constructor(readonly courseId: Id) {
    makeStore(this);
  }

  /** Asks for everything at once, and waits for what the page can't do without. */
  async load(): Promise<void> {
    const { courseId } = this;
    const isNews = this.ask();
    const { unionInfoArr: knownUnions = [] } = this;
    // A browser sends six requests at a time: first the two that make the page, then the four whose answers would make
    // it jump if they came late.
    const main = Promise.all([
      CourseApi.courseDetail(courseId),
      CourseApi.spellGroupInfo(courseId),
    ]);
    const offers = Promise.all([
      this.keep(CourseApi.getShopDisCount("1", courseId), "shopDiscountInfo"),
      this.keep(CourseApi.coursePackageList(courseId), "packageArr"),
      this.keep(
        CourseApi.unionDiscount(courseId).catch(() => knownUnions),
        "unionInfoArr",
      ),
      this.keep(CourseApi.getCourseCertificate(courseId), "certificateData"),
      this.loadMembership(),
    ]);
    void this.loadOutline();
    void this.keep(StudyApi.getExaminationListInfo(courseId), "examList");
    this.comments.askEarly();
    const [detail, group] = await main;
    if (isNews()) this.setData(detail, group);
    await aMoment(offers);
  }

  /** Ends when the school has told of a membership, now or before. */
  private async loadMembership(): Promise<void> {
    const { accountStore, learner, personStore } = globalStore;
    // The server would refuse to tell a visitor, and the app would lead to the sign-in.
    if (!accountStore.isLogin) return;
    const answer = personStore.loadVipInfo().catch(ignore);
    if (!learner.vipInfo) await answer;
  }

  /** Keeps an answer in its field. If none comes the field stays as it was. */
  private keep<Field extends keyof this>(reply: Promise<this[Field]>, field: Field): Promise<void> {
    return reply.then(
      (value) => runInAction(() => void Object.assign(this, { [field]: value })),
      ignore,
    );
  }

  async loadOutline(): Promise<void> {
    const outline = await CourseApi.courseChapter(this.courseId).catch(() => undefined);
    this.setOutline(outline);
  }

  private setOutline(outline: Outline | undefined): void {
    const { chapters, periods } = outline ?? { chapters: [], periods: [] };
    const isKnown = this.chapterOutlineData.length > 0 || this.periodOutlineData.length > 0;
    this.isOutlineMissing = !outline && !isKnown;
    if (chapters.length === 0 && periods.length === 0) return;
    this.chapterOutlineData = chapters;
    this.periodOutlineData = periods;
  }

  /** The learner has enrolled free: the page follows, whether or not the school's answer comes. */
  async onEnrolled(): Promise<void> {
    const { courseInfo, courseId } = this;
    const isNews = this.ask();
    const owned = { ...courseInfo, is_buy: 1, is_join_study: 1 };
    const info = await CourseApi.courseDetail(courseId).then(
      (detail) => detail.info,
      () => Object.assign(new CourseInfoBean(), owned),
    );
    if (isNews()) this.setCourseInfo(info);
  }

  endSale(): void {
    this.setCourseInfo(Object.assign(new CourseInfoBean(), this.courseInfo, { is_limit_time: 0 }));
    this.shopDiscountInfo = new ShopDisCountBean();
  }

  private setCourseInfo(info: CourseInfoBean): void {
    this.courseInfo = Object.assign(info, { course_id: this.courseId });
  }

  private setData(detail: CourseDetailResponse, group: GroupBuyInfoBean): void {
    this.setCourseInfo(detail.info);
    this.couponList = detail.couponList;
    this.teachers = detail.teachers;
    this.distribute = detail.distribute_item;
    this.groupInfo = group;
    const { openGroups: known = [] } = this;
    if (this.isShowGroup()) {
      const open = GroupApi.spellGroupJoin(group.id).catch(() => known);
      void this.keep(open, "openGroups");
    } else {
      this.openGroups = [];
    }
  }

  isShowGroup(): boolean {
    return CourseHelper.isShowGroup(this.courseInfo, this.groupInfo);
  }

  /** Whether the course is off sale, and closed to this learner. */
  isClosed(): boolean {
    const { status, is_go_to_study } = this.courseInfo;
    return isOffSale(status) && (!this.courseInfo.isBuy() || is_go_to_study === 0);
  }

  /** Whether a lesson can be tried. Of chapters their own mark counts, not that of a lesson inside. */
  isAudition(): boolean {
    const entries: Partial<PeriodBean>[] = [...this.periodOutlineData, ...this.chapterOutlineData];
    return entries.some(({ is_try_see, course_type = 0 }) => is_try_see && !isFace(course_type));
  }
}

const ignore = () => {};
