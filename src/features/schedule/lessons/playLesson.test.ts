/*
 * Checks which ids and room type a lesson is opened with, which lessons open nothing, and that a
 * playback the host already has isn't downloaded again. `play` builds a lesson from a few fields,
 * starts it against a test school and returns the body of the request for its room, or `undefined`
 * if none was sent.
 */
import { plainToClass } from "../../../core/beans";
import { ArrangedLessonBean } from "../../../school/schedule/ArrangedLessonBean";
import { openStores, signIn } from "../../../school/testStores";
import { downloadPlayback, playLesson } from "./playLesson";

async function play(entry: object) {
  const { school } = openStores();
  await signIn(school);
  // The two ids differ, so the expected values show which of them went where. Fields of `entry`
  // replace these.
  const own = { id: 5, student_times_id: 9, times_status: 2 };
  // The promise isn't awaited; `settled` does the waiting before the requests are read.
  playLesson(plainToClass(ArrangedLessonBean, { ...own, ...entry }));
  await school.settled();
  const [asked] = await school.requests("POST", "/api/app/appStudentRoomCode");
  return asked?.body;
}

// A second start within two seconds is dropped.
let now = Date.now();
beforeEach(() => {
  // Five seconds more for each test exceed the two in which a start would be dropped, so no test
  // blocks the next.
  now += 5000;
  jest.spyOn(Date, "now").mockReturnValue(now);
});

test.each([
  ["online", { type: 1, class_type: 1 }, ["9", "5", "5", 4]],
  ["online, of a class", { class_type: 1 }, ["9", "5", "5", 3]],
  ["without a way of teaching", { type: 2 }, ["5", "", "9", 4]],
  ["the same of a public course", { type: 2, course_type: 4 }, ["", "5", "9", 4]],
])("a lesson %s opens its room", async (_, entry, [chapter_id, periods_id, arrange_id, type]) => {
  const body = (await play(entry)) as Record<string, unknown>;
  // Absent and empty ids both become "", and numbers become text, so only the place of each id is
  // compared.
  const asked = [body.chapter_id, body.periods_id, body.arrange_id].map((id) => String(id ?? ""));
  expect([...asked, body.type]).toEqual([chapter_id, periods_id, arrange_id, type]);
});

test.each([{ times_status: 4 }, { class_type: 2 }])("%o opens nothing", async (entry) => {
  expect(await play({ type: 1, ...entry })).toBeUndefined();
});

test("a playback is downloaded once, and named after the times of its lesson", async () => {
  const { host, school } = openStores();
  await signIn(school);
  const times = { start_time: 1767236400, end_time: 1767240000 };
  const own = { id: 1, student_times_id: 1, class_type: 1, room_video_id: 8, subject_name: "试讲" };
  const lesson = plainToClass(ArrangedLessonBean, { ...own, ...times });
  downloadPlayback(lesson);
  await school.settled();
  // Without a call to the host `kept` is undefined, and parsing it throws, which fails the test.
  const [[kept] = []] = host.callsOf("AppActionModule.downloadVideoInfo");
  expect(JSON.parse(String(kept))).toMatchObject({
    SVLDownloadVideoId: 8,
    SVLCoursePackageFileName: expect.stringMatching(/^2026.+-试讲$/),
  });
  const [asked] = await school.requests("POST", "/api/app/appStudentRoomCode");
  expect(asked?.body).toMatchObject({ type: 4, arrange_id: "1" });

  // From here the host reports the video as complete, so the second call must leave the count at
  // one.
  host.answers["AppActionModule.isValidateCompleteItemWithVideoId"] = "1";
  downloadPlayback(lesson);
  await school.settled();
  expect(host.callsOf("AppActionModule.downloadVideoInfo")).toHaveLength(1);
});
