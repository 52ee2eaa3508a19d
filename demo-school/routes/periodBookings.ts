import { asOffer } from "../aliases.ts";
import { formatDay } from "../clock.ts";
import { arranged } from "../data/arranged.ts";
import {
  contractsOf,
  contractWith,
  hoursLeft,
  itemOf,
  lessonsOfItem,
  plannedLessons,
} from "../lessonHours.ts";
import { type Call, find, get, insert, int, paged, post, signedIn, text } from "../router.ts";

/** Lessons that learners book with their hours. A rule gives the teachers' slots; only bookings are stored. */

const TIMES = [
  { id: 1, time_name: "第一节", start: "09:00" },
  { id: 2, time_name: "第二节", start: "10:30" },
  { id: 3, time_name: "第三节", start: "14:00" },
  { id: 4, time_name: "第四节", start: "16:00" },
  { id: 5, time_name: "晚一节", start: "19:00" },
  { id: 6, time_name: "晚二节", start: "20:15" },
];
const LENGTH = 45 * 60;

const GRADES = [
  { id: 1, name: "不限基础" },
  { id: 2, name: "零基础" },
  { id: 3, name: "小学语文" },
];
const CLASSIFY = [
  { id: 1, name: "考研" },
  { id: 2, name: "职业技能" },
  { id: 3, name: "财会" },
  { id: 4, name: "教师资格" },
];
const SUBJECTS = [
  { id: 1, name: "阅读" },
  { id: 2, name: "写作" },
  { id: 3, name: "编程" },
  { id: 4, name: "会计实务" },
  { id: 5, name: "试讲" },
  { id: 6, name: "短视频" },
];
type Field = [subjects: number[], classify: number, grades?: number[]];

/** The subjects and the classification of each teacher who takes bookings, and the grades where it isn't for all. */
const TEACHES: Record<number, Field> = {
  1: [[4], 3],
  3: [[5], 4, [3]],
  4: [[3], 2],
  5: [[1, 2], 1],
  8: [[6], 2],
};

const NONE: Field = [[], 0];

interface Period {
  id: number;
  teacher_id: number;
  timetable_id: number;
  start_at: number;
}

/** The id holds all of it: the day since 1970, the teacher and the lesson time. */
function periodOf(id: number): Period {
  const timetable_id = id % 10;
  const teacher_id = Math.floor(id / 10) % 100;
  const [hour, minute] = (TIMES[timetable_id - 1]?.start ?? "00:00").split(":").map(Number);
  const start = new Date(1970, 0, 1 + Math.floor(id / 1000), hour, minute);
  return { id, teacher_id, timetable_id, start_at: start.getTime() / 1000 };
}

/** Not every hour of every day. */
const isOffered = (day: number, teacher: number, time: number) => (day + teacher + time) % 3 !== 0;

function periodsOn(day: number, teacher: number): Period[] {
  return TIMES.filter(({ id }) => isOffered(day, teacher, id)).map(({ id }) =>
    periodOf(day * 1000 + teacher * 10 + id),
  );
}

const dayNumber = (date: Date) =>
  Math.round(
    (Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) - Date.UTC(1970, 0, 1)) /
      86400000,
  );

const SOMEBODY = 5;

/** Who has booked a slot, 0 for nobody. */
function learnerOn({ data }: Call, { id }: Period): number {
  const lesson = Object.values(data.arrangedLessons).find(
    ({ period_id, has_leave }) => period_id === id && !has_leave,
  );
  return lesson?.learner_id ?? (id % 7 === 0 ? SOMEBODY : 0);
}

/** 1 online, 2 face to face. */
const modeOf = ({ timetable_id }: Period) => (timetable_id > 4 ? 1 : 2);

const idOf = (list: { id: number; name: string }[], wanted: string) =>
  list.find(({ name }) => name === wanted)?.id ?? 0;

const named = (list: { id: number; name: string }[], name: string) =>
  list.map((entry) => ({ id: entry.id, [name]: entry.name }));

export const periodBookingRoutes = [
  get("api/app/inviteTeacher/extra", () => ({
    grades: GRADES,
    courseClassify: named(CLASSIFY, "classify_name"),
    subjects: named(SUBJECTS, "sub_name"),
  })),

  get("api/app/inviteTeacher", (call) => {
    const { data, query, now } = call;
    const [from, to] = [int(query.start_time), int(query.end_time)];
    const day = dayNumber(new Date((from || now) * 1000));
    const isFree = (period: Period) =>
      period.start_at >= Math.max(from, now) && period.start_at <= to && !learnerOn(call, period);
    const teachers = Object.values(data.teachers).filter(({ id, is_invite_teacher, real_name }) => {
      const [subjects, classify] = TEACHES[id] ?? NONE;
      return (
        is_invite_teacher === 1 &&
        real_name.includes(text(query.teacher_name)) &&
        (!int(query.subjects_id) || subjects.includes(int(query.subjects_id))) &&
        (!int(query.course_classify_id) || classify === int(query.course_classify_id)) &&
        (!from || periodsOn(day, id).some(isFree))
      );
    });
    return paged(
      teachers.map(({ id, avatar, real_name, introduction, teach_age }) => ({
        teacher_id: id,
        avatar,
        teacher_name: real_name,
        introduction,
        real_teach_age: teach_age,
        invite: 40 + id * 17,
      })),
      query,
    );
  }),

  get("api/app/inviteTeacher/getInviteCourseList", (call) => {
    const { query, now } = call;
    const teacher = int(query.teacher_id);
    const today = new Date(now * 1000);
    const monday = dayNumber(today) - ((today.getDay() || 7) - 1) + int(query.week) * 7;
    const days = Array.from({ length: 7 }, (_, index) => monday + index);
    const dateOf = (day: number) => formatDay(new Date(1970, 0, 1 + day, 12).getTime() / 1000);
    return {
      date: days.map(dateOf),
      course_time: TIMES.map(({ id, time_name, start }) => ({
        id,
        time_name: `${time_name} ${start}`,
      })),
      invite_course: days.flatMap((day) =>
        periodsOn(day, teacher).map((period) => {
          const user_id = learnerOn(call, period);
          return {
            id: period.id,
            teacher_id: teacher,
            start_play_date: dateOf(day),
            timetable_id: period.timetable_id,
            is_expired: period.start_at < now ? 1 : 2,
            user_id,
            confirm_at: user_id ? now : 0,
            type: modeOf(period),
            start_play: period.start_at,
            end_play: period.start_at + LENGTH,
          };
        }),
      ),
    };
  }),

  get("api/app/inviteTeacher/optionalContracts/:teacher", (call) => {
    const [subjects] = TEACHES[int(call.params.teacher)] ?? NONE;
    return contractsOf(call)
      .filter(({ type }) => type === 1)
      .map(({ id, title, grade_name, classify_name, items }) => ({
        ...{ contracts_id: id, contracts_title: title, grade_name, classify_name },
        grade_id: idOf(GRADES, grade_name),
        classify_id: idOf(CLASSIFY, classify_name),
        contracts_item: items
          .map((item) => ({ ...item, subject_id: idOf(SUBJECTS, item.sub_name) }))
          .filter(({ subject_id }) => subjects.includes(subject_id))
          .map(({ id: contracts_item_id, subject_id, sub_name, chapters }) => ({
            ...{ contracts_item_id, subject_id, sub_name },
            is_set_chapters: chapters.length > 0 ? 1 : 2,
          })),
      }))
      .filter(({ contracts_item }) => contracts_item.length > 0);
  }),

  get("api/app/inviteTeacher/optionalChapter/:item", (call) => {
    const item = itemOf(call, int(call.params.item));
    if (!item) return [];
    const taken = lessonsOfItem(call, item).map(({ chapter_id }) => chapter_id);
    const children = plannedLessons(item)
      .map((title, index) => ({ id: index + 1, title }))
      .filter(({ id }) => !taken.includes(id));
    return [{ id: 1, title: item.sub_name, children }];
  }),

  /** A refusal has the code 200, and its reason in `error`. */
  post("api/app/inviteTeacher/inviteTeacherCourse", (call) => {
    const learner_id = signedIn(call).id;
    const period = periodOf(int(call.body.invite_course_id));
    const item = itemOf(call, int(call.body.contracts_item_id));
    find(call.data.teachers, period.teacher_id, "讲师");
    if (!item) return { error: "请选择课时包中的科目" };
    if (period.start_at < call.now) return { error: "该时段已经开始，请另选时间" };
    if (learnerOn(call, period)) return { error: "该时段刚被约走了，请另选时间" };
    if (hoursLeft(call, item) < 1) return { error: "剩余课时不足，无法预约" };
    const chapter_id = int(call.body.chapter_id);
    const contract = contractWith(call, item);
    insert(
      call.data.arrangedLessons,
      arranged({
        ...{ learner_id, chapter_id, item_id: item.id, sub_name: item.sub_name },
        ...{ teacher_id: period.teacher_id, period_id: period.id, class_type: modeOf(period) },
        campus_id: modeOf(period) === 2 ? 1 : 0,
        chapter_title: plannedLessons(item)[chapter_id - 1] ?? "",
        classify_name: contract?.classify_name ?? "",
        grade_name: contract?.grade_name ?? "",
        start_at: period.start_at,
        end_at: period.start_at + LENGTH,
      }),
    );
    return {};
  }),
];

/** What a teacher's page says about bookings. */
export function bookingProfile(teacher: number) {
  const [subjects, classify, grades = [1, 2]] = TEACHES[teacher] ?? NONE;
  return {
    id: asOffer.of(teacher),
    section_price: 1,
    grade: GRADES.filter(({ id }) => grades.includes(id)),
    course_classify: CLASSIFY.filter(({ id }) => id === classify),
    subjects: SUBJECTS.filter(({ id }) => subjects.includes(id)),
  };
}
