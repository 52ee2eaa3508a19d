/*
 * Shows teachers and their slots, prepares a booking and handles the learner's appointments with
 * their ratings and messages. An OtoCourse is a slot that a teacher offers and an Appointment is a
 * learner's booking; the two are matched by teacher and start time, not by id. statusOf judges
 * slots for the search, the week view and the confirmation, and own guards access to a single
 * appointment. inviteConfirm only checks and prices a slot and stores nothing.
 */
import { asRating } from "../aliases.ts";
import { teacherName } from "../cards.ts";
import { formatDay, formatTime } from "../clock.ts";
import type { Appointment, OtoCourse } from "../data/appointments.ts";
import { media } from "../data/media.ts";
import {
  type Call,
  del,
  envelope,
  find,
  get,
  insert,
  int,
  intList,
  jsonList,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { has, isTaken, OTO, readLine } from "../sales/wares.ts";

/** Lessons with one teacher. */

const TAGS = [
  { id: 1, title: "思路清晰" },
  { id: 2, title: "准时" },
  { id: 3, title: "方法实用" },
  { id: 4, title: "有耐心" },
];

/**
 * The results of statusOf, which the app receives as invite_status.
 */
const FREE = 0;
const FULL = 1;
const OWN = 2;
const OVER = 3;

/**
 * States that the app asks for as `type` in its list of appointments. The 2 in stateOf is the
 * remaining one: ended and not cancelled.
 */
const TO_COME = 1;
const CANCELLED = 3;

/**
 * The order of the tests decides when several hold: the learner's own slot stays OWN after it has
 * started, and a past slot is OVER even if it was taken. For visitors no appointment matches, as
 * their learner id is undefined.
 */
function statusOf(call: Call, slot: OtoCourse): number {
  const isOwn = Object.values(call.data.appointments).some(
    ({ teacher_id, start_at, learner_id, cancelled_at }) =>
      learner_id === call.learner?.id &&
      teacher_id === slot.teacher_id &&
      start_at === slot.start_at &&
      !cancelled_at,
  );
  if (isOwn) return OWN;
  if (slot.start_at < call.now) return OVER;
  return isTaken(call.data, slot) ? FULL : FREE;
}

function own(call: Call, id: unknown): Appointment {
  // Signing in comes before the lookup, so visitors are asked to sign in whether or not the id
  // exists.
  const learner = signedIn(call);
  const appointment = find(call.data.appointments, id, "预约");
  return appointment.learner_id === learner.id ? appointment : refuse("您没有预约这节课");
}

/**
 * The start is shown in full, but of the end only the last five characters, so a change to what
 * formatTime returns must be matched here.
 */
const timeOf = ({ start_at, end_at }: Appointment) =>
  `${formatTime(start_at)}-${formatTime(end_at).slice(-5)}`;

/**
 * One appointment as the list shows it. chapter_time is in minutes, so 2700 seconds give 45.
 * is_comment is 0 without a rating and otherwise an id made from the appointment's, which
 * comment/send turns back with asRating.read.
 */
function record({ data }: Call, appointment: Appointment) {
  const { id, teacher_id, start_at, end_at, title, mark, comment, cancelled_at } = appointment;
  const teacher = data.teachers[teacher_id];
  return {
    id,
    teacher_id,
    avatar: teacher?.avatar ?? "",
    nickname: teacher?.real_name ?? "",
    course_time: timeOf(appointment),
    chapter_time: (end_at - start_at) / 60,
    course_tips: `${title}：请提前十分钟进入教室`,
    file_status: 1,
    file_url: media("handout.pdf"),
    file_name: `${title}讲义.pdf`,
    preview_url: media("handout.pdf"),
    comment_info: comment ? { content: comment } : null,
    teaching_assistant_id: 3,
    teaching_assistant_show: 1,
    teaching_assistant_link: "https://work.weixin.qq.com/ca/heyu-zhujiao",
    is_comment: mark ? asRating.of(id) : 0,
    cancel_at: cancelled_at ?? 0,
  };
}

/** Seconds since 1970 of "2026-3-8 19:30"; undefined for a time without a day. */
function momentOf(value: unknown): number | undefined {
  // With slashes a date is read as local time, whereas "2026-03-08" with dashes would be taken as
  // UTC. Text that gives no date becomes undefined, which lifts that bound of the search.
  const moment = new Date(text(value).replaceAll("-", "/")).getTime() / 1000;
  return Number.isNaN(moment) ? undefined : moment;
}

export const appointmentRoutes = [
  get("api/app/otoCourseOptions", ({ data }) => {
    const levels = new Set(Object.values(data.teachers).map(({ level_name }) => level_name));
    return {
      otoTeacherLevel: [...levels]
        .filter(Boolean)
        .map((level_name, index) => ({ level_id: index + 1, level_name })),
      attrList: Object.values(data.attributes)
        .filter(({ modules }) => modules.includes(3))
        .map(({ attr, value }) => ({
          attr_name: attr,
          child: value.map(({ id, name }) => ({ attr_val_id: id, attr_val_name: name })),
        })),
    };
  }),

  get("api/app/otoCourse", (call) => {
    const { data, query } = call;
    const [from, to] = [momentOf(query.start_time), momentOf(query.end_time)];
    const levels = [...new Set(Object.values(data.teachers).map(({ level_name }) => level_name))];
    // level_id is a position and no stored id: otoCourseOptions numbers the same filtered list
    // from 1, so both must be built alike. Id 2 picks the second level; 0 or a number past the end
    // gives undefined and sets no condition.
    const level = levels.filter(Boolean)[int(query.level_id) - 1];
    const wanted = intList(query.attr_val_id);
    // Whether a slot is free matters only when a start time is given. Without one, a teacher is
    // listed even if all their slots are taken or past.
    const slots = Object.values(data.otoCourses).filter(
      (slot) =>
        (from === undefined || slot.start_at >= from) &&
        (to === undefined || slot.start_at <= to) &&
        (from === undefined || statusOf(call, slot) === FREE),
    );
    // A teacher needs at least one slot left from above and must carry all the wanted attribute
    // values. A missing name becomes "", which every name includes.
    const teachers = Object.values(data.teachers).filter(
      ({ id, real_name, level_name, attr_val_ids }) =>
        slots.some(({ teacher_id }) => teacher_id === id) &&
        real_name.includes(text(query.teacher_name)) &&
        (!level || level === level_name) &&
        wanted.every((value) => attr_val_ids.includes(value)),
    );
    return paged(
      teachers.map(({ id, avatar, real_name, sex, teach_age }) => ({
        teacher_id: id,
        avatar,
        real_name,
        sex,
        teach_age,
        is_collect: id === 1 && call.learner?.id === 1 ? 1 : 0,
      })),
      query,
    );
  }),

  post("api/app/teacher/invite", (call) => {
    const { data, body, now } = call;
    const today = new Date(now * 1000);
    // getDay gives 0 for Sunday, which becomes 7, so that the week runs from Monday as 1 to Sunday
    // as 7.
    const weekday = today.getDay() || 7;
    // Days from today: on a Wednesday, week_day 5 gives 2, or 9 with is_next, and week_day 1 gives
    // -2, a day already past.
    const days = int(body.week_day) - weekday + (int(body.is_next) ? 7 : 0);
    // Date carries a day beyond the end of the month into the next one. Noon keeps the result
    // clear of clock changes around midnight.
    const day = formatDay(
      new Date(today.getFullYear(), today.getMonth(), today.getDate() + days, 12).getTime() / 1000,
    );
    return {
      otoCourseList: Object.values(data.otoCourses)
        .filter(
          (slot) => slot.teacher_id === int(body.teacher_id) && formatDay(slot.start_at) === day,
        )
        .sort((a, b) => a.start_at - b.start_at)
        .map((slot) => ({
          oto_course_id: slot.id,
          start_play: slot.start_at,
          invite_status: statusOf(call, slot),
        })),
      weekDateList: [],
    };
  }),

  post("api/app/oto/inviteConfirm", (call) => {
    signedIn(call);
    const slot = find(call.data.otoCourses, call.body.oto_course_id, "约课");
    // Asked again here because the slot may have been taken since the app listed it.
    if (statusOf(call, slot) !== FREE) return envelope(203, "这个时段不能预约了，请另选一个");
    if (has(call, readLine({ shop_id: slot.id, shop_type: OTO })))
      return envelope(203, "您在这个时段已约了别的老师，请另选一个");
    // The stored price is divided by 100, so 12050 goes out as 120.5.
    return {
      teacher_name: teacherName(call, slot.teacher_id),
      section_price: slot.price / 100,
    };
  }),

  post("api/app/oto/myInviteCourse/index", (call) => {
    const type = int(call.body.type);
    // Cancelled is tested first, so such a lesson appears under no other type. The end counts and
    // not the start: a lesson that is under way is still to come.
    const stateOf = ({ cancelled_at, end_at }: Appointment) =>
      cancelled_at ? CANCELLED : end_at > call.now ? TO_COME : 2;
    // Lessons to come are sorted nearest first, the other two states latest first.
    const list = ownedBy(signedIn(call), call.data.appointments)
      .filter((appointment) => stateOf(appointment) === type)
      .sort((a, b) => (type === TO_COME ? a.start_at - b.start_at : b.start_at - a.start_at));
    return paged(
      list.map((appointment) => record(call, appointment)),
      call.body,
    );
  }),

  get("api/app/oto/cancelInvite/:id/:flag", (call) => {
    const appointment = own(call, call.params.id);
    if (appointment.cancelled_at || appointment.start_at < call.now) refuse("这节课已经不能取消了");
    // Cancelling takes two requests: a flag other than 0 only returns the question to confirm, and
    // 0 goes on to cancel. The refusal above applies to both.
    if (int(call.params.flag)) return `确定取消 ${timeOf(appointment)} 的课程吗？费用将原路退回。`;
    // The record stays and only gets a time. statusOf passes over cancelled appointments, so the
    // slot no longer counts as the learner's own.
    appointment.cancelled_at = call.now;
    return null;
  }),

  get("api/app/oto/comment/info/:id", (call) => {
    const appointment = own(call, call.params.id);
    return {
      teacher_name: teacherName(call, appointment.teacher_id),
      is_comment: appointment.mark ? asRating.of(appointment.id) : 0,
      grade: appointment.mark?.grade ?? 0,
      content: appointment.mark?.content ?? "",
      tag: TAGS,
    };
  }),

  post("api/app/oto/comment/send", (call) => {
    const { comment_id, oto_course_id, grade, content, tag_id } = call.body;
    // With a comment_id this route only reads back a rating. Otherwise it stores one under
    // oto_course_id, which here and in the message routes is the id of an appointment, not of a
    // slot.
    if (int(comment_id)) return own(call, asRating.read(comment_id)).mark ?? refuse("评价不存在");
    const appointment = own(call, oto_course_id);
    if (appointment.mark) refuse("您已评价过这节课");
    appointment.mark = { grade: int(grade), content: text(content), tag_id: text(tag_id) };
    return appointment.mark;
  }),

  post("api/app/oto/communicate/index", (call) => {
    const appointment = own(call, call.body.oto_course_id);
    const teacher = call.data.teachers[appointment.teacher_id];
    const teacher_name = teacher?.real_name ?? "";
    // The teacher's name is added to copies, so the stored messages stay without it.
    const messages = Object.values(call.data.lessonMessages)
      .filter(({ appointment_id }) => appointment_id === appointment.id)
      .map((message) => ({ ...message, teacher_name }));
    return {
      base_info: {
        teacher_avatar: teacher?.avatar ?? "",
        teacher_name,
        course_time: timeOf(appointment),
      },
      communicate: { 1: messages },
    };
  }),

  post("api/app/oto/communicate/send", (call) => {
    const { body, now, data } = call;
    // own is called while the record is being built, so a message for someone else's appointment
    // is refused before anything is stored. belong 0 marks what learners send, and the delete
    // route accepts only that.
    insert(data.lessonMessages, {
      appointment_id: own(call, body.oto_course_id).id,
      belong: 0,
      content: text(body.content) || refuse("请填写沟通内容"),
      img_url: jsonList(body.img_url) as Record<string, string>[],
      file: [],
      created_at: now,
    });
  }),

  del("api/app/oto/communicate/:id", (call) => {
    const message = find(call.data.lessonMessages, call.params.id, "沟通记录");
    // Called only for its refusal: the message carries no learner, so its owner is found through
    // the appointment.
    own(call, message.appointment_id);
    if (message.belong !== 0) refuse("只能删除自己的沟通记录");
    delete call.data.lessonMessages[message.id];
  }),
];
