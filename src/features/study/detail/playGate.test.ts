/*
 * Presses lessons with the player replaced by a spy, and checks either the notice that stops the
 * learner or what the player is given. `press` sets up a new school for each call and lays the
 * fields of a case over `live` and `open`, which by themselves lead to playing. A case thus names
 * only what differs.
 */
import { plainToClass } from "../../../core/beans";
import { overlays } from "../../../core/dialogs/overlays";
import { PeriodBean } from "../../../school/course/outlineBeans";
import { PlayerHelper, type Room } from "../../../school/play/PlayerHelper";
import { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { openStores, signIn } from "../../../school/testStores";
import { playStudyMedia } from "./playGate";

const play = jest.spyOn(PlayerHelper, "play").mockReturnValue(undefined);
// Clears the recorded calls but keeps the return value set above, so the real player stays out of
// every test.
beforeEach(() => jest.clearAllMocks());

const live = { id: 31, periods_type: 2, play_type: 2 };
const open = { course_id: 101, contract_sign: -1, valid_status: 1, status: 1 };

async function press(
  lesson: object,
  course: object,
  room: Room = "",
  limit: unknown = 0,
  class_id?: number,
) {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/course/limit/visit/101", data: { limit } });
  // Forgets the requests of signing in, so that a test finds only those that the press has caused.
  await school.forgetRequests();
  const courseInfo = plainToClass(StudyCourseInfoBean, { ...open, ...course });
  const bean = plainToClass(PeriodBean, { ...live, ...lesson });
  await playStudyMedia({ courseInfo, class_id }, bean, room);
  return school;
}

/**
 * A toast goes before the latest alert; undefined means that the learner was told nothing.
 */
const told = () => overlays.toast?.text ?? overlays.alerts.at(-1)?.title;

// The first three cases also carry an expired course, which pins the order of the checks: if
// expiry were checked earlier, its toast would appear instead of the expected notice or silence.
test.each<[string, object, object, unknown, string | undefined]>([
  [
    "others to sign, though it is over",
    {},
    { contract_sign: 2, valid_status: 2 },
    0,
    "电子合同签署提醒",
  ],
  ["a lesson without an id", { id: 0 }, { valid_status: 2 }, 0, undefined],
  ["a classroom, though it is over", { periods_type: 7 }, { valid_status: 2 }, 0, "课时内容"],
  ["a course that is over", {}, { valid_status: 2 }, 0, "该课程已过期，无法继续学习"],
  ["a course that doesn't say", {}, { valid_status: undefined }, 0, "该课程已过期，无法继续学习"],
  ["a live lesson without a playback", { play_type: 5 }, {}, 0, "直播已结束"],
  ["a learner who is barred", {}, {}, 2, "您已被限制访问，请联系管理员"],
])("%s stops a lesson", async (_, lesson, course, limit, notice) => {
  await press(lesson, course, "", limit);
  expect(told()).toBe(notice);
  expect(play).not.toHaveBeenCalled();
});

// With `class_id` 205 the contract is asked for under the class's id and type 2, without it under
// course 101 and type 1.
test.each([
  ["the course's", undefined, { content_id: 101, content_type: 1 }],
  ["the class's", 205, { content_id: 205, content_type: 2 }],
])("%s contract has to be signed before the lesson plays", async (_, class_id, contract) => {
  const school = await press({}, { contract_sign: 0 }, "", 0, class_id);
  const [asked] = await school.requests("POST", "/api/app/contract-sign/sign");
  expect(asked?.body).toEqual(contract);
  expect(play).not.toHaveBeenCalled();
});

test("a course that was taken off is open only to those who may go on", async () => {
  await press({}, { status: 2, is_go_to_study: 0 });
  expect(play).not.toHaveBeenCalled();
  // The calls add up within a test, so a count of one below also confirms that the first press
  // didn't play.
  await press({}, { status: 2, is_go_to_study: 1 });
  expect(play).toHaveBeenCalledTimes(1);
});

const TWO_TEACHERS = { periods_type: 16, min_class: 1, min_play_type: 4 };

// The last two columns are the room pressed and the room played. They differ only for two teachers
// on air: the lesson isn't over, so the gate picks the small room itself. Once it is over, the
// learner's "big" stands.
test.each<[string, object, Room, Room]>([
  ["a live lesson", {}, "", ""],
  ["a film that says it is over", { periods_type: 5, play_type: 3 }, "", ""],
  ["two teachers on air, in the small room", { periods_type: 16, play_type: 2 }, "", "small"],
  ["the playback of the big room", { ...TWO_TEACHERS, play_type: 4 }, "big", "big"],
])("%s plays", async (_, lesson, room, chosen) => {
  // Usually 3 is a public course, but here it may be a course of small classes.
  await press(lesson, { course_type: 3 }, room);
  const played = expect.objectContaining({ id: 31, ...lesson });
  // The player gets the course's id alone, although the course above has a `course_type`.
  expect(play).toHaveBeenCalledWith(played, { course_id: 101 }, chosen);
});

test("of two playbacks the learner must choose one", async () => {
  // No room is given and both have a playback, so the gate returns silently and leaves the choice
  // to the row.
  await press({ ...TWO_TEACHERS, play_type: 4 }, {});
  expect([play.mock.calls, told()]).toEqual([[], undefined]);
});
