/*
 * Checks what playCalendarLesson does with different entries of the calendar. The helper play
 * signs a learner in, starts the lesson and returns the body of the room request, if there was
 * one, with whether the shelved callback ran. Toasts and alerts are read from the shared overlays
 * instead.
 */
import { plainToClass } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { CalendarLessonBean } from "../../school/study/CalendarLessonBean";
import { openStores, signIn } from "../../school/testStores";
import { playCalendarLesson } from "./playCalendarLesson";

/**
 * The raw entry goes through plainToClass because playCalendarLesson reads fields such as kind and
 * courseId, which the entries here don't have and the bean supplies.
 */
async function play(entry: object) {
  const { school } = openStores();
  await signIn(school);
  const onShelved = jest.fn();
  playCalendarLesson(plainToClass(CalendarLessonBean, entry), onShelved);
  // The promise of the lesson isn't awaited, so the requests may be read only after the school has
  // settled.
  await school.settled();
  // Without a request asked is undefined, and so is the body.
  const [asked] = await school.requests("POST", "/api/app/appStudentRoomCode");
  return { body: asked?.body, isShelved: onShelved.mock.calls.length > 0 };
}

const course = { course_chapter_id: 31, course_id: 7, course_type: 1, periods_type: 2 };

// A second start within two seconds is dropped.
let now = Date.now();
// Five seconds per test put each start well outside that span; within a test the clock stands
// still.
beforeEach(() => {
  now += 5000;
  jest.spyOn(Date, "now").mockReturnValue(now);
});

// The last column lists the fields that matter; others in the body are ignored. For an arranged
// lesson student_times_id 9 becomes chapter_id "9", as the entry has no course_chapter_id.
test.each([
  ["a lesson of a course", course, { chapter_id: "31", type: 1 }],
  ["one with an id alone", { id: 31, course_type: 1, periods_type: 2 }, { chapter_id: "31" }],
  ["a small class", { ...course, periods_type: 3 }, { chapter_id: "31", type: 1 }],
  ["with two teachers", { ...course, periods_type: 16 }, { chapter_id: "31", type: 2 }],
  ["a public one", { ...course, course_type: 3, periods_type: 4 }, { periods_id: "31", type: 7 }],
  [
    "arranged for one learner",
    { type: 1, arrange_id: 5, student_times_id: 9, periods_type: 3 },
    { chapter_id: "9", type: 4, arrange_id: 5 },
  ],
  [
    "arranged for a class",
    { type: 3, arrange_id: 5, student_times_id: 9, periods_type: 3 },
    { chapter_id: "9", type: 3, arrange_id: 5 },
  ],
  ["a meeting", { id: 4, course_type: 0 }, { type: 5, meeting_id: 4 }],
])("%s opens its room", async (_, entry, body) => {
  expect((await play(entry)).body).toMatchObject(body);
});

test("a one-to-one lesson opens by its course, whichever name that has", async () => {
  const open = jest.spyOn(NativePlayBridge, "playOTOLiveMedia").mockResolvedValue();
  await play({ course_id: 7, course_type: 4, periods_type: 1 });
  expect(open).toHaveBeenCalledWith("7");
});

// Both entries are off sale and differ in valid_status alone, which shows that expiry is checked
// first. As toEqual ignores undefined fields but not others, the missing body also proves that no
// room was asked for.
test("of a course that has expired and was taken off sale the learner hears that it has expired", async () => {
  const shelved = { ...course, status: 2, is_go_to_study: 0 };
  expect(await play({ ...shelved, valid_status: 2 })).toEqual({ isShelved: false });
  expect(overlays.toast?.text).toBe("该课程已过期，无法继续学习");
  expect(await play({ ...shelved, valid_status: 1 })).toEqual({ isShelved: true });
});

// The same periods_type opens a room in the first case above, so here class_type alone makes the
// difference.
test("a lesson in a classroom shows what the school has written about it", async () => {
  await play({ ...course, class_type: 2, content: "带上教材" });
  expect(overlays.alerts).toHaveLength(1);
});
