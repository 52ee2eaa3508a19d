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
  expect(await orFound<unknown, unknown>(change, find).catch((failure) => failure)).toBe(result);
});
