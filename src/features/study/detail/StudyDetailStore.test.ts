/*
 * Runs the store of a studied course against a school held in memory. A test first queues answers
 * by path, then lets the store ask for them, and reads the outline, the marked lesson or the
 * certificates that result. `load` does this once with a signed-in learner and hands back both
 * store and school, so that a test can queue a further detail and renew. Each renewal needs its
 * own answers queued beforehand, as the test of a failed reload shows. The later tests set up the
 * school themselves, because they need delays, failures or other courses.
 */
import { autorun } from "mobx";
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { BROKEN } from "../../../core/http/askTwice";
import { StudyApi } from "../../../school/study/StudyApi";
import { openStores, signIn } from "../../../school/testStores";
import { StudyDetailStore } from "./StudyDetailStore";

/**
 * The period differs from the lesson's own id, so that a mix-up of the two would show: lesson 11
 * has period 511.
 */
const lessons = (...ids: number[]) => ids.map((id) => ({ id, period_id: id + 500, play_type: 0 }));
const chapters = [
  { title: "一", child: lessons(11, 12) },
  { title: "二", child: lessons(21, 22) },
  { title: "三", child: lessons(31) },
];

/**
 * `load` only returns the detail and `setDetail` puts it into the store. When the load rejects,
 * the second step is never reached and the store keeps its outline.
 */
const renew = async (store: StudyDetailStore) => store.setDetail(await store.load());

async function load(detail: object, params: object = { course_id: "7" }) {
  const { school } = openStores();
  await signIn(school);
  const store = new StudyDetailStore(params);
  await answerWith(school, detail);
  await renew(store);
  return { store, school };
}

/**
 * The same detail goes to the course's path and to `periodsCode`, since the store asks for one or
 * the other, depending on whether its parameters name a lesson.
 */
async function answerWith(school: SchoolInMemory, detail: object) {
  const answers = [
    ["myStudy/course/7", detail],
    ["periodsCode", detail],
    ["myStudy/courseQrcode/7", {}],
    ["course/getTest/7", []],
    ["myStudy/comment/7", null],
  ] as const;
  for (const [path, data] of answers) await school.answer({ path: `api/app/${path}`, data });
}

/**
 * Reads `data` and not `child`, so a closed chapter counts as an empty list: with only the second
 * of three open, this gives [[], [21, 22], []].
 */
const shown = ({ sections }: StudyDetailStore) =>
  sections.map(({ data }) => data.map(({ id }) => id));

const course = { course_id: 7, course_type: 10, is_comment: 1 };

// Lesson 21 is found in the chapter at index 1, which opens. Without a last lesson the search
// gives -1, and 3 - 1 = 2 opens the third. In the third case the reply holds periods as well as
// chapters, and the periods win as one section without a title.
test.each<[string, object, number[][], boolean]>([
  ["the last lesson's chapter", { lastStudyChapterId: 21 }, [[], [21, 22], []], true],
  ["without a last lesson the last chapter", {}, [[], [], [31]], true],
  ["all lessons of a course without chapters", { periods: lessons(1, 2) }, [[1, 2]], false],
  ["nothing of a course without lessons", { chapter: [] }, [], false],
])("a course opens with %s", async (_, reply, ids, hasChapters) => {
  const { store } = await load({ course, chapter: chapters, ...reply });
  expect(shown(store)).toEqual(ids);
  expect(store.hasChapters).toBe(hasChapters);
});

test("a chapter closes and opens, even while the outline reloads, and its current lesson stays marked", async () => {
  const detail = { course, chapter: chapters, lastStudyChapterId: 21 };
  const { store, school } = await load(detail);
  for (const ids of [[], [21, 22]]) {
    // The sections are read anew in each pass: `toggle` finds its chapter by identity and puts a
    // new object in its place, so the one from the pass before would match nothing.
    const [, second] = store.sections;
    if (second) store.toggle(second);
    expect(shown(store)[1]).toEqual(ids);
  }
  expect(store.selectedId).toBe(21);

  await answerWith(school, detail);
  // Not awaited yet, so that the press falls between the request and its answer. `setDetail` reads
  // the former sections only when the answer arrives, and therefore keeps the first chapter open,
  // although the outline alone would open just the second.
  const renewal = renew(store);
  const [first] = store.sections;
  if (first) store.toggle(first);
  await renewal;
  expect(shown(store)).toEqual([[11, 12], [21, 22], []]);
});

test("the lesson is marked that was played last, be it from here or from elsewhere", async () => {
  const detail = { course, chapter: chapters, lastStudyChapterId: 21 };
  const { store, school } = await load(detail);
  let onShow: unknown;
  // Reads the mark through an observer, so the test also fails if a change of it goes unnoticed by
  // MobX.
  autorun(() => (onShow = store.selectedId));
  const pressed = store.sections[0]?.child[0];
  if (pressed) store.select(pressed);
  expect(onShow).toBe(11);
  // The school still naming 21 has nothing new to say, so the pressed 11 stays marked. When it
  // names 22, the press is dropped and 22 takes over.
  for (const [lastStudyChapterId, marked] of [
    [21, 11],
    [22, 22],
  ]) {
    await answerWith(school, { ...detail, lastStudyChapterId });
    await renew(store);
    expect(onShow).toBe(marked);
  }
});

test("lessons can be reached when no chapter has a name", async () => {
  const { store } = await load({ course, chapter: chapters.map(({ child }) => ({ child })) });
  expect(store.hasChapters).toBe(true);
  expect(store.sections.map(({ title }) => title)).toEqual(["第1章", "第2章", "第3章"]);
});

test("a course to read shows no progress, and is rated as a course of its kind", async () => {
  const { store } = await load({ course, periods: lessons(1) });
  expect(store.showProgressView).toBe(false);
  expect(store.studyComment).toMatchObject({ course_id: 7, course_type: 10, is_comment: 1 });
});

// Whichever name the school uses, the value must arrive as the lesson's `lessonId`. The link's
// "512" is text and the answer's 512 a number, so the store compares both as strings.
test.each(["period_id", "periods_id"])("a link to one lesson finds it by its %s", async (name) => {
  const chapter = [{ child: lessons(11) }, { child: [{ id: 12, [name]: 512 }] }];
  const { store } = await load({ course, chapter }, { course_id: "7", periods_id: "512" });
  expect(store.wantedLesson?.id).toBe(12);
});

test("a course doesn't wait for its exams, its code and its rating", async () => {
  const { school } = openStores();
  await signIn(school);
  // This promise never settles, so a load that waited for the code without a limit would hang
  // here. The refused exams on the next line must not make the load fail either.
  jest.spyOn(StudyApi, "getStudyCourseQrcode").mockReturnValueOnce(new Promise(() => {}));
  await school.answer({ path: "api/app/course/getTest/8", code: 201 });
  await school.answer({ path: "api/app/myStudy/course/8", data: { course, periods: lessons(1) } });
  const store = new StudyDetailStore({ course_id: "8" });
  await renew(store);
  expect(shown(store)).toEqual([[1]]);
});

test("the code of a course's group comes although an answer was lost", async () => {
  const { school } = openStores();
  await signIn(school);
  const path = "api/app/myStudy/courseQrcode/101";
  await school.answer({ path, status: 502, text: "" });
  await school.answer({ path, data: { code_type: 1 } });
  const store = new StudyDetailStore({ course_id: "101" });
  await renew(store);
  // `load` may return before the code is there, as it waits only a moment for it. The test
  // therefore gives the second attempt its time before it reads the store.
  await new Promise((resolve) => setTimeout(resolve, BROKEN));
  await school.settled();
  expect(store.courseQrcodeInfo.code_type).toBe(1);
});

test("the late answer of a first load shows the course although a reload has failed before it", async () => {
  const { school } = openStores();
  await signIn(school);
  const path = "api/app/myStudy/course/8";
  await school.answer({ path, data: { course, periods: lessons(1) }, delay: 200 });
  const store = new StudyDetailStore({ course_id: "8" });
  const first = renew(store);
  // The reload fails after 100 ms and the first load answers after 200 ms. The detail of an older
  // load is still taken over, unlike its exams, code and rating, which count only from the newest
  // load.
  await school.answer({ path, status: 502, delay: 100 });
  const loads = await Promise.allSettled([first, renew(store)]);
  expect(loads.map(({ status }) => status)).toEqual(["fulfilled", "rejected"]);
  expect(shown(store)).toEqual([[1]]);
});

test("a failed reload keeps the outline", async () => {
  const { store } = await load({ course, periods: lessons(1) });
  await expect(renew(store)).rejects.toMatchObject({ code: 201 });
  expect(shown(store)).toEqual([[1]]);
});

test("a new certificate is shown once, wherever it stands in the list", async () => {
  const [first, second] = [{ cert_name: "结业" }, { cert_name: "优秀学员" }];
  const { store, school } = await load({ course, cert: [first] });
  const names = () => store.takeCertificates().map(({ cert_name }) => cert_name);
  expect(names()).toEqual(["结业"]);
  await answerWith(school, { course, cert: [second, first] });
  await renew(store);
  // Taking the certificates also marks them as seen, so the second call comes back empty. They are
  // told apart by name: "结业" has moved to the second place and still isn't shown again.
  expect([names(), names()]).toEqual([["优秀学员"], []]);
});
