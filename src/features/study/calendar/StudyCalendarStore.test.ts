/*
 * Runs the calendar's store against prepared replies of the school. Signing in comes first,
 * because the store asks for no lessons without it. The replies are keyed by the Unix seconds that
 * handleDayPress computes from the same day text, so both sides must parse it alike.
 */
import { openStores, signIn } from "../../../school/testStores";
import { StudyCalendarStore } from "./StudyCalendarStore";

const lesson = { id: 1, course_type: 1, periods_type: 2 };
const exam = { id: 2, periods_type: 20, test_status: 1 };
const seconds = (day: string) => Date.parse(day) / 1000;

test("the count line tells lessons from exams, and names another day than today", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = new StudyCalendarStore();
  expect(store.countText).toBe("当日课程");
  const path = `api/app/study/live/${seconds("2031-03-08")}`;
  await school.answer({ path, data: [lesson, lesson, exam] });
  store.handleDayPress("2031-03-08");
  await store.getMultipleListRequestDatas();
  // Three rows came and one became an exam, so 3 - 1 = 2 lessons are counted.
  expect(store.countText).toBe("03月08号   当天2节课1场考试");
  const [marks] = await school.requests("GET", "/api/app/study/schedule");
  expect(marks?.query).toEqual({ date: "2031-03" });
});

test("a day never shows the lessons of another one", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = new StudyCalendarStore();
  const answer = (day: string, reply: object) =>
    school.answer({ path: `api/app/study/live/${seconds(day)}`, ...reply });
  // This reply arrives 50 ms late, when the 9th is already selected, so the store drops it. The
  // 9th itself fails, which leaves the day without a count.
  await answer("2031-03-08", { data: [lesson], delay: 50 });
  await answer("2031-03-09", { code: 201, msg: "稍后再试" });

  store.handleDayPress("2031-03-08");
  const late = store.getMultipleListRequestDatas();
  store.handleDayPress("2031-03-09");
  await store.getMultipleListRequestDatas().catch(() => undefined);
  await late;
  expect(store.countText).toBe("03月09号");
});
