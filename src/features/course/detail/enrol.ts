import { showAlert } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { COURSE_LIST_KEY } from "../../../school/course/courseVocabulary";
import { orderFree } from "../../../school/pay/orderFree";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";

/** Enrolments that cost nothing. `onDone` brings the page up to date; until then the button takes no other press. */

/** The membership covers the course. */
export const enrolAsMember = errand(
  async (here, course: CourseInfoBean, membership: string, onDone: () => Promise<void>) => {
    if (!(await orderFree({ shop_id: course.id, shop_type: course.course_type }))) return;
    // Without the order's id, which would bring up the coupons that an order earns.
    sendEvent(PAY_END_EVENT, {});
    sendEvent(COURSE_LIST_KEY);
    const notice = `您当前是${membership}已免费报名当前课程，会员有效期内可以持续学习～`;
    here(() => void showAlert(notice));
    await onDone();
  },
);

/** The course is free. A refused order leads to the usual checkout. */
export const enrolFree = errand(
  async (
    here,
    { id, course_type }: CourseInfoBean,
    shop_type: number,
    onDone: () => Promise<void>,
  ) => {
    const order = await orderFree({ shop_id: id, shop_type }, { address_id: 0 }).catch(
      (failure) => {
        if (!(failure instanceof Refusal)) throw failure;
        here(() => globalRouter.redirect("payConfirm", { id, type: course_type }));
      },
    );
    if (!order) return;
    sendEvent(PAY_END_EVENT, { id: order.id });
    sendEvent(COURSE_LIST_KEY);
    await onDone();
  },
);
