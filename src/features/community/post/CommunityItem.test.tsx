/*
 * Runs whole screens against a test school whose answers can be delayed, broken or changed, and
 * checks what becomes of likes, collections, comments and deletions. The tests compare the
 * requests that reached the school with what the screen shows. Labels carry both state and count,
 * so finding "取消点赞 4" proves that the learner likes the post and that four do in all. Many tests
 * hinge on time: the waits are set against the delay of an answer.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { closeModal } from "../../../core/dialogs/dialogs";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";
import { likeOrCollect } from "./likeOrCollect";
import { loadPost } from "./post";

/** A post of the learner's own, which others like, on the board where everybody may answer. */
const POST = 12;

const openPost = () => openAsLearner("communityPostDetail", { postId: POST, groupId: 1 });

/**
 * Leaves time for a quick answer to arrive and be drawn. Where the moment before the answer
 * matters, the tests use fireEvent directly.
 */
const tap = async (label: string | RegExp) => {
  await fireEvent.press(screen.getByLabelText(label));
  await wait(300);
};

/**
 * Needs an open editor, and replaces what stands in it.
 */
async function write(text: string) {
  await fireEvent.changeText(screen.getByLabelText("说点什么吧..."), text);
  await press("发送");
}

test("a like shows at once, and counts once however often it is pressed", async () => {
  const school = await openPost();
  // The delay keeps the first like under way when the second press comes.
  await school.answer({ path: "/api/app/community/post/like", delay: 1000 });
  const like = screen.getByLabelText("点赞 3");
  await fireEvent.press(like);
  await fireEvent.press(like);
  await wait(1500);
  expect(await school.requests("POST", "/api/app/community/post/like")).toHaveLength(1);
  expect(screen.getByText(/、.*林小满/)).toBeTruthy();
  // Three likes and this one make 4, though it was pressed twice.
  await tap("取消点赞 4");
  expect(screen.queryByText(/、.*林小满/)).toBeNull();
});

test("a like whose answer comes after a list that knows of it counts once", async () => {
  const school = await openAsLearner("communityGroupDetail", { id: 1 });
  await school.answer({ path: "/api/app/community/post/like", delay: 2000, data: null });
  await fireEvent.press(screen.getByLabelText("点赞 3"));
  // The list learns of the like before its answer is there: four likers, with the learner, 1,
  // among them. The answer after two seconds must not make it five.
  await school.change({ posts: { [POST]: { liker_ids: [5, 6, 7, 1] } } });
  await act(async () => sendEvent("communityDetail", true));
  await wait(2500);
  expect(screen.getByLabelText("取消点赞 4")).toBeTruthy();
});

test("one like or collection at a time; one whose answer is lost counts", async () => {
  const school = await openPost();
  await school.answer({ path: "/api/app/community/post/like", delay: 60_000 });
  await fireEvent.press(screen.getByLabelText("点赞 3"));
  await tap("收藏");
  // The like is still under way, so no request for the collection may go out.
  expect(await school.requests("POST", "/api/app/community/collect")).toEqual([]);
  // The school has the like though its answer is still on the way. With a single liker the label
  // must read 1, so the number has to come from the school and not from 3 + 1.
  await school.change({ posts: { [POST]: { liker_ids: [1] } } });
  await wait(31_000);
  expect(overlays.toast).toBeNull();
  expect(screen.getByLabelText("取消点赞 1")).toBeTruthy();
});

test("a like that may still arrive isn't undone by a second one unawares", async () => {
  const school = await openPost();
  await school.answer({ path: "/api/app/community/post/like", delay: 60_000 });
  await fireEvent.press(screen.getByLabelText("点赞 3"));
  // Here the school's likers weren't changed, so the like isn't found after the wait, but its
  // answer is still due at 60 seconds.
  await wait(31_000);
  await tap("点赞 3");
  // The second press brings up a question; declining it must leave the number of requests at one.
  await press("不用了");
  expect(await school.requests("POST", "/api/app/community/post/like")).toHaveLength(1);
});

test("while nobody knows whether a like went through, another post can be liked", async () => {
  const { school } = openStores();
  await signIn(school);
  const posts = [await loadPost(POST, 1), await loadPost(4, 1)];
  const lost = { status: 502, text: "" };
  await school.answer({ path: "api/app/community/post/like", acts: true, ...lost });
  // Asking for the post fails too, so it stays open whether its like counted. That must not hold
  // up post 4.
  await school.answer({ path: `api/app/community/post/${POST}`, ...lost });
  // One after the other: the first like has settled, without throwing, before the second begins.
  for (const post of posts) await likeOrCollect(post, "like");
  const liked = (await school.requests("POST", "/api/app/community/post/like")).map(
    ({ body }) => body,
  );
  expect(liked).toEqual([{ post_id: POST }, { post_id: 4 }]);
});

test("a collection is cancelled by its own id", async () => {
  const school = await openPost();
  await tap("收藏");
  // Looks up the id that the school gave the new collection, since the request to cancel must
  // carry it in its path.
  const [collection] = Object.values((await school.data()).collections).filter(
    ({ post_id }) => post_id === POST,
  );
  await tap("取消收藏");
  expect(await school.requests("PUT", `/api/app/community/collect/${collection?.id}`)).toHaveLength(
    1,
  );
  expect(screen.getByLabelText("收藏")).toBeTruthy();
});

test("what was changed on a post's page shows in the list below", async () => {
  await openAsLearner("community");
  await act(async () => routeTo("communityPostDetail", { postId: 2, groupId: 1 }));
  await wait(1200);
  // The list beneath the page can hold the same label, so the last match is taken, the one of the
  // page on top.
  await fireEvent.press(screen.getAllByLabelText("取消点赞 6").at(-1) as never);
  await wait(300);
  await act(async () => globalRouter.goBack());
  await wait(1200);
  expect(screen.queryByLabelText("取消点赞 6")).toBeNull();
});

test("a comment that the school doesn't take stays in the editor, though an equal one was just taken", async () => {
  const school = await openPost();
  await tap("评论 2");
  await write("再写一遍");
  await wait(1000);
  const path = "/api/app/community/comment";
  await school.answer({ path, method: "POST", status: 502, text: "" });
  // The first comment was taken, which raised the count from 2 to 3.
  await tap("评论 3");
  await write("再写一遍");
  // The equal comment already there must not be mistaken for the one that failed, or the editor
  // would close and the text be lost.
  expect(screen.getByDisplayValue("再写一遍")).toBeTruthy();
  await press("发送");
  await fireEvent.press(screen.getByText("再次提交", { includeHiddenElements: true }));
  await wait(1000);
  expect(screen.queryByLabelText("说点什么吧...")).toBeNull();
  // Sent again it counts as well: 2 + 1 + 1.
  expect(screen.getByLabelText("评论 4")).toBeTruthy();
});

test("a comment is sent once, also out of an editor that was closed and opened again", async () => {
  const school = await openPost();
  await school.answer({ path: "/api/app/community/comment", method: "POST", delay: 5000 });
  await tap("评论 2");
  await write("只说一次");
  await act(async () => closeModal());
  await wait(500);
  await tap("评论 2");
  // Nothing is typed again, so the text must have outlived the closing. The first request is still
  // running, and this press must not start another.
  await press("发送");
  await wait(5000);
  expect(await school.requests("POST", "/api/app/community/comment")).toHaveLength(1);
  expect(screen.queryByLabelText("说点什么吧...")).toBeNull();
  expect(screen.getByLabelText("评论 3")).toBeTruthy();
});

test("what is typed while a comment is sent stays", async () => {
  const school = await openPost();
  await school.answer({ path: "/api/app/community/comment", method: "POST", delay: 5000 });
  await tap("评论 2");
  await write("第一句");
  // Typed while the first sentence is under way; its answer must not clear or close the editor.
  await fireEvent.changeText(screen.getByLabelText("说点什么吧..."), "第二句");
  await wait(5000);
  expect(screen.getByDisplayValue("第二句")).toBeTruthy();
  await act(async () => closeModal());
  await wait(500);
  // The first sentence has been taken all the same: 2 became 3.
  expect(screen.getByLabelText("评论 3")).toBeTruthy();
});

test("a reply names whom it answers, also somebody without a nickname", async () => {
  const { school } = openStores();
  // Emptied before signing in, so that the app never gets to know a nickname.
  await school.change({ learners: { 1: { nickname: "" } } });
  await signIn(school);
  await openScreen("communityPostDetail", { postId: POST, groupId: 1 });
  await press(/哈哈哈荣幸/);
  await write("是我");
  const [sent] = await school.requests("POST", "/api/app/community/comment");
  // The request says by reply_id what is answered, so it doesn't depend on a name.
  expect(sent?.body).toMatchObject({ post_id: POST, reply_id: 17, content: "是我" });
});

// A string is looked up as the label of a button, a pattern as text on the page. The first case is
// refused a comment, the second a reply.
test.each([
  ["评论 0", 1, "暂无评论权限"],
  [/想要！/, 10, "暂无回复权限"],
])("a board that keeps learners from answering says so: %s", async (name, postId, notice) => {
  await openAsLearner("communityPostDetail", { postId, groupId: 1 });
  const entry = typeof name === "string" ? screen.getByLabelText(name) : screen.getByText(name);
  await fireEvent.press(entry);
  expect(overlays.toast?.text).toBe(notice);
});

test("in the learner's own lists everything leads to the post itself", async () => {
  const school = await openAsLearner("myCommunity");
  await press("我收藏的");
  // In this list the button doesn't cancel the collection but opens the post, hence no PUT at the
  // end.
  await fireEvent.press(screen.getAllByLabelText("取消收藏")[0] as never);
  await wait(1200);
  expect([shown(), globalRouter.getCurrentRoute()?.params]).toEqual([
    "communityPostDetail",
    { postId: 8, groupId: 3 },
  ]);
  expect(await school.requests("PUT")).toEqual([]);
});

test("a learner deletes their own post, and it is gone from the page and the lists", async () => {
  const school = await openAsLearner("myCommunity");
  await fireEvent.press(screen.getByLabelText("更多操作"));
  await wait(500);
  await press("删除", "确定");
  // Gone from the school's data first, then from what is shown.
  expect((await school.data()).posts[POST]).toBeUndefined();
  expect(screen.queryByText(/终于分清了资产和费用/)).toBeNull();
});
