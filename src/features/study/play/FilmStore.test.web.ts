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

test.each([
  ["where the learner left it", { data: 12 }, 12],
  ["at the start, once it was seen to the end", { data: 97 }, 0],
  ["at the start, when the place is lost", { code: 500 }, 0],
])("a film begins %s", async (_, position, start) => {
  const { store } = await open([
    [film, { data: { url: "/lesson.mp4" } }],
    [place, position],
  ]);
  expect(await store.load()).toMatchObject({ url: "/lesson.mp4" });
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
