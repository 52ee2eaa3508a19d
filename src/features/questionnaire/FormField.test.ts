/*
 * Checks FormField without any page: a field is built from a record like the school's, then read
 * through isComplete or turned back by toAnswer. No draft is attached, so answers stay in the
 * field itself.
 */
import type { PlainRecord } from "../../core/beans";
import { FormField, AttrValTypeEnum as Kind } from "./FormField";

const options = [
  { id: 1, content: "甲" },
  { id: 2, content: "乙" },
  { id: 0, content: "" },
];
const field = (component_type: number, fields: PlainRecord = {}) =>
  new FormField({ id: 7, component_type, is_required: 1, options, ...fields });

test.each<[string, FormField, boolean]>([
  ["ten digits", field(Kind.MOBILE, { user_answer: "1380000000" }), false],
  ["eleven characters", field(Kind.MOBILE, { user_answer: "+86 138 000" }), true],
  ["a mail address", field(Kind.MAIL, { user_answer: "li.na-1@mail.school.cn" }), true],
  ["one without a domain", field(Kind.MAIL, { user_answer: "li@cn" }), false],
  ["one with a long ending", field(Kind.MAIL, { user_answer: "li@school.email" }), false],
  ["17 characters of an ID", field(Kind.ID, { user_answer: "1".repeat(17) }), false],
  ["an ID", field(Kind.ID, { user_answer: `${"1".repeat(17)}X` }), true],
  ["another option", field(Kind.PULLSINGLECHOICE, { user_answer: 0 }), true],
  ["no option", field(Kind.MULTIPLECHOICE, { user_answer: "" }), false],
  ["no stars", field(Kind.GRADE, { user_answer: 0 }), false],
  ["a district alone", field(Kind.ADDRESS, { user_answer: "浙江省杭州市" }), false],
  ["a whole address", field(Kind.ADDRESS, { user_answer: "浙江省", address: "1号" }), true],
  ["nothing to fill in", field(Kind.PARAGRAPHS), true],
  ["no text", field(Kind.SINGLELINETEXT), false],
  ["nothing that is needed", field(Kind.MAIL, { is_required: 0, user_answer: "?" }), true],
])("%s: complete %#", (_, { isComplete }, expected) => {
  expect(isComplete).toBe(expected);
});

test("options are sent in the order in which they were chosen, with the text beside them", () => {
  const several = field(Kind.PULLMULTIPLECHOICE, { options: JSON.stringify(options), tips: "t" });
  // The second 1 takes that option back: 0, then 0,1, then 0,1,2, then 0,2.
  for (const id of [0, 1, 2, 1]) several.select(id);
  several.writeOther("丙");
  expect(several.toAnswer()).toEqual({
    id: 7,
    component_id: 7,
    component_type: 6,
    is_required: 1,
    tips: "t",
    options,
    user_answer: "0,2",
    checkItem: [
      { id: 0, content: "丙" },
      { id: 2, content: "乙" },
    ],
    other: "丙",
  });
});

/**
 * Beyond 2^53, where a number would lose its last digits; the id has to stay text from the record
 * to the answer.
 */
const LONG = "1795330124886245378";

// toMatchObject compares only the named fields. A single choice is sent as its id with the
// option's text, several as ids joined by commas, and stars not given yet as 0.
test.each<[string, FormField, PlainRecord]>([
  [
    "one option",
    field(Kind.SINGLECHOICE, { user_answer: "2" }),
    { user_answer: 2, checkItem: "乙" },
  ],
  [
    "an option whose id is too long for a number",
    field(Kind.SINGLECHOICE, { user_answer: LONG, options: [{ id: LONG, content: "丙" }] }),
    { user_answer: LONG, checkItem: "丙" },
  ],
  ["several", field(Kind.MULTIPLECHOICE, { user_answer: "2,1" }), { user_answer: "2,1" }],
  ["stars", field(Kind.GRADE), { user_answer: 0, options: [1, 2, 3, 4, 5] }],
])("an answer that the school has stored is sent back unchanged: %s", (_, stored, expected) => {
  expect(stored.toAnswer()).toMatchObject(expected);
});

test("a date that the school has stored in milliseconds is the same day wherever the learner is", () => {
  jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(300);
  // Midnight in UTC+8 is still 2 February in a zone 300 minutes behind UTC, yet the 3rd is
  // expected.
  const stored = field(Kind.DATE, { user_answer: Date.parse("2001-02-03T00:00+08:00") });
  expect(stored.toAnswer()).toMatchObject({ user_answer: "2001-02-03" });
});

test("an option that the school has taken away since isn't chosen any more", () => {
  // No option has the id 3, so `chosen` leaves it out and only 1 is sent.
  const several = field(Kind.MULTIPLECHOICE, { user_answer: "1,3" });
  expect(several.toAnswer()).toMatchObject({ user_answer: "1" });
});
