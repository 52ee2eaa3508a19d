/*
 * Opens the report and question screens inside the test app, against a school whose answers each
 * test sets first. The tests then wait for the page to settle and read what is on show. They cover
 * what depends on timing: settings that come late, a second visit, and a device clock that is
 * wrong.
 */
import { act, screen } from "@testing-library/react-native";
import { timeManager } from "../../../core/dates/timeManager";
import { closeModal } from "../../../core/dialogs/dialogs";
import { overlays } from "../../../core/dialogs/overlays";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { comeBack, has, openAsLearner, openScreen, press, wait } from "../../../shell/testApp";

test("an exam's certificate shows even if the settings come later", async () => {
  const { school } = openStores();
  // Empty settings leave the certificate switch off, so the certificate is held back although the
  // report has loaded.
  await school.answer({ path: "api/app/systemSet/available/oauthConfig", data: {} });
  await signIn(school);
  await openScreen("practiseExamReport", { id: 15102 });
  await wait(1000);
  expect(screen.queryByLabelText("证书")).toBeNull();
  // Only the settings change here. The page must show the certificate without loading the report
  // again.
  await act(async () => globalStore.configStore.setOAutoConfig({ mpLogin: { mp_switch: 1 } }));
  await wait(1000);
  expect(screen.getByLabelText("证书")).toBeTruthy();
});

test("a learner who comes back to a report reads its new marks, and sees no certificate twice", async () => {
  const school = await openAsLearner("practiseExamReport", { id: 15102 });
  await wait(1000);
  expect(screen.getByLabelText("证书")).toBeTruthy();
  // The first certificate has to be closed, or the last expectation would still find it.
  await act(async () => closeModal());
  await comeBack(async () => {
    await school.change({ exams: { 903: { test_title: "已批阅" } } });
    // The rule about scores is asked for twice, so both tries must fail. The scores stay visible
    // because the earlier answer is kept.
    await school.answer({ path: "api/app/getTestConfig/903", times: 2, status: 502, text: "" });
  });
  expect([has("已批阅"), has("客观题得分")]).toEqual([true, true]);
  expect(screen.queryByLabelText("证书")).toBeNull();
});

test("a paper is read again question by question, though a material counts its own anew", async () => {
  const { school } = openStores();
  await signIn(school);
  // Within the material sort starts again at 1. The material stands at 2, so its children fill
  // places 2 and 3 of the card, and the last question follows at 4.
  const question = (sort: number, ques_stem: string) => ({ question_type: 2, sort, ques_stem });
  const children = [question(1, "材料第一问"), question(2, "材料第二问")];
  const data = {
    card_info: [1, 2, 3, 4].map((sort) => ({ sort, status: 1 })),
    question: [question(1, "首题"), { question_type: 6, sort: 2, children }, question(4, "末题")],
  };
  await school.answer({ path: "api/app/testDetail/report/15102", data });
  await openScreen("practiseTestQuestion", { report_id: 15102, is_analysis: 1 });
  for (const text of ["首题", "材料第一问", "材料第二问", "末题"]) {
    expect(screen.getByText(text)).toBeTruthy();
    await press("下一题");
  }
  expect(overlays.toast).toBeNull();
});

// The first number sets the exam's end against the device clock, the second the school's clock
// against that end. With the device at 1000, "fast" gives an end of 940 and school time 640, so
// the exam is still open. "slow" gives 1060 and 1360, so it is over.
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
    // Restored before the expectation, so that a failure there can't leave the clock mocked for
    // later tests.
    clock.mockRestore();
    expect(has("重新考试")).toBe(is);
  },
);
