/*
 * Checks how values of attributes are turned into what the school takes and into what a row shows.
 * Saving one value sends the others along, so most cases are about the others: each must keep its
 * content in the form of its kind. The stored values are built with `plainToClass` from plain
 * fields.
 */
import { listOf, plainToClass } from "../../../core/beans";
import { AttrBean } from "../../../school/common/UserInfoBean";
import { AttrValTypeEnum as Kind } from "../../../school/common/userAttributes";
import { UserAttributeBean } from "../SettingApi";
import { entriesWith, valueText } from "./attributes";

const value = (attr_id: number, type: number, fields: object = {}) =>
  plainToClass(AttrBean, { attr_id, type, ...fields });

const area = { province_id: 1, city_id: 2, district_id: 3 };
const names = { province_name: "浙江省", city_name: "杭州市", district_name: "滨江区" };

test("a value is saved with all others, each in the fields of its kind", () => {
  // One value for each form of entry, and two dates, so that the date being saved stands beside
  // one that must stay. The last has no definition, because `known` takes only the first seven.
  const stored = [
    value(1, Kind.MULTIPLECHOICE, { attr_val: "2,5" }),
    value(2, Kind.ID, { attr_val: "330108199805200021" }),
    value(3, Kind.ADDRESS, { ...area, address: "1 号" }),
    value(4, Kind.TIMESLOT, { start_time: 10, end_time: 20 }),
    value(5, Kind.MULTIGRAPH, { attr_val: '["/a.png","/b.png"]' }),
    value(6, Kind.DATE, { attr_val: "1700000000" }),
    value(7, Kind.DATE, { attr_val: "1800000000" }),
    value(8, Kind.SINGLELINETEXT, { attr_val: "学校不再问的" }),
  ];
  const known = listOf(
    UserAttributeBean,
    stored.slice(0, 7).map(({ attr_id, type }) => ({ id: attr_id, type })),
  );
  // What goes along when value 6 is saved: 2 is missing, since ID numbers are sent only when they
  // are changed themselves; 3 comes without its `address`; 5 becomes a real list; 8 is emptied for
  // want of a definition.
  const others = [
    { attr_id: 1, attr_val_id: "2,5" },
    { attr_id: 3, type: 5, ...area },
    { attr_id: 4, start_time: 10, end_time: 20 },
    { attr_id: 5, attr_val_id: ["/a.png", "/b.png"] },
    { attr_id: 7, attr_val_id: "1800000000" },
    { attr_id: 8, attr_val_id: "" },
  ];
  expect(entriesWith(value(6, Kind.DATE, { attr_val: "5" }), stored, known)).toEqual([
    ...others,
    { attr_id: 6, attr_val_id: "5" },
  ]);
  // The address is the value being saved here, so its details go out too, and it moves to the end.
  const address = value(3, Kind.ADDRESS, { ...area, address: "2 号" });
  expect(entriesWith(address, stored, known).at(-1)).toEqual({
    attr_id: 3,
    type: 5,
    ...area,
    address: "2 号",
  });
  const number = value(2, Kind.ID, { attr_val: "11010119900101001X" });
  expect(entriesWith(number, stored, known).at(-1)).toEqual({
    attr_id: 2,
    attr_val_id: "11010119900101001X",
  });
});

/** Options of a choice. */
const options = [
  { id: 2, name: "财会" },
  { id: 5, name: "公考" },
];

// Each row has a kind, the fields as they are stored and the entry to be sent. A choice may come
// with its option's name: "公考" with id 5 must go out as "5". A single picture stored as a list
// goes out as its first path.
test.each([
  [Kind.MULTIPLECHOICE, { attr_val: "", attr_val_id: "2,5" }, { attr_val_id: "2,5" }],
  [Kind.SINGLECHOICE, { attr_val: "公考", attr_val_id: 5 }, { attr_val_id: "5" }],
  [Kind.SINGLELINETEXT, { attr_val: null, attr_val_id: "老师" }, { attr_val_id: "老师" }],
  [Kind.SINGLEGRAPH, { attr_val: '["/a.png"]' }, { attr_val_id: "/a.png" }],
  [Kind.TIMESLOT, { start_time: 10, end_time: 20 }, { start_time: 10, end_time: 20 }],
  [Kind.ADDRESS, area, { type: 5, ...area }],
])(
  "a value of kind %i that comes as %j outlives the change of another one",
  (type, fields, sent) => {
    const definitions = listOf(UserAttributeBean, [
      { id: 1, type, value: options },
      { id: 2, type: 3 },
    ]);
    const stored = [plainToClass(AttrBean, { attr_id: 1, ...fields })];
    // The saved value goes last, so the first entry is the one that had to survive.
    expect(entriesWith(value(2, Kind.SINGLELINETEXT), stored, definitions)[0]).toEqual({
      attr_id: 1,
      ...sent,
    });
  },
);

// Option 9 doesn't exist, so "2,5,9" shows two names and no trailing comma. An ID number that
// isn't there stays "" and isn't masked. 1700049600 is noon UTC on 2023-11-15, well away from a
// change of date in China.
test.each([
  [Kind.SINGLECHOICE, { attr_val: "5" }, "公考"],
  [Kind.MULTIPLECHOICE, { attr_val: "2,5,9" }, "财会,公考"],
  [Kind.ADDRESS, { ...area, ...names, address: "1 号" }, "浙江省杭州市滨江区1 号"],
  [Kind.ID, { attr_val: "11010119900101001X" }, "110****001X"],
  [Kind.ID, {}, ""],
  [Kind.DATE, { attr_val: "1700049600" }, "2023-11-15"],
  [Kind.MULTILINETEXT, { attr_val: "考\n证" }, "考\n证"],
])("a value of kind %i reads %j as %p", (type, fields, text) => {
  const attribute = plainToClass(UserAttributeBean, { id: 1, type, value: options });
  expect(valueText(attribute, value(1, type, fields))).toBe(text);
});
