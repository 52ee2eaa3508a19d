/*
 * Runs the comment list on the stores from `openStores`, signed in as the author of the first
 * comment, so that the menus for one's own comment and for somebody else's can both be tried. The
 * tests open the list and press menu entries through shared helpers, which wait for what they need
 * to appear on the screen.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { pageOf } from "../../core/beans";
import { copyText } from "../../core/host/copyText";
import { Http } from "../../core/http/Http";
import { globalRouter } from "../../core/router/RouterManager";
import { CommentBean } from "../../school/common/CommentBean";
import { CommentType } from "../../school/common/constants";
import { openStores, signIn } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { CommentList } from "./CommentList";

jest.mock("../../core/host/copyText");

const AUTHOR = 2;
/**
 * Has a tag and an entity, both of which must be shown and copied as plain characters: the tests
 * look for exactly this string.
 */
const HTML = "<b>很好</b> &amp; 便宜";

beforeEach(async () => {
  jest.useFakeTimers();
  const { school } = openStores();
  await school.change({ comments: { 1: { content: HTML } } });
  await signIn(school, AUTHOR);
});
afterEach(() => jest.useRealTimers());

async function open(type: number = CommentType.COURSE) {
  const fetchPage = async (page: number) =>
    pageOf(CommentBean, await Http.postToRead("api/app/courseComment", { id: 101, page }));
  await render(
    <Provider>
      <CommentList type={type} onFetch={fetchPage} />
    </Provider>,
  );
  // Waiting for the first comment makes sure that page 1 is drawn before a test looks at anything.
  await screen.findByText(HTML);
}

/** Presses something once the dialog before it has closed. */
const press = async (name: string) => fireEvent.press(await screen.findByText(name));

/**
 * `comment` is the place in the list, counted from 0, and not the id of a comment.
 */
async function choose(name: string, comment = 0) {
  const menus = await screen.findAllByLabelText("更多操作");
  await fireEvent.press(menus[comment] as never);
  await press(name);
}

// Page 1 averages 4.8. Loading more replaces that by 4.0, the average of the new page alone, while
// the count stays at the total of 6.
test("the average is that of the last page, the number that of all", async () => {
  await open();
  expect(screen.queryByText("4.8")).not.toBeNull();
  expect(screen.queryByText("共有6条评价")).not.toBeNull();
  await press("点击加载更多");
  await screen.findByText("4.0");
  expect(screen.queryByText("共有6条评价")).not.toBeNull();
});

test("teachers aren't summed up", async () => {
  await open(CommentType.TEACHER);
  expect(screen.queryByText("满分")).toBeNull();
});

test("one's own comment can be copied and, once confirmed, deleted", async () => {
  await open();
  await choose("复制");
  expect(copyText).toHaveBeenCalledWith(HTML);

  // The first round cancels and must leave the comment in place. The second confirms, and the list
  // that is then fetched again counts 5 in place of 6.
  await choose("删除");
  await press("取消");
  await screen.findByText(HTML);
  await choose("删除");
  await press("确定");
  await screen.findByText("共有5条评价");
  expect(screen.queryByText(HTML)).toBeNull();
});

test("without the last comment nothing is summed up", async () => {
  const { school } = openStores();
  const { comments } = await school.data();
  // All comments but the first are set to null, which leaves a list of one.
  const others = Object.keys(comments).filter((id) => id !== "1");
  await school.change({
    comments: { 1: { content: HTML }, ...Object.fromEntries(others.map((id) => [id, null])) },
  });
  await signIn(school, AUTHOR);
  await open();
  await screen.findByText("共有1条评价");
  await choose("删除");
  await press("确定");
  await screen.findByText("暂无数据");
  // The empty first page clears the summary, so the head with the count goes as well.
  expect(screen.queryByText(/^共有/)).toBeNull();
});

test("the comment of somebody else can be reported", async () => {
  const push = jest.spyOn(globalRouter, "push").mockImplementation(() => {});
  await open();
  await choose("举报", 1);
  expect(push.mock.calls).toEqual([["tip", { id: 2, type: CommentType.COURSE }]]);
  expect(screen.queryByText("删除")).toBeNull();
});
