/*
 * Opens the article page in the test app and checks what a learner sees and what the school
 * receives. Some tests set the school's answer themselves before opening the page, others use the
 * article that the test school holds. They cover the comment count, an article that is gone,
 * likes, answers, and the action sheet of a comment.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { copyText } from "../../../core/host/copyText";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores } from "../../../school/testStores";
import { openAsLearner, openScreen, press, wait } from "../../../shell/testApp";

// Replaced by a mock, so that the copied text can be checked without a clipboard.
jest.mock("../../../core/host/copyText");

const ID = 801;
const open = () => openAsLearner("newsDetail", { id: ID });
/**
 * Yields null instead of throwing when no such count is shown.
 */
const comments = (number: number) => screen.queryByText(`评论 ${number}`);

// 9999 is the highest number written in full. 12,345 / 10,000 is 1.2345 and loses its last digits.
// 15,999 gives 1.5999 and must read 1.59, which proves that it is cut and not rounded to 1.60.
test.each([
  [9999, "评论 9999"],
  [12_345, "评论 1.23W"],
  [15_999, "评论 1.59W"],
])("%d comments read %s", async (comment_num, text) => {
  const { school } = openStores();
  const data = { id: ID, title: "报名", comment_num };
  // The answer has to be in place before the screen opens, as opening it sends the request.
  await school.answer({ path: "/api/app/information/detail", data });
  await openScreen("newsDetail", { id: ID });
  expect(screen.getByText(text)).toBeTruthy();
});

test("an article that is gone says so, and can be asked for again", async () => {
  const { school } = openStores();
  await school.answer({ path: "/api/app/information/detail", code: 201, msg: "资讯已下架" });
  await openScreen("newsDetail", { id: ID, share_source: "1" });
  // On the page and in a toast.
  expect(screen.getAllByText("资讯已下架")).toHaveLength(2);
  expect(screen.getByText("返回首页")).toBeTruthy();
});

test("a like is given and withdrawn", async () => {
  const school = await open();
  // Each label names the action on offer and the number before the press, so finding the second
  // one proves that the first like was counted.
  for (const label of ["点赞 326", "取消点赞 327"]) {
    await fireEvent.press(screen.getByLabelText(label));
    await wait(300);
  }
  const sent = await school.requests("GET", "/api/app/information/informationClick");
  // Query values arrive as text, hence "1" and "2".
  expect(sent.map(({ query }) => query.is_like)).toEqual(["1", "2"]);
  expect(screen.getByLabelText("点赞 326")).toBeTruthy();
});

test("an answer to a reply stands below its comment, and is counted", async () => {
  const school = await open();
  // Opens the panel through the card ground's label.
  await fireEvent.press(screen.getByLabelText(/^查看陈陈子的评论/));
  await wait(1000);
  // The panel is drawn after the article, so the last answer button on the screen belongs to its
  // last reply.
  await fireEvent.press(screen.getAllByLabelText("回复").at(-1) as never);
  await wait(500);
  await fireEvent.changeText(screen.getByLabelText(/^回复 @/), "可以");
  await press("发送");
  const [sent] = await school.requests("POST", "/api/app/informationAddComment");
  // `parent_id` is the id of the reply that was answered, not that of the comment above it.
  expect(sent?.body).toEqual({ information_id: ID, parent_id: 5, content: "可以" });
  expect(screen.getByText("共5条回复")).toBeTruthy();
  await fireEvent.press(screen.getByLabelText("关闭评论详情"));
  // The article's own count has to follow as well, since sending also loads the article again.
  expect(comments(11)).toBeTruthy();
});

test("one's own comment can be copied and deleted, another's reported", async () => {
  await open();
  const more = async (index: number) => {
    await fireEvent.press(screen.getAllByLabelText("更多操作")[index] as never);
    await wait(500);
  };
  // Sorts by time first; the index found below holds for this order alone.
  await press("按热度", "按时间");
  // Each author line ends in a full-width colon and each line has one button for more actions, so
  // the position of the name is also that of its button.
  const own = screen
    .getAllByText(/：$/)
    .findIndex((name) => name.props.children.join("").includes("林小满"));
  await more(own);
  await press("复制");
  expect(copyText).toHaveBeenCalledWith("老家和工作的城市不是一个省，选哪边领证方便？");
  // Opened again, because the next step needs the action sheet once more.
  await more(own);
  await press("删除", "确定");
  expect(comments(8)).toBeTruthy();
  await more(0);
  await press("举报");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "tip",
    params: { isVideoComment: "1" },
  });
});
