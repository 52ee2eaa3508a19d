/*
 * Runs the records screen in the test app against a school whose answers can be replaced, delayed
 * or made to fail. Each test opens the screen as a learner, acts through the visible texts and
 * checks what stands there afterwards.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { comeBack, openAsLearner, press, wait } from "../../shell/testApp";

test("a lesson is cancelled once, and stands among the cancelled ones from then on", async () => {
  const school = await openAsLearner("appointmentRecordList");
  await press("已取消");
  // One lesson is cancelled from the start. The 2 at the end is this one and the one cancelled
  // here.
  expect(screen.getAllByText(/^于.*取消$/)).toHaveLength(1);
  await press("待上课");
  const ask = "api/app/oto/cancelInvite/1/1";
  // The question fails first: the learner gets a toast, and the same button has to work again
  // after that.
  await school.answer({ path: ask, status: 502, text: "" });
  await press("取消约课");
  expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
  await school.answer({ path: ask, data: "确定取消吗？", delay: 500 });
  // The second press comes while the answer is still held back for 500 ms, and mustn't bring a
  // second question. The wait of 1000 ms outlasts that delay.
  await fireEvent.press(screen.getByText("取消约课"));
  await fireEvent.press(screen.getByText("取消约课"));
  await wait(1000);
  expect(screen.getAllByText("确定取消吗？")).toHaveLength(1);
  await press("确定", "已取消");
  expect(screen.getAllByText(/^于.*取消$/)).toHaveLength(2);
});

test("a rated lesson shows its rating, though the school doesn't repeat that it is rated", async () => {
  const school = await openAsLearner("appointmentRecordList");
  await press("已上课");
  // Leaves out `is_comment`, which `rate` needs in order to fetch the rating.
  const data = { teacher_name: "周砚", tag: [] };
  await school.answer({ path: "api/app/oto/comment/info/3", data });
  await press("已评价");
  expect(screen.getByText("老师把我的做题顺序整个改了，快了不少。")).toBeTruthy();
  expect(screen.queryByText("发布")).toBeNull();
});

test("a lesson that the school has cancelled stands among the cancelled ones when the learner comes back", async () => {
  const school = await openAsLearner("appointmentRecordList");
  // The learner cancels nothing here, so coming back has to be enough to refresh the list.
  await comeBack(() => school.change({ appointments: { 1: { cancelled_at: 1 } } }));
  expect(screen.getByText("还没有待上课记录哦")).toBeTruthy();
});
