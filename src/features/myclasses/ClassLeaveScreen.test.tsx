/*
 * Drives the leave form through the whole app against a test school. One test follows a request
 * from the empty form over a refusal to its success; the other measures the room that the page
 * leaves for the keyboard.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Keyboard } from "react-native";
import { overlays } from "../../core/dialogs/overlays";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { UPDATE_COURSE_STUDY_DETAIL } from "../../school/study/studyVocabulary";
import { openAsLearner, press, shown, wait } from "../../shell/testApp";

const LESSON = { class_id: 7_000_205, course_id: 130, course_periods_id: 1_013_006 };

test("leave is asked for once, with a reason, and again after a refusal", async () => {
  const school = await openAsLearner("classLeave", { ...LESSON, is_approve: "1" });
  const reloads = jest.fn();
  const subscription = addEventListener(UPDATE_COURSE_STUDY_DETAIL, reloads);
  expect(screen.getByText("请假需要班主任审核，确定请假吗？")).toBeTruthy();
  await press("提交");
  expect(overlays.toast?.text).toBe("请输入请假原因");

  // This answer is a refusal. The form has to stay open and keep the typed reason, so that the
  // learner can send it again.
  await school.answer({ path: "api/app/leave", code: 201, msg: "班主任不在线" });
  const reason = screen.getByPlaceholderText("请输入请假原因");
  await fireEvent.changeText(reason, "参加运动会");
  await press("提交");
  expect([shown(), reason.props.value]).toEqual(["classLeave", "参加运动会"]);

  // The refused attempt is forgotten here, so that the checks below count only the second one.
  await school.forgetRequests();
  reloads.mockClear();
  // The delay keeps the first request under way while the button is pressed again. Waiting 1000 ms
  // then outlasts its 500 ms, and just one request may have been sent.
  await school.answer({ path: "api/app/leave", delay: 500 });
  await fireEvent.press(screen.getByText("提交"));
  await fireEvent.press(screen.getByText("提交"));
  await wait(1000);
  const sent = await school.requests("POST", "/api/app/leave");
  expect(sent.map(({ body }) => body)).toEqual([{ leave_cause: "参加运动会", uid: 1, ...LESSON }]);
  expect([shown(), overlays.toast?.text]).toEqual(["index", "请假申请提交成功"]);
  expect(reloads).toHaveBeenCalledTimes(1);
  subscription.remove();
});

test("the page ends above the keyboard, and with it the button", async () => {
  await openAsLearner("classLeave", LESSON);
  let page = screen.getByText("提交").parent;
  // The page is recognised as the nearest view around the button that dismisses the keyboard on
  // release.
  while (page && page.props.onResponderRelease !== Keyboard.dismiss) page = page.parent;
  if (!page) throw new Error("Nothing makes room for the keyboard");
  await fireEvent(page, "layout", { nativeEvent: { layout: { x: 0, y: 0, height: 800 } } });
  const endCoordinates = { screenX: 0, screenY: 500, width: 375, height: 276 };
  await act(async () => void DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates }));
  // The page ends at 800 and the keyboard begins at 500, so the last child must fill 800 - 500 =
  // 300. The keyboard's own height of 276 would be too little.
  expect(page.children.at(-1)).toMatchObject({ props: { style: { height: 300 } } });
});
