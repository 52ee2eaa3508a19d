/*
 * Checks how answers are read, changed, written and graded, and how a card is read. The answer
 * tests begin with a raw record that passes through `readQuestion`, so they cover the reading of
 * questions along with `Answer` and its kinds.
 */
import { readCard } from "../../../school/practise/cardBeans";
import { ANSWERSTATUS, QuestionTypeKey } from "../../../school/practise/practiseVocabulary";
import { readQuestion } from "../../../school/practise/questionBeans";
import { Answer } from "./Answer";

const { SINGLECHOICE, MULTIPLECHOICE, FILLBLANK, BRIEFANSWER } = QuestionTypeKey;
const { RIGHT, ERROR, NODONE, NOSUPORT } = ANSWERSTATUS;

/**
 * `ques_type` picks the kind that reads, writes and grades. Fields that a test doesn't need are
 * left out of the record.
 */
const answerTo = (record: object) => new Answer(readQuestion(record));

// The order "3,1" has to survive, and so do the empty blanks around "x". `Answer.before` starts
// with the text as written here, which should equal what the school holds.
test.each([
  [SINGLECHOICE, "2"],
  [MULTIPLECHOICE, "3,1"],
  [FILLBLANK, "@@x@@"],
  [BRIEFANSWER, '{"content":"a<b","images":["/1.png"]}'],
  [SINGLECHOICE, ""],
  [BRIEFANSWER, ""],
])("a stored answer of kind %s comes back as it was: %s", (ques_type, user_answer) => {
  expect(answerTo({ ques_type, user_answer }).text).toBe(user_answer);
});

test("an option that is taken out and chosen again comes last", () => {
  const answer = answerTo({ ques_type: MULTIPLECHOICE, user_answer: "2,1" });
  answer.toggle(2);
  // Starting from "2,1" tells adding at the end from going back to the old place, which would give
  // "2,1" again.
  expect([answer.text, answer.letters]).toEqual(["1", "A"]);
  answer.toggle(2);
  expect(answer.text).toBe("1,2");
});

test("a new fill-in has a blank for each right answer, however the school writes them", () => {
  // Both records mean two blanks; in the first, "a" and "A" are alternatives for one. `fill`
  // replaces blanks but never adds one, so "x" lands at index 1 only if that blank exists.
  const records = [{ right_answer: [["a", "A"], "b"] }, { right_answer: "a@@b" }];
  for (const record of records) {
    const answer = answerTo({ ques_type: FILLBLANK, ...record });
    answer.fill(1, "x");
    expect(answer.text).toBe("@@x");
  }
});

// An interval such as "[-1,1]" is also valid JSON, yet has to stay one answer, while '["a","b"]'
// is a list of two. The 0 must not pass for a missing answer.
test.each([
  ["[-1,1]", ["[-1,1]"]],
  ['["a","b"]', ["a", "b"]],
  ['[["[-1,1]"],5]', ["[-1,1]", "5"]],
  [
    [12, "[0,1]"],
    ["12", "[0,1]"],
  ],
  ["12", ["12"]],
  [12, ["12"]],
  [0, ["0"]],
])("a fill-in whose right answer is %j takes %j", (right_answer, blanks) => {
  const user_answer = blanks.join("@@");
  const answer = answerTo({ ques_type: FILLBLANK, right_answer, user_answer });
  expect([answer.blanks, answer.status]).toEqual([blanks, RIGHT]);
});

test("a stored answer that came as a number shows", () => {
  // Blanks are compared as strings, so 12 has to become "12" on both sides.
  const blank = { ques_type: FILLBLANK, right_answer: [12] };
  expect(answerTo({ ...blank, user_answer: 12 }).status).toBe(RIGHT);
  expect(readQuestion({ ques_type: BRIEFANSWER, right_answer: 12 }).reference).toBe("12");
});

test("what looks like the end of a blank stays inside of it", () => {
  const question = { ques_type: FILLBLANK, right_answer: ["a", "b"] };
  const answer = answerTo(question);
  // The single "@" before "b" stays. One at the end of a blank must change as well, or it would
  // run into the "@@" that follows.
  answer.fill(0, "a@b@@");
  answer.fill(1, "c");
  expect(answerTo({ ...question, user_answer: answer.text }).blanks).toEqual(["a@b＠＠", "c"]);
});

test("files go beside a short answer, which then counts as given", () => {
  // No text is given here: the file alone makes the answer count, so `text` is JSON with empty
  // content. Without the file both strings are empty again.
  const answer = answerTo({
    ques_type: BRIEFANSWER,
    attachments: '[{"name":"图.pdf","url":"/f/1","size":9}]',
  });
  expect(answer.files).toMatchObject([{ name: "图.pdf", path: "/f/1", size: 9 }]);
  expect(answer.text).toBe('{"content":"","images":[]}');
  answer.write({ files: [] });
  expect([answer.text, answer.attachments]).toEqual(["", ""]);
});

const options = '[{"id":1},{"id":2}]';
const blanks = [["a", "A"], "b"];
// The order of choosing doesn't affect the grade, but a missing option does. "@@" is two empty
// blanks and counts as not done before any grading.
test.each([
  [{ ques_type: MULTIPLECHOICE, right_answer: options, user_answer: "2,1" }, RIGHT],
  [{ ques_type: MULTIPLECHOICE, right_answer: options, user_answer: "2" }, ERROR],
  [{ ques_type: SINGLECHOICE, right_answer: [{ id: 2 }], user_answer: "" }, NODONE],
  [{ ques_type: FILLBLANK, right_answer: blanks, user_answer: "A@@b" }, RIGHT],
  [{ ques_type: FILLBLANK, right_answer: blanks, user_answer: "a@@B" }, ERROR],
  [{ ques_type: FILLBLANK, right_answer: blanks, user_answer: "@@" }, NODONE],
  [{ ques_type: BRIEFANSWER, user_answer: '{"content":"a"}' }, NOSUPORT],
])("grades %j as %s", (record, status) => {
  expect(answerTo(record).status).toBe(status);
});

test("a card is read with and without sections, each of which may count anew", () => {
  // The first item has no status and is expected to get 3.
  const [one, two] = [
    { sort: 1, child: [] },
    { sort: 2, status: 2, child: [] },
  ];
  const inSections = (last: object) => [
    { name: "单选", child: [one] },
    { name: "空" },
    { name: "多选", child: [last] },
  ];
  // The empty section adds nothing. In the last list the second section starts again at 1, and its
  // item must still come out as 2.
  for (const list of [[one, two], inSections(two), inSections({ ...two, sort: 1 })])
    expect(readCard({ list }).items).toMatchObject([
      { sort: 1, status: 3 },
      { sort: 2, status: 2 },
    ]);
  expect(readCard({ code: 203, data: null }).items).toEqual([]);
});
