/*
 * Turns a request for a lesson into what a player needs: room fields, a page address or a film.
 * The two room code routes first ask meetingOf whether an arranged lesson or class meeting is
 * meant, and take undefined as the sign to go on to lessonIn. That in turn calls playable, which
 * holds the checks on sign-in, ownership and time. Progress runs the other way: two routes report
 * to remember, which writes call.data.progress, and a third reads the place back from there.
 */
import { asArrangement, asFilm, asPeriod, asRoom } from "../aliases.ts";
import { lessonsOf, owns } from "../cards.ts";
import { AUDIO, type Lesson, PUBLIC_COURSE } from "../data/courses.ts";
import { filmOn, media } from "../data/media.ts";
import { FILM_SECONDS, playType } from "../outline.ts";
import { type Call, find, get, int, post, refuse, signedIn } from "../router.ts";

/** Rooms and films, and how far learners have come in them. */

const RECORDED = 2;
/**
 * Sent as the `type` of a live room, where a playback has RECORDED. These numbers are apart from
 * the room types that a request asks for.
 */
const ROOM = 1;

/** The rooms that a request may ask for with its `type`; 1 fits every lesson of a course. */
const SMALL = 2;
/**
 * Accepted only for an arranged lesson whose own type is 3.
 */
const OF_CLASS = 3;
/**
 * Accepted for an arranged lesson of whatever type.
 */
const OF_PACKAGE = 4;
const OF_MEETING = 5;
const OF_PUBLIC_COURSE = 7;

/**
 * A value of a lesson's periods_type, not a room type. A lesson that has it accepts SMALL besides
 * 1.
 */
const TWO_TEACHERS = 16;

const noRoom = () => refuse("教室不存在");

/** The lesson, if it has the room that is asked for and this learner may enter now. */
function lessonIn(call: Call, type: unknown, lessonId: unknown): Lesson {
  // Runs first, so a learner who may not play the lesson is told so before the room type is looked
  // at.
  const lesson = playable(call, lessonId);
  const { course_type } = find(call.data.courses, lesson.course_id, "课程");
  const rooms = [1];
  if (lesson.periods_type === TWO_TEACHERS) rooms.push(SMALL);
  if (course_type === PUBLIC_COURSE) rooms.push(OF_PUBLIC_COURSE);
  // A request without a type counts as 1. For a lesson with periods_type 16 in a public course the
  // rooms are 1, 2 and 7, so type 7 passes and type 3 is refused.
  return rooms.includes(int(type ?? 1)) ? lesson : noRoom();
}

/** The lesson, if this learner may play it now. */
function playable(call: Call, lessonId: unknown): Lesson {
  signedIn(call);
  const lesson = find(call.data.lessons, lessonId, "课时");
  const course = find(call.data.courses, lesson.course_id, "课程");
  // One of the three is enough: a trial lesson, a public course or a course the learner owns.
  if (
    !lesson.is_try_see &&
    course.course_type !== PUBLIC_COURSE &&
    !owns(call, "course", course.id)
  )
    refuse("您还没有报名该课程");
  // States 1 and 5 are refused here, so what callers get back is either on air, which is state 2,
  // or played as a recording.
  const state = playType(lesson, call.now);
  if (state === 1) refuse("直播还没有开始，请准时来上课");
  if (state === 5) refuse("直播已结束，没有回放");
  return lesson;
}

/** A lesson that the school has arranged for the learner, or a meeting of the learner's class, once it has begun. */
function meetingOf(call: Call, asked: Record<string, unknown>) {
  const { type, periods_id, arrange_id, meeting_id } = asked;
  // Undefined is no refusal: it tells the route that an ordinary lesson is asked for.
  if (!int(arrange_id) && !int(meeting_id)) return undefined;
  // A phone's schedule names the lesson twice.
  const lessonId = int(periods_id) || asArrangement.read(arrange_id);
  const { arrangedLessons, classMeetings } = call.data;
  // If both ids are sent, arrange_id wins. The two kinds of record are told apart below by
  // class_id, which only a class meeting has.
  const known = int(arrange_id) ? arrangedLessons[lessonId] : classMeetings[int(meeting_id)];
  const isOwn =
    known &&
    ("class_id" in known
      ? owns(call, "class", known.class_id)
      : known.learner_id === signedIn(call).id);
  // An unknown record and one that belongs to somebody else get the same answer.
  if (!isOwn) return refuse("课次不存在");
  // Phones ask for the playback of a class lesson, too, with the type of a package.
  const rooms = "class_id" in known ? [OF_MEETING] : [OF_PACKAGE, known.type === 3 && OF_CLASS];
  // The list may hold false in place of OF_CLASS, which no number equals. An arranged lesson of
  // type 3 thus accepts 4 and 3, one of another type only 4.
  if (!rooms.includes(int(type))) noRoom();
  // Only the start is checked. Once the end is reached the room still opens, with isLive false.
  if (known.start_at > call.now) refuse("直播还没有开始，请准时来上课");
  const title = "class_id" in known ? known.meeting_name : known.sub_name;
  return { id: known.id, title, isLive: known.end_at > call.now };
}

/**
 * Sends one id in several forms: plain, and through the aliases for periods, films and rooms. The
 * playBack route undoes asPeriod.of with asPeriod.read, so both have to stay a pair.
 */
function roomFor(call: Call, id: number, isLive: boolean) {
  const learner = signedIn(call);
  return {
    course_periods_id: asPeriod.of(id),
    course_chapter_id: id,
    video_id: asFilm.of(id),
    student_code: learner.id,
    type: isLive ? ROOM : RECORDED,
    sub_type: isLive ? "zhibo" : "huifang",
    room_id: asRoom.of(id),
    token: `room-${id}-${learner.id}`,
  };
}

const isOnAir = (call: Call, lesson: Lesson) => playType(lesson, call.now) === 2;

/**
 * Number, name and picture come from the account; the other fields are the same for everybody.
 */
function userFor(call: Call) {
  const { id, nickname, avatar } = signedIn(call);
  return {
    user_number: id,
    user_name: nickname,
    user_role: 2,
    user_avatar: avatar,
    sign: "",
    group_id: 0,
    class_type: 1,
  };
}

/** Keeps the place in a lesson and adds the seconds watched since the last report. */
function remember(call: Call, lessonId: unknown, place: unknown, watched: unknown) {
  const learner = signedIn(call);
  const lesson = find(call.data.lessons, lessonId, "课时");
  // One record for each learner and lesson. The route that returns the place builds the same key,
  // so change both together.
  const id = `${learner.id}-${lesson.id}`;
  const known = call.data.progress[id];
  // Keeps the place between 0 and the length of the film; a place of -5 is stored as 0.
  const position = Math.min(FILM_SECONDS, Math.max(0, int(place)));
  // The position may go back, but furthest and watched never fall. With furthest 300 and 120
  // seconds watched, a report of place 200 and 30 more seconds gives position 200, furthest 300
  // and watched 150.
  call.data.progress[id] = {
    learner_id: learner.id,
    lesson_id: lesson.id,
    position,
    furthest: Math.max(known?.furthest ?? 0, position),
    watched: (known?.watched ?? 0) + Math.max(0, int(watched)),
    updated_at: call.now,
  };
}

/** The room in which browsers attend a lesson. */
const classroom = (title: string, isLive: boolean) =>
  media(`classroom.html?${new URLSearchParams({ title, ...(isLive && { live: "1" }) })}`);

export const playRoutes = [
  post("api/app/appStudentRoomCode", (call) => {
    const user = userFor(call);
    // Has to come before lessonIn, because the ids of arranged lessons and meetings are not looked
    // up among the lessons.
    const meeting = meetingOf(call, call.body);
    if (meeting) {
      return {
        token_info: [roomFor(call, meeting.id, meeting.isLive)],
        room_info: [{ room_id: asRoom.of(meeting.id), ...user }],
        user_info: { user_name: user.user_name, user_number: String(user.user_number) },
      };
    }
    const { type, chapter_id, periods_id } = call.body;
    // chapter_id is the plain lesson id; periods_id is its alias and is read only when the first
    // gives 0.
    const lesson = lessonIn(call, type, int(chapter_id) || asPeriod.read(periods_id));
    return {
      token_info: [roomFor(call, lesson.id, isOnAir(call, lesson))],
      room_info: [{ room_id: asRoom.of(lesson.id), ...user }],
      user_info: { user_name: user.user_name, user_number: String(user.user_number) },
      periods_type: lesson.periods_type,
      course_id: lesson.course_id,
      course_type: call.data.courses[lesson.course_id]?.course_type ?? 0,
      live_type: 0,
      double_speed_play: 1,
      enable_live_sell: 0,
    };
  }),

  get("api/app/getPcRoomCode/course_id=:course/chapter_id=:lesson", (call) => {
    const { lesson: asked, course } = call.params;
    const meeting = meetingOf(call, call.query);
    if (meeting) return { web_url: classroom(meeting.title, meeting.isLive) };
    // A public course is its only lesson, and is asked for without one.
    const id = int(asked) || lessonsOf(call, int(course))[0]?.id;
    const lesson = lessonIn(call, call.query.type, id);
    // The lesson is found by its own id, so the course in the path has to be compared separately.
    if (lesson.course_id !== int(course)) refuse("课程不存在");
    return { web_url: classroom(lesson.title, isOnAir(call, lesson)) };
  }),

  get("api/app/getPlayToken/chapter_id=:lesson/course_id=:course", (call) => {
    const lesson = playable(call, call.params.lesson);
    return {
      ...roomFor(call, lesson.id, isOnAir(call, lesson)),
      ...userFor(call),
      title: lesson.title,
      url:
        lesson.periods_type === AUDIO
          ? media("lesson.mp3")
          : filmOn(call.data.courses[lesson.course_id]?.attr_val_ids[0]),
    };
  }),

  get("api/app/oto/getLiveRoomCode/:lesson/:native", (call) => {
    const appointment = find(call.data.appointments, call.params.lesson, "预约");
    if (appointment.learner_id !== signedIn(call).id) refuse("您没有预约这节课");
    // Times are in seconds, so 900 is a quarter of an hour: a lesson at 10:00 opens at 9:45 sharp.
    if (appointment.start_at - 900 > call.now) refuse("上课前十五分钟才能进入教室");
    if (call.params.native === "0")
      return { web_url: classroom(appointment.title, appointment.end_at > call.now) };
    // Unlike in roomFor, type is ROOM here before and after the end; only sub_type changes.
    return {
      course_periods_id: asPeriod.of(appointment.id),
      course_chapter_id: appointment.id,
      video_id: asFilm.of(appointment.id),
      student_code: appointment.learner_id,
      type: ROOM,
      sub_type: appointment.end_at < call.now ? "huifang" : "zhibo",
      room_id: asRoom.of(appointment.id),
      token: `appointment-${appointment.id}`,
      ...userFor(call),
    };
  }),

  get("api/app/video/time/:lesson", (call) => {
    const progress = call.data.progress[`${signedIn(call).id}-${call.params.lesson}`];
    // Place 0 and a lesson never opened both give the empty text.
    return progress?.position || "";
  }),

  post("api/app/remember/video/time", (call) =>
    remember(call, call.body.chapter_id, call.body.time, call.body.current_time),
  ),

  post("api/app/course/playBack", (call) => {
    // The seconds watched are the distance between two places: from 100 to 130 adds 30. A jump
    // back from 100 to 40 gives -60, which remember counts as 0.
    const { course_periods_id, last_time, current_time } = call.body;
    remember(
      call,
      asPeriod.read(course_periods_id),
      current_time,
      int(current_time) - int(last_time),
    );
  }),
];
