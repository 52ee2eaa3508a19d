/*
 * Serves a learner's arranged lessons, the contracts whose hours they use up, and the leave,
 * remarks and messages that belong to a lesson. Lists start from the learner's own lessons or
 * contracts, and routes for a single lesson go through one ownership check. The state of a lesson
 * isn't stored: it is worked out from the clock, unless leave was taken. Used hours are likewise
 * counted from the lessons on each request, so taking leave or arranging a lesson needs no totals
 * to be updated here.
 */
import { asArrangement, asFilm, asSeat } from "../aliases.ts";
import { flag, teacherName } from "../cards.ts";
import { formatTime, phaseOf } from "../clock.ts";
import type { ArrangedLesson, ChatFile, ContractItem, LessonContract } from "../data/arranged.ts";
import {
  contractsOf,
  contractWith,
  itemOf,
  lessonsOfItem,
  plannedLessons,
  refundsOf,
} from "../lessonHours.ts";
import {
  type Call,
  del,
  find,
  forLearners,
  get,
  insert,
  int,
  jsonList,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

/** The lessons that the school has arranged for a learner, and the hours that they come from. */

const OVER = 3;
/**
 * This state comes from has_leave and not from the clock.
 */
const CANCELLED = 4;
/**
 * The same number as OVER on another scale: this one is compared with the type of a lesson or
 * contract, OVER with a lesson's state.
 */
const OF_CLASS = 3;

const lessonsOf = (call: Call) => ownedBy(signedIn(call), call.data.arrangedLessons);

/** The learner's place in a lesson. */
function seatOf(call: Call, id: unknown): ArrangedLesson {
  const learner = signedIn(call);
  const lesson = find(call.data.arrangedLessons, id, "课次");
  // The lookup covers the lessons of all learners, so ownership is settled here. Routes that
  // change a lesson or its messages rely on this check.
  return lesson.learner_id === learner.id ? lesson : refuse("课次不存在");
}

/**
 * Leave wins over the clock: a lesson with leave stays at 4 even after its end, and so isn't
 * counted as done in the chapter view.
 */
const stateOf = (lesson: ArrangedLesson, now: number) =>
  lesson.has_leave ? CANCELLED : phaseOf(lesson, now);

const messagesOf = ({ data }: Call, { id }: ArrangedLesson) =>
  Object.values(data.arrangedMessages).filter(({ lesson_id }) => lesson_id === id);

function row(call: Call, lesson: ArrangedLesson) {
  const { id, type, class_type, start_at, end_at, campus_id } = lesson;
  // A lesson whose campus isn't found still gets a row, with the address fields undefined.
  const { province_name, city_name, district_name, address } = call.data.campuses[campus_id] ?? {};
  // Messages that the learner sends are stored with belong 0, so they can't mark a lesson as
  // unread.
  const isUnread = messagesOf(call, lesson).some(({ belong, is_read }) => belong === 1 && !is_read);
  return {
    ...{ id, class_type, arrange_id: asArrangement.of(id) },
    ...{ student_times_id: asSeat.of(id), room_video_id: asFilm.of(id) },
    // Lessons of classes come without a kind.
    type: type === OF_CLASS ? null : type,
    times_status: stateOf(lesson, call.now),
    attend_status: lesson.has_attended ? 1 : 0,
    is_leave: lesson.has_leave ? 2 : 1,
    is_read: isUnread ? 0 : 1,
    s_remark: lesson.s_remark,
    t_remark: lesson.t_remark,
    ...{ start_time: start_at, end_time: end_at },
    chapter_title: lesson.chapter_title,
    subject_name: lesson.sub_name,
    classify_name: lesson.classify_name,
    grade_name: lesson.grade_name,
    teacher_name: teacherName(call, lesson.teacher_id),
    class_name: lesson.group_name,
    room_name: lesson.class_name,
    ...{ province: province_name, city: city_name, distinct: district_name, address },
    notes: lesson.notes,
    notes_url: lesson.notes_url,
    notes_name: lesson.notes_url ? `${lesson.sub_name}讲义.pdf` : "",
  };
}

/** What is to come stands first, the next one on top. */
const inOrder = (now: number) => (left: ArrangedLesson, right: ArrangedLesson) => {
  // The end decides, not the start, so a lesson that is running still counts as to come.
  const isLeftOver = left.end_at < now;
  // When just one of the two is over, it goes below the other, whatever their start times.
  if (isLeftOver !== right.end_at < now) return isLeftOver ? 1 : -1;
  // Coming lessons run forward in time and past ones backward. With now at 100 and lessons of 10
  // units starting at 50, 80, 110 and 120, the order is 110, 120, 80, 50.
  return (left.start_at - right.start_at) * (isLeftOver ? -1 : 1);
};

/** Classes have no ids of their own: they count from 1, by name. */
const groupsOf = (call: Call) =>
  [...new Set(lessonsOf(call).map(({ group_name }) => group_name))].filter(Boolean);

/**
 * Each lesson of the item uses up one period. The teacher list therefore keeps its repeats until
 * it has been counted, and loses them just for display: three lessons with two teachers give 3
 * periods and two names.
 */
const spent = (call: Call, contract: LessonContract, item: ContractItem) => {
  const refunds = refundsOf(call, contract, item);
  const teachers = lessonsOfItem(call, item).map(({ teacher_id }) => teacherName(call, teacher_id));
  return {
    periods_num: item.hours,
    consume_periods_num: teachers.length,
    refund_periods_num: refunds.done,
    refund_doing_periods: refunds.doing,
    teachers: [...new Set(teachers)].join("、"),
  };
};

function contractCard(call: Call, contract: LessonContract) {
  const { id, type, classify_name, grade_name, created_at, items } = contract;
  // The rows are built first because the totals below are summed from them.
  const rows = items.map((item) => ({
    ...{ id: item.id, subject_name: item.sub_name, classify_name, grade_name },
    ...spent(call, contract, item),
    is_set_chapters: item.chapters.length > 0 ? 1 : 0,
  }));
  // The totals span all items of the contract and decide its status. With items of 10 and 20
  // hours, no lessons give 1, 12 lessons give 2 and 30 give 3. Refunded hours are shown in the
  // rows but don't enter this sum.
  const used = rows.reduce((sum, { consume_periods_num }) => sum + consume_periods_num, 0);
  const hours = rows.reduce((sum, { periods_num }) => sum + periods_num, 0);
  return {
    ...{ id, classify_name, grade_name, sign_time: created_at, items: rows },
    contracts_number: type === 1 ? numberOf(contract) : "",
    status: used === 0 ? 1 : used < hours ? 2 : 3,
  };
}

/**
 * The id is added to the base, so contract 7 reads HYKS20260007. contractCard stands above this
 * constant and can still use it, because it runs when a request comes in, after the module has
 * loaded.
 */
const numberOf = ({ id }: LessonContract) => `HYKS${String(20260000 + id)}`;

export const scheduleRoutes = forLearners([
  get("api/app/arrange/contract/tab/show", (call) => {
    // Lessons count as well as contracts, so a learner who has class lessons but no class contract
    // still gets that tab. The contract/type route below looks at contracts alone.
    const kinds = [...contractsOf(call), ...lessonsOf(call)].map(({ type }) => type);
    return {
      has_one_contracts: flag(kinds.includes(1)),
      has_many_contracts: flag(kinds.includes(2)),
      has_team_contracts: flag(kinds.includes(OF_CLASS)),
    };
  }),
  get("api/app/arrange/contract/type", (call) => {
    const kinds = contractsOf(call).map(({ type }) => type);
    return {
      ono_ono: flag(kinds.includes(1)),
      ono_more: flag(kinds.includes(2)),
      class: flag(kinds.includes(OF_CLASS)),
    };
  }),
  get("api/app/arrange/class", (call) =>
    groupsOf(call).map((class_name, index) => ({ id: index + 1, class_name })),
  ),

  get("api/app/arrange/list", (call) => {
    const { type, arrange_type, times_status, class_type, class_name } = call.query;
    // class_name holds a position from the arrange/class route, not a name: 2 picks the second
    // group. Both routes must build the groups in the same order for this to hold. A position
    // outside the list gives undefined, which turns the filter off.
    const group = groupsOf(call)[int(class_name) - 1];
    // arrange_type names an exact lesson type and takes precedence. Without it, type 2 asks for
    // class lessons and other values for the rest. A filter that reads as 0 is off, and those that
    // are on must all hold.
    const lessons = lessonsOf(call).filter(
      (lesson) =>
        (int(arrange_type)
          ? lesson.type === int(arrange_type)
          : (lesson.type === OF_CLASS) === (int(type) === 2)) &&
        (!int(times_status) || stateOf(lesson, call.now) === int(times_status)) &&
        (!int(class_type) || lesson.class_type === int(class_type)) &&
        (!group || lesson.group_name === group),
    );
    // The sort works in place on the array that filter has just made, so stored data keeps its
    // order. Sorting must come before paging, or each page would be ordered by itself.
    return paged(
      lessons.sort(inOrder(call.now)).map((lesson) => row(call, lesson)),
      call.query,
    );
  }),

  get("api/app/arrange/periods", (call) =>
    paged(
      contractsOf(call)
        .filter(({ type }) => type === int(call.query.type))
        .reverse()
        .map((contract) => contractCard(call, contract)),
      call.query,
    ),
  ),

  get("api/app/arrange/contractItem/chapters/:id", (call) => {
    const item = itemOf(call, int(call.params.id)) ?? refuse("合同不存在");
    // The contract may be missing, in which case its fields are left undefined and the chapters
    // are still shown.
    const contract = contractWith(call, item);
    // Lessons without a chapter can't be matched with the plan, so they are left out of the counts
    // below too.
    const lessons = lessonsOfItem(call, item).filter(({ chapter_id }) => chapter_id > 0);
    const planned = plannedLessons(item).length;
    // With 10 planned lessons, 6 arranged and 4 of those over, the answer says 4 confirmed, 2
    // dispatched and 4 left. A lesson with leave isn't over, so it counts as dispatched.
    const done = lessons.filter((lesson) => stateOf(lesson, call.now) === OVER).length;
    // A lesson's chapter_id is its place in the whole plan, counted from 1 across chapters. If the
    // first chapter has 3 lessons, the first lesson of the second is place 4.
    let place = 0;
    return {
      contracts_number: contract && numberOf(contract),
      classify_name: contract?.classify_name,
      grade_name: contract?.grade_name,
      subject: item.sub_name,
      periods_num: planned,
      confirm_periods_num: done,
      dispatch_periods_num: lessons.length - done,
      left_periods_num: planned - lessons.length,
      chapters: item.chapters.map((chapter) => ({
        title: chapter.title,
        child: chapter.lessons.map((title) => {
          // This must come before the early return below, since a planned lesson that isn't
          // arranged yet takes a place as well.
          place += 1;
          const lesson = lessons.find(({ chapter_id }) => chapter_id === place);
          // Status 0 marks a planned lesson that has no arranged one; an arranged lesson gets 1
          // when over and 2 otherwise, also after leave.
          if (!lesson) return { title, status: 0, teacher: "", start_time: 0, end_time: 0 };
          return {
            title,
            status: stateOf(lesson, call.now) === OVER ? 1 : 2,
            teacher: teacherName(call, lesson.teacher_id),
            start_time: lesson.start_at,
            end_time: lesson.end_at,
          };
        }),
      })),
    };
  }),

  post("api/app/arrange/leave", (call) => {
    // The page sends the student_times_id that row made with asSeat.of, so it is read back into a
    // lesson id first.
    const lesson = seatOf(call, asSeat.read(call.body.student_times_id));
    if (lesson.has_leave) refuse("您已经请过假了");
    // The limit is the end of the lesson, so leave can be taken while it runs.
    if (lesson.end_at < call.now) refuse("课次已结束，不能请假");
    // Changes the stored lesson itself; from now on stateOf answers CANCELLED for it.
    lesson.has_leave = true;
  }),
  get("api/app/arrange/evaluate", (call) => {
    const { s_remark, t_remark } = seatOf(call, asSeat.read(call.query.student_times_id));
    return { s_remark, t_remark };
  }),
  post("api/app/arrange/evaluate", (call) => {
    // An empty remark is refused before the lesson is looked up, so it can't wipe an earlier one.
    // A new remark replaces the old.
    const s_remark = text(call.body.s_remark) || refuse("评价内容不能为空");
    seatOf(call, asSeat.read(call.body.student_times_id)).s_remark = s_remark;
  }),

  get("api/app/arrange/chatList/:id", (call) => {
    // Unlike the leave and remark routes, the chat routes take the plain lesson id.
    const lesson = seatOf(call, call.params.id);
    const teacher = call.data.teachers[lesson.teacher_id];
    const teacher_name = teacher?.real_name ?? "";
    const messages = messagesOf(call, lesson);
    // Opening the chat marks its messages as read in the store, which clears the unread mark in
    // the lesson list. The answer is built afterwards, so it shows them as read too.
    for (const message of messages) message.is_read = true;
    return {
      base_info: {
        teacher_avatar: teacher?.avatar ?? "",
        teacher_name,
        course_time: `${formatTime(lesson.start_at)}-${formatTime(lesson.end_at).slice(-5)}`,
      },
      communicate: messages.map((message) => ({ ...message, teacher_name })),
    };
  }),
  post("api/app/arrange/chatList/save/:id", (call) => {
    // The lesson id is taken from seatOf, so a message to another learner's lesson is refused
    // before the insert.
    const { chat_content, img_url } = call.body;
    insert(call.data.arrangedMessages, {
      lesson_id: seatOf(call, call.params.id).id,
      belong: 0,
      chat_content: text(chat_content),
      img_url: jsonList(img_url) as ChatFile[],
      file: [],
      created_at: call.now,
      is_read: true,
    });
  }),
  del("api/app/arrange/chatList/delete/:id", (call) => {
    const message = find(call.data.arrangedMessages, call.params.id, "沟通记录");
    // Called for its refusal alone: the message leads to its lesson, and the lesson must be the
    // learner's.
    seatOf(call, message.lesson_id);
    if (message.belong !== 0) refuse("只能删除自己的沟通记录");
    delete call.data.arrangedMessages[message.id];
  }),
]);
