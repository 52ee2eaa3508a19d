import { showAlert, showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { isEnvelope } from "../../../core/http/HttpClient";
import { globalRouter } from "../../../core/router/RouterManager";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { COURSE_LIST_KEY, COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { readExistingOrder } from "../../../school/pay/payBeans";

/** Enrolments that cost nothing. */

/** The membership covers the course. */
export async function enrolAsMember(course: CourseInfoBean, membership: string): Promise<void> {
  const { id: shop_id, course_type: shop_type } = course;
  const order = await PayApi.submitOrder({
    order_type: OrderTypeReqEnum.Normal,
    shop_infos: JSON.stringify([{ shop_id, shop_type, product_number: 1 }]),
  });
  if (isEnvelope(order)) {
    showToast(readExistingOrder(order).msg);
    return;
  }
  sendEvent(COURSEDETAILKEY);
  sendEvent(COURSE_LIST_KEY);
  void showAlert(`您当前是${membership}已免费报名当前课程，会员有效期内可以持续学习～`);
}

/** The course is free. Tells whether the learner has it now; a refused order leads to the usual checkout. */
export async function enrolFree(
  { id, course_type }: CourseInfoBean,
  shop_type: number,
): Promise<boolean> {
  const order = await PayApi.submitOrder({
    order_type: OrderTypeReqEnum.Normal,
    shop_infos: JSON.stringify([{ shop_id: id, shop_type, product_number: 1 }]),
    address_id: 0,
  }).catch(() => undefined);
  if (!order) {
    globalRouter.redirect("payConfirm", { id, type: course_type });
    return false;
  }
  if (isEnvelope(order)) {
    showToast(readExistingOrder(order).msg);
    return false;
  }
  sendEvent(PAY_END_EVENT, { id: order.id });
  sendEvent(COURSE_LIST_KEY);
  return true;
}
