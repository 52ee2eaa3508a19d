/*
 * Checks where PlayerHelper.play leads in a browser: films go to a page through the router,
 * one-to-one lessons and rooms to the web calls of the bridge. The spies keep those calls from
 * opening anything, and the tests compare the request built from lesson, course and room.
 */
import { globalRouter } from "../../core/router/RouterManager";
import { NativePlayBridge } from "./NativePlayBridge";
import { type PlayCourse, PlayerHelper, type PlayLesson, type Room } from "./PlayerHelper";

const push = jest.spyOn(globalRouter, "push").mockReturnValue();
const openRoom = jest.spyOn(NativePlayBridge, "webPlay").mockResolvedValue();
const openOneToOne = jest.spyOn(NativePlayBridge, "webPlayOto").mockResolvedValue();

const lesson = { id: 31, period_id: 32, periods_title: "分录", periods_type: 2, live_status: 1 };
const course = { course_id: 7, course_type: 1 };

test("a film plays on its own page", () => {
  PlayerHelper.play({ ...lesson, periods_type: 5 }, course);
  expect(push).toHaveBeenCalledWith("video", { chapter_id: 31, course_id: 7, title: "分录" });
});

/**
 * With live_status 1 the lesson counts as loading, yet isForApp stays false because neither course
 * kind 1 nor lesson kind 2 is public.
 */
const OWN = { course_id: 7, chapter_id: 31, query: { type: 1 }, isForApp: false };

test.each<[string, PlayLesson, PlayCourse, Room, object]>([
  ["a lesson that runs", lesson, course, "", OWN],
  ["a small class", { ...lesson, periods_type: 3 }, course, "", OWN],
  ["a small room", { ...lesson, periods_type: 16 }, course, "", { query: { type: 2 } }],
  ["a big room", { ...lesson, periods_type: 16 }, course, "big", { query: { type: 1 } }],
  [
    "a public class, which is its whole course",
    lesson,
    { id: 8, course_type: 3, periods_type: 4 },
    "1",
    { course_id: 8, chapter_id: 0, period_id: 32, query: { type: 1 }, isForApp: true },
  ],
  [
    "one that has only an id, by which the phone app asks for it",
    { id: 33, periods_type: 4 },
    { course_id: 8, course_type: 3, periods_type: 4 },
    "1",
    { course_id: 8, chapter_id: 0, period_id: 33 },
  ],
  [
    "a lesson of a public course",
    lesson,
    { ...course, course_type: 3 },
    "",
    { ...OWN, isForApp: true },
  ],
  [
    "one that is over",
    { ...lesson, live_status: 2 },
    { ...course, course_type: 3 },
    "",
    { isForApp: false },
  ],
])("%s opens in the web room", (_, record, ofCourse, room, request) => {
  // Only the fields named in a row are compared, so a row can show just what it changes. Calls add
  // up over the rows, hence the look at the last one.
  PlayerHelper.play(record, ofCourse, room);
  expect(openRoom).toHaveBeenLastCalledWith(expect.objectContaining(request));
});

// A live_status of 1 is passed on as it is. When it is undefined, the default NaN is falsy and the
// play state counts instead, less one: 4 becomes 3.
test.each([
  [{ live_status: 1 }, 1],
  [{ live_status: undefined, play_type: 4 }, 3],
])("a one-to-one lesson opens by its own course: %j", (state, status) => {
  PlayerHelper.play({ ...lesson, periods_type: 1, course_basis_id: 5, ...state }, course);
  expect(openOneToOne).toHaveBeenLastCalledWith(5, status);
});
