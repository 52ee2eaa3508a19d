/*
 * Checks which route and params a push payload leads to. The opening itself is stubbed, so nothing
 * here depends on tabs or sign-in.
 */
import { MainRouterHelper } from "./MainRouterHelper";
import { handlePushMessageRouter } from "./pushTargets";

const open = jest.spyOn(MainRouterHelper, "pushMessageRouter").mockReturnValue();
// Clearing forgets the calls but keeps the stub in place.
beforeEach(() => open.mockClear());

// `jump_type` may be text or a number, the id passes through as it came, and a payload may be JSON
// text.
test.each([
  [{ template_type: "detail", jump_type: "2", id: 7 }, ["goodsDetail", { id: 7 }]],
  [{ template_type: "detail", jump_type: 4, id: "7" }, ["libraryDetail", { id: "7" }]],
  [
    { template_type: "oto_connect_new_msg", id: 3, teacher_id: 4 },
    ["communicate", { id: 3, teacher_id: 4 }],
  ],
  ['{"template_type":"order_no_pay","order_type":2}', ["orderList", { order_type: 2 }]],
  [{ template_type: "system_message" }, ["messageList"]],
])("%j opens %j", (message, target) => {
  handlePushMessageRouter(message);
  expect(open.mock.calls).toEqual([target]);
});

test.each([
  undefined,
  {},
  { template_type: "SYSTEM_MESSAGE" },
  { template_type: "detail", jump_type: 0, id: 7 },
])("%j opens nothing", (message) => {
  handlePushMessageRouter(message);
  expect(open).not.toHaveBeenCalled();
});
