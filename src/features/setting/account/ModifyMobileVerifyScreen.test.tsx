import { screen } from "@testing-library/react-native";
import { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, wait } from "../../../shell/testApp";

test("the code is sent as the page opens, also where the number isn't known yet", async () => {
  const { school } = openStores();
  await signIn(school);
  globalStore.learner.set({ userInfo: new UserInfoBean() });
  await openScreen("modifyMobileVerify");
  await wait(1000);
  expect(screen.getByDisplayValue("13800000001")).toBeVisible();
  expect(screen.getByText(/秒后可重新获取/)).toBeVisible();
  expect(await school.requests("POST", "/api/app/user/changeMobile/code")).toHaveLength(1);
});
