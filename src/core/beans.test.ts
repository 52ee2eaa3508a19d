/*
 * Feeds replies, sound and malformed, through `plainToClass` and its companions and compares what
 * the beans hold afterwards. The small classes stand for server records and have between them
 * plain defaults, nested beans and fields whose helpers read by rules of their own. Tests that
 * expect a complete file address install a host first, because a path is completed while the
 * record is read.
 */
import {
  asSent,
  beanList,
  beanOrNull,
  beansByKey,
  fileList,
  listOf,
  noFile,
  noId,
  numberOrNone,
  pageOf,
  plainToClass,
  recordOf,
  textList,
} from "./beans";
import { installTestHost } from "./host/testHost";

class Teacher {
  name = "";
}

class Ware {
  id = noId();

  /**
   * It has no setter and sits on the prototype, where `fill` looks each key up before it writes,
   * also for `Course`. An `isNew` in a reply is therefore skipped; assigning it would throw.
   */
  get isNew() {
    return this.id === 0;
  }
}

class Course extends Ware {
  title = "";
  score = 0;
  rate = asSent(0);
  teacher = new Teacher();
  lessons = beanList(Teacher);
  tags = textList("name");
  room = { name: "", seats: 0 };
  isOpen = false;
  assistant = beanOrNull(Teacher);
  byRole = beansByKey(Teacher);
  places = numberOrNone();
}

test("fills a bean and keeps the defaults of what is missing", () => {
  const course = plainToClass(Course, {
    id: 7,
    teacher: { name: "林" },
    lessons: [{ name: "周" }, 5],
  });
  expect(course).toMatchObject({ id: 7, title: "", teacher: { name: "林" }, tags: [] });
  // The 5 is no record and is dropped. `expect.any` makes sure that the other entry became a real
  // `Teacher`, not just an object with a name.
  expect(course.lessons).toEqual([expect.any(Teacher)]);
  expect(course.isNew).toBe(false);
});

test("what an answer leaves out stays as it is known, and what it empties is empty", () => {
  const known = Object.assign(new Course(), { id: 7, title: "数学", score: 5, tags: ["新"] });
  // `score` and `tags` are in the answer, so 0 and the empty list win over 5 and "新". `id` and
  // `title` are absent from it and come from `known`.
  const course = plainToClass(Course, { score: 0, tags: null }, known);
  expect(course).toEqual(Object.assign(new Course(), { id: 7, title: "数学" }));
});

test("a record needn't repeat the id by which it was asked for, but must hold something", () => {
  const ask = (reply: unknown) => recordOf(Course, reply, { id: "9" });
  expect(ask({ id: 7 }).id).toBe(7);
  expect(ask({ title: "数学" }).id).toBe(9);
  // Once read, each of these equals a fresh `Course`, so `recordOf` throws instead of putting the
  // asked id 9 on it.
  for (const empty of [null, [], {}, { id: 0, title: null }]) expect(() => ask(empty)).toThrow();
});

test.each([
  ["a text in place of the record", "oops"],
  ["null", null],
  ["fields of foreign shape", { title: null, teacher: "x", lessons: {}, tags: "a", isNew: 1 }],
])("reads %s as the defaults", (_, sent) => {
  expect(plainToClass(Course, sent)).toEqual(new Course());
});

// Each row sends one field alone, and the others must keep their defaults. An id stays a text
// where its number would not write back to the same digits: "007" would become 7. A `score` has no
// such rule, so "04" is simply 4.
test.each([
  ["id", "7", 7],
  ["id", "", 0],
  ["id", "007", "007"],
  ["id", "12345678901234567890", "12345678901234567890"],
  ["id", null, 0],
  ["id", "undefined", 0],
  ["score", "100.00", 100],
  ["score", "04", 4],
  ["score", "", 0],
  ["score", "none", 0],
  ["rate", "85.50", "85.50"],
  ["rate", null, 0],
  ["title", 7, "7"],
  ["title", "0000-00-00", ""],
  ["isOpen", "1", true],
  ["isOpen", "0", false],
  ["places", "0", 0],
  ["places", null, undefined],
  ["room", { name: null, seats: "7" }, { name: "", seats: 7 }],
  ["byRole", { first: { name: 7 }, second: null }, { first: { name: "7" } }],
  ["byRole", [], {}],
  ["tags", [null, "a", 5, { name: "b" }, {}], ["a", "5", "b"]],
  ["assistant", { name: 7 }, { name: "7" }],
  ["assistant", [], null],
  ["assistant", {}, null],
])("%s that comes as %j reads %j", (field, sent, read) => {
  expect(plainToClass(Course, { [field]: sent })).toEqual({ ...new Course(), [field]: read });
});

test("takes undeclared fields over, but no prototype", () => {
  // `JSON.parse` makes `__proto__` an ordinary key of the record, which an object literal would
  // not. `fill` finds that name on the prototype and passes over it.
  const course = plainToClass(Course, JSON.parse('{"group_info": 3, "__proto__": {"id": 9}}'));
  expect(course).toMatchObject({ group_info: 3, id: 0 });
});

test("reads lists and pages of anything", () => {
  expect(listOf(Course, { 0: {} })).toEqual([]);
  expect(pageOf(Course, null)).toEqual({
    list: [],
    current_page: 0,
    limit: 0,
    total: 0,
    last_page: 0,
  });
  expect(pageOf(Course, { list: [{ id: 2 }], total: "31" })).toMatchObject({
    list: [{ id: 2 }],
    total: 31,
  });
  expect(pageOf(Course, [{ id: 2 }])).toMatchObject({ list: [{ id: 2 }], total: 1, last_page: 0 });
  expect(listOf(Course, { list: [{ id: 2 }] })).toEqual([expect.objectContaining({ id: 2 })]);
});

class Homework {
  photo = noFile();
  sheets = fileList(";");
  pictures = fileList();
}

const WHOLE = "http://school.test/uploads/1.png";

// These go into `sheets`, which has a separator. An empty text names no file at all, but the gap
// in ";;" keeps its place as "", so that three parts stay three.
test.each([
  ["uploads/1.png", [WHOLE]],
  ["/uploads/1.png", [WHOLE]],
  ["https://cdn.test/a.png", ["https://cdn.test/a.png"]],
  ["//cdn.test/a.png", ["http://cdn.test/a.png"]],
  ["weixin://dl/chat", ["weixin://dl/chat"]],
  ["javascript:alert(1)", ["http://school.test/javascript:alert(1)"]],
  ["", []],
  [null, []],
  [
    ["uploads/1.png", { path: "/uploads/1.png" }],
    [WHOLE, WHOLE],
  ],
  ['["uploads/1.png"]', [WHOLE]],
  ["uploads/1.png;;/uploads/1.png", [WHOLE, "", WHOLE]],
])("files named as %j can be shown", (sent, files) => {
  installTestHost();
  expect(plainToClass(Homework, { sheets: sent }).sheets).toEqual(files);
});

test("a text that should have been a list of files names none", () => {
  // `pictures` has no separator, so the broken JSON stays a text and reads as no list. `sheets`
  // would have split it and taken the fragment for a path.
  expect(plainToClass(Homework, { pictures: '["uploads/1.p' }).pictures).toEqual([]);
});

test("a record that is read for another school names its files there", () => {
  // A function, since the same reply is read under two hosts. The readers of `Homework` are made
  // once and kept, yet they must look up the host at each reading.
  const read = () => plainToClass(Homework, { photo: "a.png" }).photo;
  installTestHost({ "AppActionModule.getAppNetworkHost": "https://one.test/" });
  expect(read()).toBe("https://one.test/a.png");
  installTestHost({ "AppActionModule.getAppNetworkHost": "https://two.test/" });
  expect(read()).toBe("https://two.test/a.png");
});
