/*
 * Checks which text `justMade` takes for the one just sent, and when it throws because the clocks
 * leave that open.
 */
import { timeManager } from "../core/dates/timeManager";
import { justMade } from "./justWritten";

const NOW = 1_790_000_000;
const MINUTE = 60;

test.each([
  ["that is there, is found", 0, [NOW - 5 * MINUTE, NOW + 1], NOW + 1],
  ["that isn't there, isn't", 0, [NOW - 11 * MINUTE], undefined],
  ["may be an earlier one", 0, [NOW - 3 * MINUTE], "doubt"],
  ["may be there, where the app's clock is ahead", 5 * MINUTE, [NOW + 1], "doubt"],
  ["may be there, where the app's clock is behind", -5 * MINUTE, [NOW + 1], "doubt"],
])("what the learner has just sent %s", (_, ahead, times, found) => {
  const clock = jest.spyOn(timeManager, "getServerTimeSec").mockReturnValue(NOW + ahead);
  const findNew = justMade();
  // Two seconds pass before the search. With `ahead` 0 the window runs from NOW - 5 to NOW + 7;
  // with 300 it starts at NOW + 295, so NOW + 1 is merely in doubt.
  clock.mockReturnValue(NOW + ahead + 2);
  const find = () => findNew(times.map((created_at) => ({ created_at })))?.created_at;
  if (found === "doubt") expect(find).toThrow();
  else expect(find()).toBe(found);
  clock.mockRestore();
});
