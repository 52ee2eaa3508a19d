/*
 * Checks which value or failure `orFound` settles with, and that it looks only for the learner who
 * sent the change.
 */
import { httpHooks } from "./httpHooks";
import { UnansweredChange } from "./NoAnswer";
import { orFound } from "./orFound";

const lost = new UnansweredChange();
const refused = { code: 301, msg: "已下架" };

test.each([
  ["answered", Promise.resolve("answer"), async () => "found", "answer"],
  ["lost, and there", Promise.reject(lost), async () => "found", "found"],
  ["lost, and not there", Promise.reject(lost), async () => undefined, lost],
  [
    "lost, and the school can't be asked",
    Promise.reject(lost),
    () => Promise.reject(refused),
    lost,
  ],
  ["refused", Promise.reject(refused), async () => "found", refused],
])("a change that is %s", async (_, change, find, result) => {
  // The `catch` turns a rejection into a value, so one comparison covers both outcomes and also
  // proves that the very same failure object comes through.
  expect(await orFound<unknown, unknown>(change, find).catch((failure) => failure)).toBe(result);
});

test("what a learner has sent is looked for in nobody else's name", async () => {
  const token = jest.spyOn(httpHooks, "token").mockReturnValue("sender");
  const find = jest.fn();
  const sent = orFound(Promise.reject(lost), find);
  // The rejection is handled only after this synchronous step, so the learner changes between
  // sending and looking.
  token.mockReturnValue("");
  await expect(sent).rejects.toBe(lost);
  expect(find).not.toHaveBeenCalled();
});
