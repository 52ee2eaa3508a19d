/*
 * Checks which day and week the store shows when time passes or answers arrive late. The clock is
 * faked and the school's answers can be delayed, so each test sets the order of events itself.
 */
import { timeManager } from "../../../core/dates/timeManager";
import { openStores } from "../../../school/testStores";
import { PeriodsTeacherDetailStore } from "./PeriodsTeacherDetailStore";

const SUNDAY = "2027-01-03";
const MONDAY = "2027-01-04";
const WEEK = "api/app/inviteTeacher/getInviteCourseList";

/**
 * Noon at +08:00 is 04:00 UTC, so the date is the same in both zones.
 */
const goTo = (day: string) => jest.setSystemTime(new Date(`${day}T12:00:00+08:00`));

const load = async (store: PeriodsTeacherDetailStore) => store.take(await store.load());

/** The page of a teacher as it opened on Sunday. */
async function open() {
  jest.useFakeTimers({ doNotFake: ["setImmediate", "performance"] });
  // Server time, counted in seconds, follows the faked clock, so goTo moves both together.
  jest.spyOn(timeManager, "getServerTimeSec").mockImplementation(() => Date.now() / 1000);
  goTo(SUNDAY);
  const { school } = openStores();
  const store = new PeriodsTeacherDetailStore({ teacher_id: 5 });
  await load(store);
  return { school, store };
}
afterEach(() => jest.useRealTimers());

// Sunday was today when the page opened, so it gives way to Monday. The 1st was already past then,
// so it stays selected.
test.each([
  ["today", undefined, MONDAY],
  ["a past day that the learner looks at", "2027-01-01", "2027-01-01"],
])("after a night the page shows %s, in its week", async (_, selected, shown) => {
  const { store } = await open();
  if (selected) store.select(selected);
  goTo(MONDAY);
  await load(store);
  expect(store).toMatchObject({ date: shown, today: MONDAY });
  expect(store.table.date).toContain(shown);
});

test("a late answer doesn't undo what the learner has chosen since", async () => {
  const { school, store } = await open();
  const later = async (work: Promise<unknown>) => {
    await jest.advanceTimersByTimeAsync(500);
    await work;
  };
  await school.answer({ path: WEEK, delay: 500 });
  // This load asks for the week of the 3rd, but the turn reaches the 10th first, so take must drop
  // the late table.
  const loading = load(store);
  await store.turn(1);
  await later(loading);
  expect(store.date).toBe("2027-01-10");

  await school.answer({ path: WEEK, delay: 500 });
  const turn = store.turn(1);
  // Selecting makes the pending turn outdated, so its week is never shown.
  store.select("2027-01-08");
  await later(turn);
  expect(store.date).toBe("2027-01-08");
  expect(store.table.date).toContain("2027-01-08");
});
