/*
 * Checks how answers are read, sent and judged complete for each kind of detail. Every case passes
 * through readForm first, so it covers the way from the school's data to the entry that is sent
 * back.
 */
import { AttrValTypeEnum as Kind } from "../../../school/common/userAttributes";
import { chosenNames, entryOf, isAnswered, isHalf } from "./answers";
import { readForm } from "./collectBeans";

/** A detail of the school's own, as the server sends it. */
function attribute(type: number, user_value: unknown) {
  const value = [
    { id: 2, name: "财会" },
    { id: 5, name: "公考" },
  ];
  // readForm also settles which of attr_val_id and attr_val holds the answer, which a bean built
  // by hand would miss.
  const [item] = readForm({ attrs: [{ id: 7, type, value, user_value }] }).attrs;
  if (!item) throw new Error("The form lost its attribute");
  return item;
}

const area = { province_id: 1, city_id: 2, district_id: 3 };

// Each row gives the kind, the answer as received and the fields sent besides attr_id. An id of 0
// gives way to attr_val "2", and a date in seconds goes out as text.
test.each([
  [Kind.SINGLECHOICE, { attr_val_id: "2" }, { attr_val: "2" }],
  [Kind.SINGLECHOICE, { attr_val_id: 0, attr_val: "2" }, { attr_val: "2" }],
  [Kind.SINGLECHOICE, { attr_val_id: "2", attr_val: "财会" }, { attr_val: "2" }],
  [Kind.MULTIPLECHOICE, { attr_val_id: "2,5" }, { attr_val: "2,5" }],
  [Kind.SINGLELINETEXT, { attr_val_id: "老师" }, { attr_val: "老师" }],
  [Kind.MULTILINETEXT, { attr_val_id: "考\n证" }, { attr_val: "考\n证" }],
  [Kind.ADDRESS, { ...area, address: "1号" }, { ...area, address: "1号" }],
  [Kind.ID, { attr_val_id: "11010119900101001X" }, { attr_val: "11010119900101001X" }],
  [Kind.DATE, { attr_val_id: 1700000000 }, { attr_val: "1700000000" }],
  [Kind.TIMESLOT, { start_time: 1, end_time: 2 }, { start_time: 1, end_time: 2 }],
  [Kind.SINGLEGRAPH, { attr_val_id: "/a.png" }, { attr_val: "/a.png" }],
  [Kind.MULTIGRAPH, { attr_val_id: '["/a.png","/b"]' }, { attr_val: '["/a.png","/b"]' }],
  [Kind.MULTIGRAPH, { attr_val: ["/a.png", "/b"] }, { attr_val: '["/a.png","/b"]' }],
])("an answer of kind %i is sent in its own fields", (type, answer, sent) => {
  const item = attribute(type, answer);
  expect(entryOf(item)).toEqual({ attr_id: 7, ...sent });
  expect(isAnswered(item)).toBe(true);

  // An empty text in place of the answer's object must be read as no answer, whatever the kind.
  const empty = attribute(type, "");
  expect(entryOf(empty)).toBeUndefined();
  expect(isAnswered(empty)).toBe(false);
});

test("half an answer isn't enough for a required detail, though the area of an address is sent", () => {
  const slot = attribute(Kind.TIMESLOT, { start_time: 1 });
  expect([entryOf(slot), isAnswered(slot)]).toEqual([undefined, false]);
  // An area without a street is sent, because entryOf asks only for the province, but isAnswered
  // also wants the address.
  const address = attribute(Kind.ADDRESS, area);
  expect([entryOf(address), isAnswered(address)]).toEqual([
    { attr_id: 7, ...area, address: "" },
    false,
  ]);
  const pictures = attribute(Kind.MULTIGRAPH, { attr_val_id: "[]" });
  expect([entryOf(pictures), isAnswered(pictures)]).toEqual([undefined, false]);
});

// An area alone isn't half an answer, since it can be sent; a street without a province can't.
test.each([
  [Kind.TIMESLOT, { start_time: 1 }, true],
  [Kind.TIMESLOT, { end_time: 1 }, true],
  [Kind.TIMESLOT, {}, false],
  [Kind.ADDRESS, { address: "1号" }, true],
  [Kind.ADDRESS, area, false],
  [Kind.DATE, {}, false],
])("an answer of kind %i with %p waits for its other half: %p", (type, answer, isWaiting) => {
  expect(isHalf(attribute(type, answer))).toBe(isWaiting);
});

// Names follow the order of the ids. Option 9 doesn't exist, so "2,9" is shown unchanged rather
// than with one name missing.
test.each([
  ["5,2", "公考,财会"],
  ["2,9", "2,9"],
  ["", ""],
])("the choice %p reads %p", (attr_val_id, text) => {
  expect(chosenNames(attribute(Kind.MULTIPLECHOICE, { attr_val_id }))).toBe(text);
});
