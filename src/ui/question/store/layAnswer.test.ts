/*
 * Runs layAnswer on three versions of an answer: the one before, this device's own and the
 * school's. The first table marks the own answer as touched; the second leaves that out, as for
 * one that an earlier visit has left. A result of undefined means that the school's answer stays.
 */
import { QuestionTypeKey } from "../../../school/practise/practiseVocabulary";
import { readQuestion } from "../../../school/practise/questionBeans";
import { layAnswer } from "./layAnswer";

const { SINGLECHOICE, FILLBLANK, BRIEFANSWER } = QuestionTypeKey;

const essay = (content: string, ...images: string[]) => JSON.stringify({ content, images });
const stored = (user_answer: string, attachments = "") => ({ user_answer, attachments });

// In the last row /0.png goes because it was there before and is missing here, /1.png stays
// because it is new at the school, and /2.png is added from here.
test.each([
  ["nothing was changed here", SINGLECHOICE, ["", ""], "2", undefined],
  ["nothing was changed anywhere", SINGLECHOICE, ["", ""], "", ""],
  ["both have chosen", SINGLECHOICE, ["", "1"], "2", "1"],
  [
    "one has written on, the other has added a picture",
    BRIEFANSWER,
    [essay("a"), essay("ab")],
    essay("a", "/1.png"),
    essay("ab", "/1.png"),
  ],
  [
    "both have added a picture, and one has removed one",
    BRIEFANSWER,
    [essay("", "/0.png"), essay("", "/2.png")],
    essay("", "/0.png", "/1.png"),
    essay("", "/1.png", "/2.png"),
  ],
])("%s", (_, ques_type, [before = "", mine = ""], theirs, laid) => {
  const question = readQuestion({ ques_type, ...stored(theirs) });
  const own = { ...saved(mine), before: [stored(before)], isTouched: true };
  expect(layAnswer(own, question)?.user_answer).toBe(laid);
});

const saved = (user_answer: string) => ({
  ...{ report_id: 7, question_id: 1, answer_time: 0, is_confirm: 0 },
  ...stored(user_answer),
});

// Untouched, the own choice wins only if the school's equals one of those before: "3" is among ""
// and "3", so "1" is laid, while "2" is unknown and stays.
test.each([
  ["nobody has changed it elsewhere", SINGLECHOICE, [""], "", "1"],
  ["another device has answered since", SINGLECHOICE, [""], "2", undefined],
  ["an earlier answer of this device has arrived late", SINGLECHOICE, ["", "3"], "3", "1"],
  ["the school has taken the spaces off the last one", FILLBLANK, ["a "], "a", "1"],
  [
    "another device has added a picture since",
    BRIEFANSWER,
    [essay("a")],
    essay("a", "/1.png"),
    essay("1", "/1.png"),
  ],
])("an answer that has waited, where %s", (_, ques_type, before, theirs, laid) => {
  const question = readQuestion({ ques_type, ...stored(theirs) });
  const mine = ques_type === BRIEFANSWER ? essay("1") : "1";
  const own = { ...saved(mine), before: before.map((text) => stored(text)) };
  expect(layAnswer(own, question)?.user_answer).toBe(laid);
});
