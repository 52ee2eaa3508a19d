import { showAlert } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { globalRouter } from "../../../core/router/RouterManager";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { COURSE_LIST_KEY, COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { orderFree } from "../../../school/pay/orderFree";

/** Enrolments that cost nothing. */

/** The membership covers the course. */
export async function enrolAsMember(course: CourseInfoBean, membership: string): Promise<void> {
  if (!(await orderFree({ shop_id: course.id, shop_type: course.course_type }))) return;
  sendEvent(COURSEDETAILKEY);
  sendEvent(COURSE_LIST_KEY);
  void showAlert(`您当前是${membership}已免费报名当前课程，会员有效期内可以持续学习～`);
}

/** The course is free. Tells whether the learner has it now; a refused order leads to the usual checkout. */
export async function enrolFree(
  { id, course_type }: CourseInfoBean,
  shop_type: number,
): Promise<boolean> {
  const isOnPage = globalRouter.followPage();
  const order = await orderFree({ shop_id: id, shop_type }, { address_id: 0 }).catch(() => {
    if (isOnPage()) globalRouter.redirect("payConfirm", { id, type: course_type });
  });
  if (!order) return false;
  sendEvent(PAY_END_EVENT, { id: order.id });
  sendEvent(COURSE_LIST_KEY);
  return true;
}
