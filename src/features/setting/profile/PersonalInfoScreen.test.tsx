/*
 * Opens the personal information page in the test app and checks what it shows, sends and leaves
 * stored at the test school. Each test prepares the school's data or a failing answer before it
 * opens the page, because the profile is loaded on opening.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { dayText } from "../../../core/dates/format";
import { overlays } from "../../../core/dialogs/overlays";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, wait } from "../../../shell/testApp";

const DAY = 86400;
const now = Math.floor(Date.now() / 1000);
const [today, before] = [now, now - 10 * DAY].map(dayText);

test("the profile shows even if the school's own attributes can't be loaded", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/module/attribute/1", status: 502 });
  await openScreen("personalInformation");
  expect(screen.getByText("林小满")).toBeVisible();
});

test.each([
  ["a first day is saved", 0, [today, today], undefined],
  ["an end before the start isn't", now - 10 * DAY, ["", before], "结束日期不能早于开始日期"],
])("of a time slot %s", async (_, end_time, days, told) => {
  const { school } = openStores();
  await school.change({
    learnerAttributes: { 1: null, 2: null, 3: null, 4: null, 5: null, 6: null, 7: null },
    learners: { 1: { attr: [{ attr_id: 8, type: 8, start_time: 0, end_time }] } },
  });
  await signIn(school);
  await openScreen("personalInformation");
  const [start] = screen.getAllByText("请选择");
  await fireEvent.press(start as NonNullable<typeof start>);
  await wait(1000);
  // The wheel is confirmed untouched, which picks today as the start. With no end stored (0), the
  // end is saved as today too; with an end ten days ago, nothing is saved and the start stays 0,
  // shown as "".
  await press("确定");
  const [slot] = (await school.data()).learners[1]?.attr ?? [];
  expect([slot?.start_time, slot?.end_time].map((day) => dayText(day ?? 0))).toEqual(days);
  expect(overlays.toast?.text).toBe(told);
});

test("the wheel of a choice opens at what is stored, though its id is too long for a number", async () => {
  const { school } = openStores();
  // Both ids are above 2^53. Read as numbers, they would both become 1795330124886245376, and the
  // stored option couldn't be told from the first one.
  const [id, stored] = ["1795330124886245377", "1795330124886245378"];
  const value = [
    { id, name: "大专" },
    { id: stored, name: "本科" },
  ];
  await school.change({
    learnerAttributes: { 1: { value } },
    learners: { 1: { attr: [{ attr_id: 1, type: 1, attr_val: stored }] } },
  });
  await signIn(school);
  await openScreen("personalInformation");
  // Confirming without turning the wheel sends the option it opened at, so a wheel that fell back
  // to the first option would send the id ending in 377.
  await press("学历", "确认");
  const [saved] = await school.requests("PUT", "/api/app/user");
  expect(JSON.stringify(saved?.body)).toContain(stored);
});
