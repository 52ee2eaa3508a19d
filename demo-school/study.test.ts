/*
 * Checks the school's routes, its dated records and what a learner's study brings about. Each test
 * gets a new school and session, so a rating or a watched lesson in one can't show in another.
 * Requests go through ask, which adds the API's prefix and the token. The tests of dates build
 * records from a clock set by hand and need no school.
 */
import { createClock, formatDay } from "./clock.ts";
import { createData } from "./data/index.ts";
import { SchoolInMemory } from "./inMemory.ts";
import { routes } from "./routes/index.ts";

let school: SchoolInMemory;
let token: string;

beforeEach(async () => {
  school = new SchoolInMemory();
  token = await school.openSession();
});

const ask = (method: string, path: string, body?: unknown) =>
  school.ask(method, `api/app/${path}`, body, token);

test("no request has two answers", () => {
  const names = routes.map(({ method, pattern }) => `${method} ${pattern.source}`);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

/**
 * The goods travel as a JSON string inside the JSON body, hence the encoding here.
 */
const line = JSON.stringify([{ shop_id: 114, shop_type: 99, product_number: 1 }]);

test.each<[what: string, request: string, body?: object]>([
  ["a lesson's id for its period", "POST periodsCode", { periods_id: 11001 }],
  ["a course's place in a list for the course", "GET courseInfo/basis_id=8000101"],
  ["a class on sale for the learner's own", "GET user/class/205"],
  ["an arranged lesson for the learner's seat", "GET arrange/evaluate?student_times_id=1"],
  ["an unknown kind of goods", "POST order/shopInfo", { order_type: 1, shop_infos: line }],
])("whoever sends %s is refused", async (...[, request, body]) => {
  const [method = "", path = ""] = request.split(" ");
  // The code in the body is checked, not the HTTP status, because a refusal that a route throws as
  // an Envelope goes out with status 200.
  expect((await ask(method, path, body)).code).not.toBe(200);
});

test("the lesson on air is one of today's, also just after midnight", () => {
  // Months count from 0, so this is five past midnight on 1 June. A start set more than five
  // minutes back would fall on the day before.
  const clock = createClock(new Date(2026, 5, 1, 0, 5));
  const { start_play = 0 } = createData(clock).lessons[13005] ?? {};
  expect([formatDay(start_play), start_play <= clock.now]).toEqual([clock.day(0), true]);
});

test("nothing is dated later than now, also just after midnight", () => {
  const clock = createClock(new Date(2026, 5, 1, 0, 5));
  // Gathers the kinds that hold a later record, so a failure names them. A record without
  // created_at counts as 0 and passes.
  const early = Object.entries(createData(clock)).flatMap(([kind, records]) =>
    Object.values(records as object).some(({ created_at = 0 }) => created_at > clock.now)
      ? [kind]
      : [],
  );
  expect(early).toEqual([]);
});

test("a course that was rated is rated wherever it is asked for, and earns points", async () => {
  const rating = async () => (await ask("GET", "myStudy/comment/104")).data;
  expect(await rating()).toBeNull();
  await ask("POST", "myStudy/comment", { course_id: 104, grade: 4, content: "讲得细" });
  expect((await ask("GET", "user/integral")).data).toMatchObject({ current: 1310 });
  expect(await rating()).toMatchObject({ is_comment: 1, grade: 4, content: "讲得细" });
  expect((await ask("GET", "myStudy/course/104")).data.course.is_comment).toBe(1);
});

test("a certificate comes with the last lesson that it takes, and is found with the others", async () => {
  const earned = async () => {
    const { cert } = (await ask("GET", "myStudy/course/116")).data;
    const { list } = (await ask("GET", "user/cert/1")).data;
    const names = list.map(({ name }: { name: string }) => name);
    return [cert.length, names.includes("家庭健康档案师证书")];
  };
  expect(await earned()).toEqual([0, false]);
  const lessons = Object.values((await school.data()).lessons);
  // Sent one after another, each awaited, so all lessons of the course are reported before the
  // certificate is looked for again.
  for (const { id, course_id } of lessons)
    if (course_id === 116) await ask("POST", "remember/video/time", { chapter_id: id, time: 20 });
  expect(await earned()).toEqual([1, true]);
});
