import { act, screen } from "@testing-library/react-native";
import { timeManager } from "../../../core/dates/timeManager";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { has, openScreen, wait } from "../../../shell/testApp";

test("an exam's certificate shows even if the settings come later", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/systemSet/available/oauthConfig", data: {} });
  await signIn(school);
  await openScreen("practiseExamReport", { id: 15102 });
  await wait(1000);
  expect(screen.queryByLabelText("证书")).toBeNull();
  await act(async () => globalStore.configStore.setOAutoConfig({ mpLogin: { mp_switch: 1 } }));
  await wait(1000);
  expect(screen.getByLabelText("证书")).toBeTruthy();
});

test.each([
  ["fast", -60, -300, true],
  ["slow", 60, 300, false],
])(
  "on a device whose clock is %s an exam is offered again until it ends",
  async (_, end, now, is) => {
    const { school } = openStores();
    await signIn(school);
    const end_time = Math.floor(Date.now() / 1000) + end;
    const data = { id: 15102, test_id: 907, test_status: 1, end_time };
    await school.answer({ path: "api/app/testDetail/getTestReport", data, times: 3 });
    const clock = jest.spyOn(timeManager, "getServerTimeSec").mockReturnValue(end_time + now);
    await openScreen("practiseExamReport", { id: 15102 });
    await wait(1000);
    clock.mockRestore();
    expect(has("重新考试")).toBe(is);
  },
);
