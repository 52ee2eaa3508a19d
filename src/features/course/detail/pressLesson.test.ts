/*
 * Presses lessons against a school in memory and looks at the two possible outcomes: the toast on
 * display and the calls to the player. The player is replaced by a spy, so nothing is really
 * played. Each test signs in to a fresh school first, and `press` builds the beans from the few
 * fields that a case needs.
 */
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { plainToClass } from "../../../core/beans";
import { overlays } from "../../../core/dialogs/overlays";
import { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { PeriodBean } from "../../../school/course/outlineBeans";
import { GroupBuyInfoBean } from "../../../school/group/groupBeans";
import { PlayerHelper, type Room } from "../../../school/play/PlayerHelper";
import { openStores, signIn } from "../../../school/testStores";
import { pressLesson } from "./pressLesson";

/**
 * An empty implementation records the calls without opening a player.
 */
const play = jest.spyOn(PlayerHelper, "play").mockImplementation();

let school: SchoolInMemory;
// The spy is made once for all tests, so calls of an earlier test would otherwise count in the
// next one.
beforeEach(async () => {
  play.mockClear();
  ({ school } = openStores());
  await signIn(school);
});

/**
 * The plain objects must become beans, because `pressLesson` calls methods such as `isBuy()` on
 * them. The default id 130 is the one in the path of the visit limit below.
 */
const press = (lesson: object, course: object = {}, group: object = {}, room?: Room) =>
  pressLesson(
    plainToClass(PeriodBean, lesson),
    plainToClass(CourseInfoBean, { id: 130, ...course }),
    plainToClass(GroupBuyInfoBean, group),
    room,
  );

const video = { id: 1, periods_type: 5, course_type: 5 };
const owned = { is_buy: 1, is_join_study: 1 };
const twoTeachers = { id: 2, periods_type: 16, course_type: 16 };
/**
 * Spread over `twoTeachers`, so it keeps the id 2 and the kind 16 and adds what makes it a lesson
 * with a playback of each room.
 */
const replayed = { ...twoTeachers, play_type: 4, min_class: 1, min_play_type: 4 };

test.each([
  [
    "a lesson that was over before it could be kept",
    { ...video, periods_type: 2, play_type: 5 },
    owned,
    {},
    "直播已结束",
  ],
  ["somebody else's course", video, {}, {}, "请购买课程后查看"],
  ["somebody else's, with two playbacks", replayed, {}, {}, "请购买课程后查看"],
  ["a course that isn't joined", video, { is_buy: 1 }, {}, "请先加入学习后查看"],
  [
    "a group that still waits",
    video,
    { is_buy: 1 },
    { is_join_spell: 1, group_status: 2 },
    "未成团不能观看",
  ],
])("%s isn't played", async (_, lesson, course, group, toast) => {
  await press(lesson, course, group);
  // Toast and calls are compared together, so a case also fails if the lesson is played in spite
  // of its toast.
  expect([overlays.toast?.text, play.mock.calls]).toEqual([toast, []]);
});

// The lesson is a trial and the course is bought and joined, so nothing but the limit can stop the
// press.
test("nothing is played for a learner whom the school has barred, not even a trial", async () => {
  await school.answer({ path: "api/app/course/limit/visit/130", data: { limit: 1 } });
  await press({ ...video, is_try_see: 1 }, owned);
  expect([overlays.toast?.text, play.mock.calls]).toEqual(["您已被限制访问，请联系管理员", []]);
});

// The last two columns are the room that is pressed and the room that the player must get. They
// differ for the lesson that runs now: pressed with "", played as "small".
test.each<[string, object, object, Room, Room]>([
  ["a trial", { ...video, is_try_see: 1 }, {}, "", ""],
  ["an own video, however it ended", { ...video, play_type: 5 }, owned, "", ""],
  [
    "a lesson with two teachers that runs now",
    { ...twoTeachers, play_type: 2 },
    owned,
    "",
    "small",
  ],
  ["the playback of the big room", replayed, owned, "big", "big"],
])("%s is played", async (_, lesson, course, room, played) => {
  await press(lesson, course, {}, room);
  // The beans hold more fields than the case names, so just the named ones are compared.
  expect(play).toHaveBeenCalledWith(
    expect.objectContaining(lesson),
    expect.objectContaining(course),
    played,
  );
});

// Neither a toast nor a call is expected: the press ends silently.
test("a lesson with a playback of each room is played by their buttons, not by a press on itself", async () => {
  await press(replayed, owned);
  expect([overlays.toast, play.mock.calls]).toEqual([null, []]);
});
