import { makeAutoObservable, observableRef } from "mobx";
import { closeModal, showToast } from "../../../core/dialogs/dialogs";
import { isEnvelope } from "../../../core/http/HttpClient";
import { showFailure } from "../../../core/http/showFailure";
import { oneAtATime } from "../../../core/oneAtATime";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { orderFree } from "../../../school/pay/orderFree";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { type TeacherHead, TeacherInfoBean } from "../../../school/teacher/teacherBeans";
import { AppointmentApi, type BookingBean, type SlotBean } from "../AppointmentApi";
import { type DayEntry, weekTime } from "../weekTime";

/** A teacher's slots of this week and the next, and the booking of one. */
export class PlanStore {
  readonly days = weekTime();
  day: DayEntry;
  teacher = new TeacherInfoBean();
  slots: readonly SlotBean[] = [];
  slot: SlotBean | null = null;
  /** The school takes no bookings of this day. */
  isClosed = false;
  private readonly teacherId: number;

  constructor({ id }: Received<"appointment_plan">) {
    this.teacherId = Number(id) || 0;
    this.day = this.days.find(({ isToday }) => isToday) as DayEntry;
    makeAutoObservable(
      this,
      {
        days: false,
        day: observableRef,
        teacher: observableRef,
        slots: observableRef,
        slot: observableRef,
        confirm: false,
        order: false,
      },
      { autoBind: true },
    );
    // The slots can be booked without the teacher's card.
    TeacherApi.getTeacherHeadInfo(this.teacherId).then(this.setTeacher, () => {});
  }

  private setTeacher({ teacher }: TeacherHead): void {
    if (teacher) this.teacher = teacher;
  }

  setDay(day: DayEntry): void {
    this.day = day;
  }

  setSlot(slot: SlotBean | null): void {
    this.slot = slot;
  }

  async load(): Promise<void> {
    const { day } = this;
    const { weekday: week_day, isNextWeek } = day;
    const is_next = isNextWeek ? 1 : 0;
    const reply = await AppointmentApi.getTeacherInvite({
      teacher_id: this.teacherId,
      week_day,
      is_next,
    });
    if (day === this.day) this.setSlots(reply);
  }

  private setSlots(reply: Awaited<ReturnType<typeof AppointmentApi.getTeacherInvite>>): void {
    this.isClosed = isEnvelope(reply);
    if (!isEnvelope(reply)) this.slots = reply;
  }

  /** What the learner is to confirm; nothing where the slot can't be booked: `reload` then shows what is left. */
  confirm = oneAtATime(async (reload: () => void): Promise<BookingBean | undefined> => {
    if (!this.slot) {
      showToast("请选择预约时间");
      return undefined;
    }
    const reply = await AppointmentApi.getInviteConfirm(this.slot.oto_course_id).catch(showFailure);
    if (!reply) return undefined;
    if (!isEnvelope(reply)) return reply;
    showToast(reply.msg ?? "");
    this.setSlot(null);
    reload();
    return undefined;
  });

  /** Orders a free slot at once, and leads to the checkout of any other. `reload` shows what has become of the slots. */
  order = oneAtATime(async ({ section_price }: BookingBean, reload: () => void) => {
    closeModal();
    const id = this.slot?.oto_course_id;
    if (!id || !requireSignIn()) return;
    if (section_price !== 0) {
      this.setSlot(null);
      globalRouter.push("payConfirm", { id, type: ShopTypeEnum.OTO_CLASS });
      return;
    }
    // Free slots are ordered as courses.
    const item = { shop_id: id, shop_type: ShopTypeEnum.NORMAL_COURSE, coupon_id: "" };
    if (await orderFree(item).catch(showFailure)) showToast("成功");
    this.setSlot(null);
    reload();
  });
}
