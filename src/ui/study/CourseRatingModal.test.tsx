/*
 * Drives the rating dialog as a learner would, against a test school that records requests and can
 * be told how to answer. Each test signs in, renders the dialog, presses and types, then looks at
 * the toast, the field, the callback or the requests. After a publish that sends something,
 * `school.settled()` has to be awaited before the outcome is checked.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { StudyComment } from "../../school/study/studyBeans";
import { openStores, signIn } from "../../school/testStores";
import { CourseRatingModal } from "./CourseRatingModal";

const field = () => screen.getByPlaceholderText("请输入评价内容！");
const publish = () => fireEvent.press(screen.getByText("发布"));

/**
 * Signs in before it renders, because the dialog reads a draft that belongs to the learner.
 */
async function open(course_type = 1) {
  const { school } = openStores();
  await signIn(school);
  const onDone = jest.fn();
  const data = Object.assign(new StudyComment(), { course_id: 104, course_type });
  await render(<CourseRatingModal data={data} submitCallBack={onDone} />);
  return { school, onDone };
}

// Walks through the checks in their order, stars before text, and ends by proving that none of
// these presses sent a request.
test("a rating needs stars and a text of at most 200 characters", async () => {
  const { school } = await open();
  await publish();
  expect(overlays.toast?.text).toBe("请评分");
  await fireEvent.press(screen.getByLabelText("3星"));
  await publish();
  expect(overlays.toast?.text).toBe("请输入评论内容");
  // The event reaches the handler directly, past the field's `maxLength`, so this tests the cut
  // made in the code: 250 characters become 200.
  await fireEvent.changeText(field(), "好".repeat(250));
  expect(overlays.toast?.text).toBe("评论最多200字");
  expect(field().props.value).toHaveLength(200);
  expect(await school.requests("POST", "/api/app/myStudy/comment")).toEqual([]);
});

test("a refused rating keeps its text, and can be sent again", async () => {
  const { school, onDone } = await open(10);
  await fireEvent.press(screen.getByLabelText("5星"));
  await fireEvent.changeText(field(), "很细致");
  // Serves the first publish only; the second one, with nothing retyped, succeeds.
  await school.answer({ path: "api/app/myStudy/comment", code: 201, msg: "请稍后再试" });
  await publish();
  await school.settled();
  expect([field().props.value, onDone.mock.calls]).toEqual(["很细致", []]);
  await publish();
  await school.settled();
  expect(onDone).toHaveBeenCalledWith(5, "很细致");
  // Skips the refused request and takes the second. Course type 10 is sent as type 5.
  const [, sent] = await school.requests("POST", "/api/app/myStudy/comment");
  expect(sent?.body).toEqual({ grade: 5, content: "很细致", course_id: 104, type: 5 });
});

test("a rating that the school has taken without an answer is published", async () => {
  const { school, onDone } = await open();
  await fireEvent.press(screen.getByLabelText("5星"));
  await fireEvent.changeText(field(), "很细致");
  // With `acts` the school keeps the rating although its answer is a 502, so the form has to find
  // out by asking for it.
  await school.answer({ path: "api/app/myStudy/comment", acts: true, status: 502, text: "" });
  await publish();
  await school.settled();
  expect(onDone).toHaveBeenCalledWith(5, "很细致");
});

test("what was typed waits for its learner until the school has it", async () => {
  const { school } = await open(1);
  await fireEvent.changeText(field(), "板书清楚");
  await screen.unmount();
  // Gives no `course_type`: the draft is found again by the course's id alone.
  const show = () =>
    render(<CourseRatingModal data={Object.assign(new StudyComment(), { course_id: 104 })} />);
  await show();
  expect(field().props.value).toBe("板书清楚");
  await fireEvent.press(screen.getByLabelText("5星"));
  await publish();
  await school.settled();
  await screen.unmount();
  await show();
  expect(field().props.value).toBe("");

  await fireEvent.changeText(field(), "语速快");
  await screen.unmount();
  // The same course for another learner starts with an empty field.
  await signIn(school, 2);
  await show();
  expect(field().props.value).toBe("");
});
