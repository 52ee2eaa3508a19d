/*
 * Runs `GroupHelper.openGroup` for a signed-in learner against a prepared answer of the school,
 * then compares the toast and the first redirect with those expected.
 */
import { plainToClass } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { openStores, signIn } from "../../school/testStores";
import { GroupHelper } from "./GroupHelper";

/**
 * JSON inside a string, because the refusal's `msg` itself carries the order's id.
 */
const unpaid = JSON.stringify({ msg: "您有未支付的拼团订单", data: { order_id: 77 } });

test.each([
  ["no obstacle", {}, undefined, ["payConfirm", { id: 108, type: 1, spell_id: 2, group_id: 0 }]],
  [
    "an unpaid order opens, once its message was read",
    { code: 203, msg: unpaid },
    "您有未支付的拼团订单",
    ["orderDetail", { order_id: 77, order_type: 5 }],
  ],
  ["any other refusal is told", { code: 203, msg: "拼团已结束" }, "拼团已结束", undefined],
])("opening a group: %s", async (_, answer, toast, target) => {
  const { school } = openStores();
  await signIn(school);
  // The router is shared by all rows; without the reset, the first call could be an earlier row's.
  const opened = jest.spyOn(globalRouter, "redirect").mockReset().mockImplementation();
  await school.answer({ path: "api/app/checkSpell/2/0", data: {}, ...answer });
  // Id 2 and the new group's 0 make up the path answered above.
  const offer = plainToClass(GroupBuyInfoBean, { id: 2 });
  await GroupHelper.openGroup(offer, { id: 108, type: 1 });
  expect([overlays.toast?.text, opened.mock.calls[0]]).toEqual([toast, target]);
});
