import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { openAsLearner, press, wait } from "../../shell/testApp";

test("a lesson is cancelled once, and stands among the cancelled ones from then on", async () => {
  const school = await openAsLearner("appointmentRecordList");
  await press("已取消");
  expect(screen.getAllByText(/^于.*取消$/)).toHaveLength(1);
  await press("待上课");
  const ask = "api/app/oto/cancelInvite/1/1";
  await school.answer({ path: ask, status: 502, text: "" });
  await press("取消约课");
  expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
  await school.answer({ path: ask, data: "确定取消吗？", delay: 500 });
  await fireEvent.press(screen.getByText("取消约课"));
  await fireEvent.press(screen.getByText("取消约课"));
  await wait(1000);
  expect(screen.getAllByText("确定取消吗？")).toHaveLength(1);
  await press("确定", "已取消");
  expect(screen.getAllByText(/^于.*取消$/)).toHaveLength(2);
});
