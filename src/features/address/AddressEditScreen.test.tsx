import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { openAsLearner, press, shown, wait } from "../../shell/testApp";

test("a learner who goes back while an address is saved isn't taken back once more", async () => {
  const school = await openAsLearner("addressList");
  await press("添加新地址");
  await fireEvent.changeText(screen.getByLabelText("手机号"), "13900000001");
  await school.answer({ path: "api/app/address", method: "POST", data: null, delay: 2000 });
  await fireEvent.press(screen.getByLabelText("设为默认地址"));
  await fireEvent.press(screen.getByText("保存"));
  await act(async () => globalRouter.goBack());
  await wait(3000);
  expect(shown()).toBe("addressList");
  const [saved] = await school.requests("POST", "/api/app/address");
  expect(saved?.body).toMatchObject({ is_default: 1 });
});
