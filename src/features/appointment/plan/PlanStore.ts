import { type Id, readId } from "../../../core/beans";
import { formatInBeijing, schoolTime } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { showConfirm, showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orRefusal, Refusal } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import { routeTo } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { BOOKINGS_CHANGED } from "../../../school/appointment/bookingEvents";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { orderFree } from "../../../school/pay/orderFree";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { type TeacherHead, TeacherInfoBean } from "../../../school/teacher/teacherBeans";
import { dateOf, schoolToday, weekdayOf } from "../../../ui/calendar/calendarDates";
import { AppointmentApi, InviteStatusEnum, type SlotBean } from "../AppointmentApi";
import { type DayEntry, WEEK, weekTime } from "../weekTime";

/** "2026.12.28 (周一) 19:00" */
function momentOf({ start_play }: SlotBean): string {
  const weekday = weekdayOf(dateOf(formatInBeijing(start_play, "yyyy-MM-dd")));
  return schoolTime(start_play, `yyyy.MM.dd (${WEEK[(weekday + 6) % 7]}) hh:mm`);
}

/** A teacher's slots of this week and the next, and the booking of one. */
export class PlanStore {
  teacher = new TeacherInfoBean();
  slot: SlotBean | null = null;
  /** The slot whose booking got no answer. If it is the learner's after all, the school refuses the next try. */
  private unanswered: SlotBean | undefined;
  /** Counts the taps on the days: each loads the slots anew, also one on the chosen day. */
  visits = 0;
  /** The school takes no bookings of the chosen day. */
  isClosed = false;
  private today = schoolToday();
  /** "yyyy-MM-dd" */
  private date = this.today;
  readonly teacherId: Id;

  constructor({ id }: Received<"appointment_plan">) {
    this.teacherId = readId(id);
    makeStore(this);
  }

  get days(): DayEntry[] {
    return weekTime(this.today);
  }

  /** The chosen day, or today once the chosen one is past. */
  get day(): DayEntry {
    const { days, date } = this;
    const chosen = days.find(({ dateString, isPast }) => dateString === date && !isPast);
    return chosen ?? (days.find(({ isToday }) => isToday) as DayEntry);
  }

  setDay({ dateString }: DayEntry): void {
    this.date = dateString;
    this.visits += 1;
  }

  setSlot(slot: SlotBean | null): void {
    this.slot = slot;
  }

  /** The slots of the chosen day. */
  async load(): Promise<SlotBean[]> {
    // The page may have been left open over night, and the chosen slot be over.
    this.setToday(schoolToday());
    // The slots can be booked without the teacher's card.
    if (!this.teacher.id)
      TeacherApi.getTeacherHeadInfo(this.teacherId).then(this.setTeacher, () => {});
    const { day } = this;
    const reply = await orRefusal(this.askSlots(day));
    if (day.dateString === this.day.dateString) this.setClosed(reply instanceof Refusal);
    if (reply instanceof Refusal) throw reply;
    return reply;
  }

  private askSlots({ weekday, isNextWeek }: DayEntry) {
    return AppointmentApi.getTeacherInvite({
      teacher_id: this.teacherId,
      week_day: weekday,
      is_next: isNextWeek ? 1 : 0,
    });
  }

  private async isOwn(day: DayEntry, { oto_course_id: id }: SlotBean): Promise<boolean> {
    const slots = await this.askSlots(day).catch(() => []);
    return slots.some(
      (slot) => slot.oto_course_id === id && slot.invite_status === InviteStatusEnum.OWN,
    );
  }

  private setToday(today: string): void {
    this.today = today;
    if (this.slot && this.slot.start_play < schoolNow()) this.slot = null;
  }

  private setTeacher({ teacher }: TeacherHead): void {
    if (teacher) this.teacher = teacher;
  }

  private setClosed(isClosed: boolean): void {
    this.isClosed = isClosed;
  }

  /** Books the chosen slot: a free one at once, any other at the checkout. */
  book = errand(async (here) => {
    const { slot, day } = this;
    if (!slot) return showToast("请选择预约时间");
    const { oto_course_id: id } = slot;
    const booking = await orRefusal(AppointmentApi.getInviteConfirm(id));
    if (booking instanceof Refusal) {
      const isBooked = slot === this.unanswered && (await this.isOwn(day, slot));
      showToast(isBooked ? "成功" : booking.msg);
      return this.letGo(slot);
    }
    const { teacher_name, section_price } = booking;
    const message = `预约老师：${teacher_name}\n价格：${section_price}\n预约时间：${momentOf(slot)}`;
    const isSure = await here(() =>
      showConfirm({ title: "预约确认", message, confirmText: "确认" }),
    );
    if (!isSure || !requireSignIn()) return;
    if (Number(section_price) !== 0) {
      this.setSlot(null);
      here(() => routeTo("payConfirm", { id, type: ShopTypeEnum.OTO_CLASS }));
      return;
    }
    // Free slots are ordered as courses.
    const item = { shop_id: id, shop_type: ShopTypeEnum.NORMAL_COURSE, coupon_id: "" };
    try {
      if (await orderFree(item)) showToast("成功");
      this.letGo(slot);
    } catch (failure) {
      // The slot may be booked all the same.
      this.unanswered = slot;
      sendEvent(BOOKINGS_CHANGED);
      throw failure;
    }
  });

  /** The slot is taken, by this learner or another one. */
  private letGo(slot: SlotBean): void {
    if (this.slot === slot) this.slot = null;
    sendEvent(BOOKINGS_CHANGED);
  }
}
