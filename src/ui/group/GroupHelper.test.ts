import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores } from "../../school/testStores";
import { GroupHelper } from "./GroupHelper";

const path = "api/app/checkSpell/2/0";
const opened = jest.spyOn(globalRouter, "redirect").mockImplementation();
afterEach(() => jest.useRealTimers());

test("a free way to a new group", async () => {
  const { school } = openStores();
  await school.answer({ path, data: {} });
  expect(await GroupHelper.CheckSpell({ spell_id: 2 })).toBe(true);
});

test("an unpaid order stands in the way, and opens once its message can be read", async () => {
  const { school } = openStores();
  const msg = JSON.stringify({ msg: "您有未支付的拼团订单", data: { order_id: 77 } });
  await school.answer({ path, code: 203, msg });
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick"] });
  expect(await GroupHelper.CheckSpell({ spell_id: 2 })).toBe(false);
  expect(overlays.toast?.text).toBe("您有未支付的拼团订单");
  expect(opened).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(opened).toHaveBeenCalledWith("orderDetail", { order_id: 77, order_type: 5 });
});

test("any other refusal goes to the caller", async () => {
  const { school } = openStores();
  await school.answer({ path, code: 203, msg: "拼团已结束" });
  await expect(GroupHelper.CheckSpell({ spell_id: 2 })).rejects.toMatchObject({ code: 203 });
});
