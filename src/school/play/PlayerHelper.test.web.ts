import { globalRouter } from "../../core/router/RouterManager";
import { NativePlayBridge } from "./NativePlayBridge";
import { type PlayCourse, PlayerHelper, type PlayLesson, type Room } from "./PlayerHelper";

const push = jest.spyOn(globalRouter, "push").mockReturnValue();
const openRoom = jest.spyOn(NativePlayBridge, "webPlay").mockResolvedValue();

const lesson = { id: 31, period_id: 32, periods_title: "分录", periods_type: 2, live_status: 1 };
const course = { course_id: 7, course_type: 2 };

test("a film plays on its own page", () => {
  PlayerHelper.play({ ...lesson, periods_type: 5 }, course);
  expect(push).toHaveBeenCalledWith("video", { chapter_id: 31, course_id: 7, title: "分录" });
});

test.each<[string, PlayLesson, PlayCourse, Room, object]>([
  ["a lesson that runs", lesson, course, "", { play_type: 2, query: { type: 1 } }],
  ["one that is over", { ...lesson, live_status: 2 }, course, "", { play_type: 0 }],
  [
    "the small room, by the kind of the lesson",
    { ...lesson, play_type: 4 },
    { ...course, course_type: 16 },
    "small",
    { play_type: 4, query: { type: 2 } },
  ],
  [
    "a public class",
    lesson,
    { id: 8, course_type: 3, periods_type: 4 },
    "1",
    { course_id: 8, chapter_id: 0, period_id: 32, query: { type: 1 } },
  ],
  [
    "a lesson of a package",
    { ...lesson, type: 2, arrange_id: 9 },
    { ...course, periods_type: 17 },
    "",
    { query: { type: 4, arrange_id: 9 } },
  ],
  [
    "a class meeting",
    lesson,
    { course_type: 0, periods_type: 0 },
    "",
    { query: { type: 5, meeting_id: 31 } },
  ],
  [
    "a public course that doesn't tell the kind of its lesson",
    lesson,
    { ...course, course_type: 3, periods_type: 0 },
    "1",
    { query: { type: 7 } },
  ],
])("%s opens in the web room", (_, record, ofCourse, room, request) => {
  PlayerHelper.play(record, ofCourse, room);
  expect(openRoom).toHaveBeenLastCalledWith(expect.objectContaining(request));
});
