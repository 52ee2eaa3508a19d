import { openStores, signIn } from "../../../school/testStores";
import { FilmStore } from "./FilmStore";

const film = "api/app/getPlayToken/chapter_id=31/course_id=7";
const place = "api/app/video/time/31";

async function open(answers: [path: string, answer: object][]) {
  const { school } = openStores();
  await signIn(school);
  for (const [path, answer] of answers) await school.answer({ path, ...answer });
  const store = new FilmStore("31", "7");
  await store.load();
  return store;
}

test.each([
  ["where the learner left it", { data: 12 }, 12],
  ["at the start, once it was seen to the end", { data: 97 }, 0],
  ["at the start, when the place is lost", { code: 500 }, 0],
])("a film begins %s", async (_, position, start) => {
  const store = await open([
    [film, { data: { url: "/lesson.mp4" } }],
    [place, position],
  ]);
  expect(store.url).toBe("/lesson.mp4");
  expect(store.onReady(100)).toBe(start);
});

test.each([
  [{ code: 201, msg: "您还没有报名该课程" }, "您还没有报名该课程"],
  [{ data: {} }, "这节课暂时没有可以播放的视频"],
  [{ status: 502, text: "<html>" }, "请检查网络设置，或稍微再试"],
])("a film that can't be played says why (%#)", async (answer, reason) => {
  const store = await open([[film, answer]]);
  expect([store.url, store.failure]).toEqual(["", reason]);
});
