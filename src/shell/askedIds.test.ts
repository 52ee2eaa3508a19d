/*
 * Puts an id of 7 to the functions of the `Api` objects, against a school whose answer names no
 * id, and lists those whose reply holds a bean without one. What a question needs besides ids
 * isn't supplied, so some may fail; the checks by name at the end make sure that four of them did
 * reply.
 */
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { isRecord, type PlainRecord } from "../core/beans";
import { openStores } from "../school/testStores";

const SOURCES = join(__dirname, "..");

/** Every question that the app has for the school, by its name. */
const questions = readdirSync(SOURCES, { recursive: true, encoding: "utf8" })
  .filter((file) => file.endsWith("Api.ts"))
  .flatMap((file) => Object.entries<PlainRecord>(require(join(SOURCES, file))))
  .filter(([name]) => name.endsWith("Api"))
  .flatMap(([api, all]) => Object.entries(all).map(([name, ask]) => [`${api}.${name}`, ask]))
  .filter((entry): entry is [string, (...asked: unknown[]) => unknown] => !isRecord(entry[1]));

/**
 * Must not be 0, which `isNameless` takes for no id.
 */
const ID = 7;
/** The id by itself, and a record in which every field has it. */
const asked = new Proxy(
  { id: ID },
  {
    // `${asked}` and `JSON.stringify(asked)` both give 7, and so does `asked.course_id` or any
    // other field. Other symbols give false.
    get: (_, name) =>
      name === Symbol.toPrimitive || name === "toJSON" ? () => ID : typeof name === "string" && ID,
  },
);

/** What the school says of the record, but for its id. */
const told = {
  ...{ title: "a", name: "a", content: "a", cover_img: "a", order_number: "a", hw_name: "a" },
  ...{ user_name: "a", teacher_name: "a" },
};
const answer = {
  ...{ ...told, info: told, course: told, teacher: told, inviteTeacher: told },
  rabbit_activity: [],
};

/** Nobody has asked for these by their own id. */
const OTHERS = [
  ...["GroupBuyInfoBean", "ShopDisCountBean", "ShareContentBean"],
  ...["UserInfoBean", "LaunchItemBean", "PlacedOrderBean"],
];

/**
 * A bean that has no `id` field passes, and so does one that has a `teacher_id` instead.
 */
const isNameless = (bean: unknown): boolean =>
  isRecord(bean) &&
  "id" in bean &&
  !(bean.id || bean.teacher_id) &&
  !OTHERS.includes(bean.constructor.name);

test("a record has the id by which it was asked for, though no answer repeats it", async () => {
  openStores();
  // A new response for each call, since a body can be read only once.
  globalThis.fetch = async () => new Response(JSON.stringify({ code: 200, data: answer }));
  // Calling within `then` turns even an immediate throw into a rejection. The reply is then
  // undefined, which doesn't count as nameless.
  const ask = async ([name, question]: (typeof questions)[number]) => {
    // Some take more than ids.
    const reply = await Promise.resolve([asked, asked, asked])
      .then((ids) => question(...ids))
      .catch(() => undefined);
    const { info, course, teacher, inviteTeacher } = isRecord(reply) ? reply : {};
    return { name, reply, hasNone: [reply, info, course, teacher, inviteTeacher].some(isNameless) };
  };
  const replies = await Promise.all(questions.map(ask));
  // Comparing names makes a failure list the questions concerned.
  expect(replies.filter(({ hasNone }) => hasNone).map(({ name }) => name)).toEqual([]);

  const replyTo = (wanted: string) => replies.find(({ name }) => name === wanted)?.reply;
  expect(replyTo("OrderApi.getDetail")).toMatchObject({ id: ID });
  expect(replyTo("StudyApi.getMyStudyDetail")).toMatchObject({ course: { course_id: ID } });
  expect(replyTo("GroupApi.groupDetail")).toMatchObject({ group_id: ID });
  expect(replyTo("ExamApi.getAppQuestionDetail")).toMatchObject({ question_id: ID });
});
