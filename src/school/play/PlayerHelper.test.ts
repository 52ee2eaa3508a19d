/*
 * Checks which native call or page PlayerHelper.play picks for a lesson in the phone app. Spies
 * stand in for the host bridge and the router, so nothing really opens and the cases compare the
 * arguments that arrive. Their recorded calls are wiped before every test, which the check that no
 * room was asked for relies on. The last table asks only for a yes or no and opens nothing.
 */
import { plainToClass } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import { PeriodBean } from "../course/outlineBeans";
import { NativePlayBridge } from "./NativePlayBridge";
import { PlayerHelper, type PlayLesson, type Room } from "./PlayerHelper";

const push = jest.spyOn(globalRouter, "push").mockReturnValue();
const openRoom = jest.spyOn(NativePlayBridge, "playNormalVideoORLive").mockResolvedValue();
const openOneToOne = jest.spyOn(NativePlayBridge, "playOTOLiveMedia").mockResolvedValue();

beforeEach(() => jest.clearAllMocks());

/**
 * The zeros must become falsy numbers here: as the text "0", periods_id would win over period_id
 * 32, and course_basis_id over the course's 7.
 */
const lesson = plainToClass(PeriodBean, {
  ...{ id: "31", period_id: "32", periods_id: "0", course_basis_id: "0", periods_type: 2 },
});
const ordinary = { chapterId: "31", roomType: 1, courseId: 7, lessonKind: 2, meetingId: 0 };

test.each<[string, PlayLesson, number, Room, object]>([
  ["a live lesson", lesson, 1, "", ordinary],
  ["a small class", { ...lesson, periods_type: 3 }, 1, "", { ...ordinary, lessonKind: 3 }],
  [
    "the small room of a lesson with two teachers",
    { ...lesson, periods_type: 16 },
    1,
    "small",
    { ...ordinary, roomType: 2, lessonKind: 16 },
  ],
  [
    "a public course, whatever the room",
    lesson,
    3,
    "small",
    { ...ordinary, chapterId: 0, periodId: "32", roomType: 7 },
  ],
  [
    "a film of a public course",
    { ...lesson, periods_type: 5 },
    3,
    "",
    { ...ordinary, lessonKind: 5 },
  ],
])("%s opens in the host", (_, record, course_type, room, request) => {
  PlayerHelper.play(record, { course_id: 7, course_type }, room);
  expect(openRoom).toHaveBeenCalledWith(request);
});

// A course_basis_id of 5 wins; with 0 the course_id 7 is used, sent as text.
test.each([
  [{ ...lesson, periods_type: 1, course_basis_id: 5 }, "5"],
  [{ ...lesson, periods_type: 1 }, "7"],
])("a one-to-one lesson opens by its own course (%#)", (record, id) => {
  PlayerHelper.play(record, { course_id: 7, course_type: 1 });
  expect(openOneToOne).toHaveBeenCalledWith(id);
});

// Kind 10 opens its page even though its content is dropped, while kind 7 hands its content over
// and opens nothing when that is empty.
test.each([
  [
    { ...lesson, periods_type: 10, content: "<p>1</p>" },
    [["studyPictureCourse", { chapter_id: 31, content: "" }]],
  ],
  [
    { ...lesson, periods_type: 7, content: "<p>1</p>" },
    [["studyPictureCourse", { chapter_id: 31, content: "<p>1</p>" }]],
  ],
  [{ ...lesson, periods_type: 7, content: "" }, []],
])("a lesson to read opens its page, if there is something to read (%#)", (record, pages) => {
  PlayerHelper.play(record, { course_id: 7 });
  expect(push.mock.calls).toEqual(pages);
  expect(openRoom).not.toHaveBeenCalled();
});

// The small room's playback counts only with min_class 1, so the second row fails although
// min_play_type is 4. The last row has a playback, but its kind has no second room.
test.each([
  [{ periods_type: 16, min_class: 1, min_play_type: 4, play_type: 3 }, true],
  [{ periods_type: 16, min_class: 0, min_play_type: 4, play_type: 3 }, false],
  [{ periods_type: 16, play_type: 4 }, true],
  [{ periods_type: 2, play_type: 4 }, false],
])("two playbacks to choose from (%#)", (record, has) => {
  expect(PlayerHelper.showPlaybackAboutShuangshi(record)).toBe(has);
});
