/*
 * Tests the calendar store without any screen, above all how it treats answers that arrive late,
 * fail or are asked for twice. Each test opens a store on a class with one marked day and then
 * sets up the answers for single days.
 */
import { openStores, signIn } from "../../../school/testStores";
import { dateOf } from "../../../ui/calendar/calendarDates";
import { MyClassCalendarStore } from "./MyClassCalendarStore";

const lesson = { id: 1, course_type: 1, periods_type: 2 };
/**
 * The path ends in the Unix seconds of midnight UTC, as `select` computes them: "1970-01-02" gives
 * 86400.
 */
const lessonsOn = (day: string) => `api/app/user/classCalendar/7000205/${Date.parse(day) / 1000}`;

async function openCalendar() {
  const { school } = openStores();
  await signIn(school);
  await school.answer({
    path: "api/app/user/classCalendar/7000205",
    data: ["2031-03-08"],
    times: 9,
  });
  const store = new MyClassCalendarStore(7_000_205);
  await store.load();
  return { school, store };
}

test("a day never shows the lessons of another one", async () => {
  const { school, store } = await openCalendar();
  // The answer for the 8th arrives 50 ms later, when the 9th is already selected and has failed.
  // It must neither fill the list nor clear the failure.
  await school.answer({ path: lessonsOn("2031-03-08"), data: [lesson], delay: 50 });
  await school.answer({ path: lessonsOn("2031-03-09"), status: 502, text: "Bad gateway" });
  store.select("2031-03-08");
  store.select("2031-03-09");
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect([store.countText, Boolean(store.failure)]).toEqual(["03月09号", true]);

  // Trying again removes the failure and adds the count.
  await school.answer({ path: lessonsOn("2031-03-09"), data: [lesson, lesson] });
  await store.loadLessons();
  expect([store.countText, Boolean(store.failure)]).toEqual(["03月09号   当天2节课", false]);
});

test("lessons that were asked for before the learner came back don't return", async () => {
  const { school, store } = await openCalendar();
  const path = lessonsOn("2031-03-08");
  // The older request would bring two lessons after 50 ms, the newer one brings one. The count has
  // to stay at one.
  await school.answer({ path, data: [lesson, lesson], delay: 50 });
  store.select("2031-03-08");
  await school.answer({ path, data: [lesson] });
  await store.load();
  await school.settled();
  expect(store.countText).toBe("03月08号   当天1节课");
});

test("another month is loaded once, though the calendar reports it twice", async () => {
  const { school, store } = await openCalendar();
  await school.forgetRequests();
  // `select` leaves the month alone, so the first report still finds April new and loads its days.
  // The second finds nothing changed, which makes two requests in all.
  store.select("2031-04-01");
  store.showMonth(dateOf("2031-04-01"));
  store.showMonth(dateOf("2031-04-01"));
  await school.settled();
  const asked = (await school.requests()).map(({ path }) => path);
  expect(asked.sort()).toEqual([
    "/api/app/user/classCalendar/7000205",
    `/${lessonsOn("2031-04-01")}`,
  ]);
  expect(store.calendarTimeDatas).toEqual({ "2031-03-08": { marked: true } });
});
