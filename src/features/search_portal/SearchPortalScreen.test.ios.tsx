/*
 * Chooses a school on iOS straight after a first start, and checks that the app reaches its home
 * page with the loading dialog closed once.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

test("right after the installation a school opens, though its start-up tasks run twice", async () => {
  const { host, school } = openStores({ "AppActionModule.isSaasSchool": "1" });
  await openApp();
  await fireEvent.press(screen.getByText("请输入网校名称或地址"));
  // Covers the 200 ms searchDelay that the page uses outside Android.
  await wait(200);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入网校名称或地址"), "舟");
  await wait(0);
  await school.answer({ path: "api/app/startApp", data: null });
  await fireEvent.press(screen.getByText("www.xiaozhou.example"));
  await wait(1000);
  expect(shown()).toBe("index");
  expect(host.callsOf("AppActionModule.hideLoadingDialog")).toHaveLength(1);
});
