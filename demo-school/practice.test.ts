/*
 * Runs practice from end to end through the school's own requests: answering, handing in, grading,
 * the limit on free answers and the unlocking of a package by an order. The tests share only the
 * two variables below, which are renewed before each of them, so they don't depend on their order.
 */
import { SchoolInMemory } from "./inMemory.ts";

let school: SchoolInMemory;
let token: string;

beforeEach(async () => {
  school = new SchoolInMemory();
  token = await school.openSession(2);
});

const ask = (method: string, path: string, body?: unknown) =>
  school.ask(method, `api/app/${path}`, body, token);

test("a practice is answered, handed in and graded, and its mistakes are kept until they are removed", async () => {
  const { data: id } = await ask("POST", "practice/report", { type: 8, point_id: 13002 });
  const save = (question_id: number, user_answer: string) =>
    ask("POST", "practice/storeQuestion", {
      report_id: id,
      question_id,
      user_answer,
      answer_time: 9,
    });
  await save(12001, "1");
  await save(12002, "1");
  const card = await ask("POST", "practice/scantron", { type: 2, report_id: id });
  // The two answered questions look alike here, although one is right and one wrong: before the
  // handing in, the card doesn't tell.
  expect(card.data.list.map(({ status }: { status: number }) => status)).toEqual([2, 2, 3]);
  const open = (await ask("GET", `practice/question/${id}?page=1`)).data.list[0];
  expect([open.user_answer, "right_answer" in open]).toEqual(["1", false]);

  await ask("POST", "practice/storeReport", { id, answer_time: 30 });
  // An answer that comes after the handing in is turned down, so question 12003 stays open. It
  // still counts for the accuracy: 1 right of 3 is 33.3%, not 1 of 2.
  expect((await save(12003, "1,2,3")).code).toBe(201);
  const report = (await ask("GET", `practice/detail/${id}`)).data;
  expect(report).toMatchObject({ right_num: 1, wrong_num: 1, draft_num: 1, accuracy: "33.3%" });
  const wrong = await ask("POST", "practice/analysis", { page: 1, report_id: id, type: 2 });
  expect(wrong.data.list[0]).toMatchObject({ question_id: 12002, right_answer: [{ id: 2 }] });

  const mistakes = async () =>
    (await ask("POST", "myExam/errorRecord", { type: 1 })).data.question_num;
  expect(await mistakes()).toBe(1);
  await ask("POST", "myExam/quesRemove", { ques_id: 12002 });
  expect(await mistakes()).toBe(0);
});

test("without free answers nothing new can be answered", async () => {
  const { data: id } = await ask("POST", "practice/report", { type: 3, practise_id: 13004 });
  // Keyed by learner and kind of practice: learner 2 has one answer left for kind 3.
  await school.change({ freeAnswers: { "2-3": { left: 1 } } });
  const save = (question_id: number) =>
    ask("POST", "practice/storeQuestion", { report_id: id, question_id, user_answer: "1" });
  // The awaits run one after another, which matters here: the first save uses up the last free
  // answer, the second changes the same question and costs nothing, the third needs a new one and
  // is refused.
  const codes = [await save(12001), await save(12001), await save(12002)].map(({ code }) => code);
  expect(codes).toEqual([200, 200, 203]);
  expect((await ask("POST", "practice/report", { type: 3, practise_id: 13004 })).code).toBe(203);
});

test("a package opens its papers once it is ordered", async () => {
  const paper = { type: 2, package_id: 1102, exam_id: 14002 };
  expect((await ask("POST", "practice/report", paper)).msg).toBe("请先解锁套卷");
  const shop_infos = JSON.stringify([{ shop_id: 1102, shop_type: 21, product_number: 1 }]);
  await ask("POST", "order/downOrder", { order_type: 1, shop_infos });
  // 4 is what saleState gives for a package that the learner owns.
  expect((await ask("GET", "practice/package/1102")).data.show.type).toBe(4);
  const { data: id } = await ask("POST", "practice/report", paper);
  const { list } = (await ask("POST", "practice/scantron", { type: 2, report_id: id })).data;
  expect(list.map(({ name }: { name: string }) => name)).toEqual([
    "单项选择题",
    "多项选择题",
    "判断题",
    "填空题",
  ]);
});
