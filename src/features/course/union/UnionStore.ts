import type { Id } from "../../../core/beans";
import { formatInBeijing } from "../../../core/dates/format";
import { closeModal, showToast } from "../../../core/dialogs/dialogs";
import { NoAnswer } from "../../../core/http/NoAnswer";
import { makeStore } from "../../../core/makeStore";
import { routeTo } from "../../../core/router/RouterManager";
import { CourseApi } from "../../../school/course/CourseApi";
import { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { CourseValidType } from "../../../school/course/courseVocabulary";
import { DiscountBean, type DiscountDetailBean } from "../../../school/course/offerBeans";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { unionPrice } from "./unionPrice";

/** A chosen course, as the checkout takes it. */
interface Choice {
  coupon_id: 0;
  shop_id: Id;
  shop_type: number;
  price: number;
  title: string;
}

const choiceOf = ({
  id,
  course_type,
  price,
  title,
}: Pick<DiscountDetailBean, "id" | "course_type" | "price" | "title">): Choice => ({
  coupon_id: 0,
  shop_id: id,
  shop_type: course_type,
  price,
  title,
});

/** From this number of places on a course has no limit. */
const NO_LIMIT = 999999;

/** Courses that cost less together with the current one, and which of them the learner takes. */
export class UnionStore {
  activity = new DiscountBean();
  courses: DiscountDetailBean[] = [];
  current = new CourseInfoBean();
  /** In the order of the choice; the current course is always among them. */
  chosen: Choice[] = [];
  /** Some courses are required or recommended, and were chosen from the start. */
  hasChosenFirst = false;

  constructor(
    private readonly courseId: Id,
    private readonly discountId: Id,
  ) {
    makeStore(this);
  }

  async load() {
    const { courseId, discountId } = this;
    const [activities, courses, { info: current }] = await Promise.all([
      CourseApi.unionDiscount(courseId),
      CourseApi.discountDetail(discountId, courseId),
      CourseApi.courseDetail(courseId),
    ]);
    const activity = activities.find(({ id }) => id === discountId);
    if (!activity) throw new NoAnswer("The course has no such joint enrolment");
    // Some schools list the current course, too.
    return { activity, courses: courses.filter(({ id }) => id !== current.id), current };
  }

  /** When the page loads again the choice stays, but for what the learner owns by now. */
  take({ activity, courses, current }: Pick<this, "activity" | "courses" | "current">): void {
    const open = courses.filter(({ has_buy }) => has_buy !== 1);
    const isFirst = ({ is_required, is_recommend }: DiscountDetailBean) =>
      is_required === 1 || is_recommend === 1;
    const isAnew = this.chosen.length === 0;
    const chosen = open.filter((course) =>
      isAnew ? isFirst(course) : course.is_required === 1 || this.isChosen(course.id),
    );
    Object.assign(this, { activity, courses, current });
    this.hasChosenFirst = open.some(isFirst);
    this.chosen = [...chosen.map(choiceOf), choiceOf(current)];
  }

  get required(): DiscountDetailBean[] {
    return this.courses.filter(({ is_required }) => is_required === 1);
  }

  /** The courses to choose from, in the groups of the activity or in one without a name. */
  get groups(): { id: Id; name: string; courses: DiscountDetailBean[] }[] {
    const optional = this.courses.filter(({ is_required }) => is_required === 0);
    const { tags } = this.activity;
    if (tags.length === 0) return [{ id: 0, name: "", courses: optional }];
    return tags.map(({ id, name }) => ({
      id,
      name,
      courses: optional.filter(({ tag_id }) => tag_id === id),
    }));
  }

  get amounts() {
    return unionPrice(
      this.activity.rules,
      this.chosen.map(({ price }) => price),
    );
  }

  isChosen(id: Id): boolean {
    return this.chosen.some(({ shop_id }) => shop_id === id);
  }

  /** Whether the learner has to take the course. */
  isMandatory(id: Id): boolean {
    return this.required.some((course) => course.id === id && course.has_buy !== 1);
  }

  toggle(course: DiscountDetailBean): void {
    if (this.isChosen(course.id)) this.remove(course.id);
    else this.chosen = [...this.chosen, choiceOf(course)];
  }

  remove(id: Id): void {
    this.chosen = this.chosen.filter(({ shop_id }) => shop_id !== id);
  }

  submit(): void {
    if (!requireSignIn()) return;
    const { current, chosen } = this;
    if (current.isBuy()) {
      closeModal();
      routeTo("studyDetail", { course_id: current.id });
      return;
    }
    const obstacle = this.obstacle();
    if (obstacle) {
      showToast(obstacle);
      return;
    }
    closeModal();
    routeTo("payConfirm", {
      id: current.id,
      type: current.course_type,
      order_type: OrderTypeReqEnum.Discount,
      discount_id: this.activity.id,
      shop_infos: JSON.stringify(chosen),
    });
  }

  /** What the choice still lacks. */
  private obstacle(): string | undefined {
    const { store_num, stock } = this.current;
    const { min_course_count, min_course_price } = this.activity;
    const count = this.chosen.length;
    if (store_num > 0 && store_num < NO_LIMIT && stock === 0) return "你来晚了哦,名额已经没有了";
    if (min_course_count > count) return `报名满${min_course_count}门课程才能参与活动~`;
    if (min_course_price <= this.amounts.price) return undefined;
    return count < 2
      ? "报名满2门才能参与活动~"
      : `报名课程满${min_course_price / 100}才能参与活动~`;
  }
}

/** How long the learner may study a course, or could after buying it. */
export function termText(course: DiscountDetailBean): string {
  const { valid_type, valid_time, valid_end_time, has_buy } = course;
  if (valid_type === CourseValidType.FOREVER) return "长期有效";
  if (has_buy === 1) return formatInBeijing(valid_end_time);
  return valid_type === CourseValidType.END_TIME
    ? `${formatInBeijing(valid_time)}截止`
    : `${valid_time}天`;
}
