/*
 * Drives the questionnaire from its route to the stored and sent answers, with a test school in
 * place of the server. Forms are opened by code but sent to the questionnaire's id, and unsent
 * answers are kept in a draft that depends on who is signed in. Several tests leave the form and
 * open it again by redirect, because a fresh page shows what was really kept.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { toRecord } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../../school/globalStore";
import { unsentKey } from "../../school/session/unsentWork";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, press, wait } from "../../shell/testApp";

test("the first field without an answer is named; a complete form leads to the school's thanks", async () => {
  const { school } = openStores();
  await openScreen("questionnaire", { code_num: "plan", share_source: "1", from: "singlemessage" });
  // Nothing is filled in yet, so the message names the first required field.
  await press("提交");
  expect(overlays.toast?.text).toBe("请完善怎么称呼你？");
  await fireEvent.changeText(screen.getByLabelText("怎么称呼你？"), "李娜");
  await fireEvent.changeText(screen.getByLabelText("手机号"), "13800000001");
  await press("在职");
  await fireEvent.press(screen.getByLabelText("每天能学多久？"));
  await press("一小时");
  await fireEvent.press(screen.getByLabelText("4星"));
  await press("提交");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "questionnaireSuccess",
    params: { code: "plan" },
  });
  expect(screen.getByText(/^谢谢你！/)).toBeTruthy();
  // The path holds the id 18001, not the code plan, and the answers travel as JSON text inside the
  // body.
  const [sent] = await school.requests("POST", "/api/app/investigate/submit/18001");
  const list = JSON.parse(String(toRecord(sent?.body).list));
  expect(list).toHaveLength(14);
  expect(list[11]).toMatchObject({ component_id: 1800111, user_answer: "3.5" });

  // Sending has ended the draft: the form opened again starts without the name.
  await act(async () => globalRouter.follow("questionnaire", { code: "plan" }, "redirect"));
  await wait(1000);
  expect(screen.getByLabelText("怎么称呼你？").props.value).toBe("");
});

test("where the school sends no questionnaire, the learner can try again", async () => {
  const { school } = openStores();
  // Staged for one request only: the retry gets the usual questionnaire.
  await school.answer({ path: "api/app/investigate/plan", data: "nonsense" });
  await openScreen("questionnaire", { code: "plan" });
  await press("重试");
  expect(screen.getByLabelText("怎么称呼你？")).toBeTruthy();
});

test("without the school's thanks the learner still reads that all was sent", async () => {
  const { school } = openStores();
  // The success page asks the same path, and this failure must not hide that the answers were
  // sent.
  await school.answer({ path: "api/app/investigate/plan", status: 502 });
  await openScreen("questionnaireSuccess", { code: "plan" });
  // In the title bar and on the page.
  expect(screen.getAllByText("提交成功")).toHaveLength(2);
});

test("a learner who comes back to the form sends it a second time only with other answers", async () => {
  const { school } = openStores();
  await openScreen("questionnaire", { code: "class" });
  await fireEvent.press(screen.getByLabelText("4星"));
  await press("提交");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  // A function, since the list is read twice: one request after the unchanged second press, two
  // after the stars have changed.
  const sent = () => school.requests("POST", "/api/app/investigate/submit/18002");
  await press("提交");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(await sent()).toHaveLength(1);
  await fireEvent.press(screen.getByLabelText("2星"));
  await press("提交");
  expect(await sent()).toHaveLength(2);
});

test("answers outlive their page until they are sent, but no number of an identity card", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("questionnaire", { code: "plan" });
  await fireEvent.changeText(screen.getByLabelText("怎么称呼你？"), "李娜");
  await fireEvent.changeText(screen.getByLabelText(/身份证/), "110101199003070011");
  await press("在职");
  // Looked up in storage itself, as the identity number has to be missing there, not just on the
  // page: keepIn attaches no draft to that kind of field.
  const kept = JSON.stringify(await StorageHelper.get(unsentKey("draft_answers to plan")));
  expect(kept).toContain("李娜");
  expect(kept).not.toContain("110101199003070011");
  await act(async () => globalRouter.goBack());
  await act(async () => globalRouter.follow("questionnaire", { code: "plan" }, "redirect"));
  await wait(1000);
  expect(screen.getByLabelText("怎么称呼你？").props.value).toBe("李娜");
  expect(screen.getByRole("radio", { name: "在职" })).toBeChecked();
});

test("who opens the form after a visitor who has left it begins with an empty one", async () => {
  openStores();
  await openScreen("questionnaire", { code: "plan" });
  await fireEvent.changeText(screen.getByLabelText("怎么称呼你？"), "李娜");
  // Nobody is signed in, and a visitor's answers must not outlast leaving the page.
  await act(async () => globalRouter.goBack());
  await act(async () => globalRouter.follow("questionnaire", { code: "plan" }, "redirect"));
  await wait(1000);
  expect(screen.getByLabelText("怎么称呼你？").props.value).toBe("");
});

test("answers of a visitor who signs in are theirs from then on, and no longer a visitor's", async () => {
  const { school } = openStores();
  await openScreen("questionnaire", { code: "plan" });
  const name = () => screen.getByLabelText("怎么称呼你？");
  await fireEvent.changeText(name(), "李");
  // Signing in while the form is open hands over what is written, and the next change is kept for
  // the learner.
  await act(() => signIn(school));
  await fireEvent.changeText(name(), "李娜");
  await act(async () => globalRouter.goBack());
  await act(async () => globalRouter.follow("questionnaire", { code: "plan" }, "redirect"));
  await wait(1000);
  expect(name().props.value).toBe("李娜");
  // After signing out the form is a visitor's again, and the earlier text 李 must not come back
  // either.
  await act(async () => globalStore.accountStore.loginOut());
  await wait(1000);
  expect(name().props.value).toBe("");
});

test("a form that is only to be looked at can't be changed or sent", async () => {
  const { school } = openStores();
  await openScreen("questionnaire", { code: "class", disable: 1 });
  expect(screen.queryByLabelText("4星")).toBeNull();
  expect(screen.getByRole("button", { name: "提交" })).toBeDisabled();
  // A press on the disabled button goes nowhere; the request list shows that nothing was sent.
  await press("提交");
  expect(await school.requests("POST", "/api/app/investigate/submit/18002")).toEqual([]);
});

// The code chooses which closed questionnaire the test school sends.
test.each([
  ["soon", "该问卷调查尚未开始"],
  ["over", "该问卷调查已结束"],
  ["paused", "该问卷调查已暂停"],
])("a questionnaire that isn't open says so: %s", async (code, text) => {
  openStores();
  await openScreen("questionnaire", { code });
  expect(screen.getByText(text)).toBeTruthy();
});
