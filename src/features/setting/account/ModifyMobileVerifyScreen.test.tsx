/*
 * Runs the two steps of a change of mobile number against the test school. The screens are driven
 * through their labels and placeholders. The results are then read from three places: what is on
 * the screen, which requests the school has received, and the text of the last toast.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, wait } from "../../../shell/testApp";

test("the code is sent when the page opens, even if the number isn't known yet", async () => {
  const { school } = openStores();
  await signIn(school);
  // An empty profile has no id and no number, so the page has to fetch both before it can ask for
  // a code.
  globalStore.learner.set({ userInfo: new UserInfoBean() });
  await openScreen("modifyMobileVerify");
  await wait(1000);
  expect(screen.getByDisplayValue("13800000001")).toBeVisible();
  expect(screen.getByText(/秒后可重新获取/)).toBeVisible();
  expect(await school.requests("POST", "/api/app/user/changeMobile/code")).toHaveLength(1);
});

test("the field above the boxes isn't so transparent that an iPhone would let touches pass through it", async () => {
  await openAsLearner("modifyMobileVerify");
  const { opacity = 1 } = StyleSheet.flatten(screen.getByLabelText("验证码").props.style);
  expect(opacity).toBeGreaterThanOrEqual(0.01);
});

test.each([
  ["a number that the school has taken without an answer", "13911112222", "手机号修改成功"],
  ["the present number", "13800000001", "该手机号已绑定其他账号"],
])("%s: %s, %s", async (_, mobile, told) => {
  const school = await openAsLearner("modifyPhone", { old_sms_code: "123456" });
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), mobile);
  await fireEvent.changeText(screen.getByLabelText("验证码"), "123456");
  // The school holds the typed number before its refusal arrives. In the first row the page knew
  // another number, so the reloaded profile proves that the change went through. In the second row
  // nothing has changed, and the refusal is told.
  await school.change({ learners: { 1: { mobile } } });
  const path = "api/app/user/changeMobile/verifyNew";
  await school.answer({ path, code: 201, msg: "该手机号已绑定其他账号" });
  await press("下一步");
  expect(overlays.toast?.text).toBe(told);
});
