/*
 * Runs the address pages inside the whole app against a test school, from the list to the form and
 * back. The tests follow what is typed into a new address: where it is kept, when it is dropped,
 * and which request finally carries it. Each test signs in as a learner and opens the list first.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { unsentKey } from "../../school/session/unsentWork";
import { openAsLearner, press, shown, wait } from "../../shell/testApp";

test("a new address outlives its page and the app until it is saved", async () => {
  const school = await openAsLearner("addressList");
  await school.answer({ path: "api/app/address", method: "POST", data: null });
  const kept = () => StorageHelper.get(unsentKey("draft_new address"));
  const typed = () => screen.getByLabelText("姓名").props.value;
  await press("添加新地址");
  await fireEvent.changeText(screen.getByLabelText("姓名"), "林妈妈");
  await fireEvent.changeText(screen.getByLabelText("手机号"), "13900000001");
  expect(await kept()).toMatchObject({ user_name: "林妈妈", mobile: "13900000001" });
  await act(async () => globalRouter.goBack());
  await press("添加新地址");
  expect(typed()).toBe("林妈妈");
  await press("保存");
  // Saving must both lead back to the list and remove the stored draft; the form opened next is
  // empty for that reason.
  expect([shown(), await kept()]).toEqual(["addressList", null]);
  await press("添加新地址");
  expect(typed()).toBe("");
});

test("an order whose address isn't in the list gets another one, whatever was begun for the list", async () => {
  const school = await openAsLearner("addressList");
  await press("添加新地址");
  await fireEvent.changeText(screen.getByLabelText("姓名"), "林妈妈");
  // With an order's id the form uses no draft, so the name typed for the list must not turn up
  // here.
  await act(async () => globalRouter.replace("addressEdit", { id: 0, orderId: 2 }));
  await wait(1000);
  expect(screen.getByLabelText("姓名").props.value).toBe("");
  await fireEvent.changeText(screen.getByLabelText("手机号"), "13900000001");
  await press("保存");
  expect(await school.requests("PUT", "/api/app/myOrder/address/modify/2")).toHaveLength(1);
});

test("a learner who goes back while an address is saved isn't taken back once more", async () => {
  const school = await openAsLearner("addressList");
  await press("添加新地址");
  await fireEvent.changeText(screen.getByLabelText("手机号"), "13900000001");
  await school.answer({ path: "api/app/address", method: "POST", data: null, delay: 2000 });
  await fireEvent.press(screen.getByLabelText("设为默认地址"));
  await fireEvent.press(screen.getByText("保存"));
  await act(async () => globalRouter.goBack());
  // Outlasts the answer's delay of 2000, so a second step back would have happened by the time the
  // page is checked.
  await wait(3000);
  expect(shown()).toBe("addressList");
  const [saved] = await school.requests("POST", "/api/app/address");
  expect(saved?.body).toMatchObject({ is_default: 1 });
});
