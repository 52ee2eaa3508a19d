/*
 * Drives a FilmStore by hand, calling its handlers in the order a player would fire them, against
 * a school that answers from a script. What counts is the place that onReady gives back, the
 * reports that reach the school, and the address that load gives. The reporter behind the stores
 * is one shared object, so its state passes from one store to the next within a test.
 */
import { openStores, signIn } from "../../../school/testStores";
import { FilmStore } from "./FilmStore";

const film = "api/app/getPlayToken/chapter_id=31/course_id=7";
const place = "api/app/video/time/31";

async function open(answers: [path: string, answer: object][]) {
  const { school } = openStores();
  await signIn(school);
  for (const [path, answer] of answers) await school.answer({ path, ...answer });
  return { school, store: new FilmStore("31", "7") };
}

// With a length of 100 the border lies at 95: 12 is below it and is kept, 97 is not and gives 0.
// The failed request falls back to the store's own position, which is still 0.
test.each([
  ["where the learner left it", { data: 12 }, 12],
  ["at the start, once it was seen to the end", { data: 97 }, 0],
  ["at the start, when the place is lost", { code: 500 }, 0],
])("a film begins %s", async (_, position, start) => {
  const { store } = await open([
    [film, { data: { url: "/lesson.mp4" } }],
    [place, position],
  ]);
  expect(await store.load()).toMatchObject({ url: "http://localhost/lesson.mp4" });
  expect(store.onReady(100)).toBe(start);
});

test("a film that was paused and moved keeps its new place, and counts no time for it", async () => {
  const { school, store } = await open([]);
  store.onReady(100);
  store.onPlay();
  store.onPause();
  store.onProgress(42.3, 100);
  await store.leave();
  const [report] = await school.requests("POST", "/api/app/remember/video/time");
  expect(report?.body).toEqual({ chapter_id: 31, time: 42, current_time: 0 });
});

test.each(["onPause", "onEnd"] as const)(
  "a film that stands still after %s doesn't undo what was watched elsewhere since",
  async (stop) => {
    const { school, store } = await open([["api/app/remember/video/time", { data: null }]]);
    store.onReady(100);
    store.onPlay();
    store.onProgress(6.4, 100);
    store[stop]();
    const reports = () => school.requests("POST", "/api/app/remember/video/time");
    expect(await reports()).toMatchObject([{ body: { chapter_id: 31, time: 6 } }]);
    // The first report has its answer before the learner leaves, so a second one could come from
    // leaving alone.
    await school.settled();
    await store.leave();
    expect(await reports()).toHaveLength(1);
  },
);

// Both films stop at second 42, so a reporter that compared places without the chapter would drop
// the second report.
test("a film that is paused where the one before was keeps its place, too", async () => {
  const { school, store } = await open([["api/app/remember/video/time", { data: null, times: 9 }]]);
  for (const film of [store, new FilmStore("32", "7")]) {
    film.onReady(100);
    film.onPlay();
    film.onProgress(42, 100);
    film.onPause();
    await film.leave();
  }
  const reports = await school.requests("POST", "/api/app/remember/video/time");
  expect(new Set(reports.map(({ body }) => Object(body).chapter_id))).toEqual(new Set([31, 32]));
});

// Playing clears the mark of a failure, so the first two breaks each count as a first one and keep
// the address. The third comes without playing in between and drops it. The fourth is a first
// failure of the new address, which the last load therefore gives again.
test("a micro-lesson spends one view, also when it breaks off, unless its address has run out", async () => {
  const token = "api/app/smallCourse/getPlayToken/503";
  const { school } = await open([[token, { data: { url: "/1.mp4" } }]]);
  await school.answer({ path: token, data: { url: "/2.mp4" } });
  const store = new FilmStore("503", 0, true);
  const urls: string[] = [];
  for (const isPlaying of [true, true, false, false]) {
    urls.push((await store.load()).url);
    if (isPlaying) store.onPlay();
    store.onBroken();
  }
  urls.push((await store.load()).url);
  expect(urls.map((url) => new URL(url).pathname)).toEqual([
    "/1.mp4",
    "/1.mp4",
    "/1.mp4",
    "/2.mp4",
    "/2.mp4",
  ]);
});
