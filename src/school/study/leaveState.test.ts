/*
 * Checks that `allow` 2 hides the offer to ask for leave, yet still shows a request already made.
 */
import { leaveState } from "./leaveState";

test.each([
  [0, 0, undefined],
  [0, 1, { text: "", button: "去请假" }],
  [0, 2, undefined],
  [1, 2, { text: "已请假，待审批", button: "" }],
  [2, 1, { text: "已请假", button: "" }],
  [3, 1, { text: "请假驳回", button: "重新请假" }],
  [4, 1, { text: "", button: "" }],
])("leave of the state %d, allowed %d", (status, allow, shown) => {
  expect(leaveState(status, allow)).toEqual(shown);
});
