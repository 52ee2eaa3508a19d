/*
 * Runs the writing page against a test school to show how long an unsent post lives: past leaving
 * the page, a refusal, a restart of the app and a second press. The tests type a post, go back and
 * open the page again through the router, then compare the content field and the requests that
 * were sent.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { unsentKey } from "../../../school/session/unsentWork";
import { openAsLearner, press, wait } from "../../../shell/testApp";

const PATH = "/api/app/community/post";
/**
 * Its file list is empty, so pictures that turn up after opening the page with it can only come
 * from the draft.
 */
const text = { type: 1, groupType: 2, groupId: 1, files: "[]", is_text: 1 };
const picture = { ...text, files: '["/a.png"]', is_text: 0 };

const content = () => screen.getByPlaceholderText("描述一下分享内容...");

async function write() {
  await fireEvent.changeText(screen.getByPlaceholderText("帖子标题不超过100字"), "题");
  await fireEvent.changeText(content(), "长长的一篇");
}

async function leaveAndOpen(params: typeof text) {
  await act(async () => globalRouter.goBack());
  // Outlasts the refusal that is delayed by 2000, but not the answer that is delayed by 8000,
  // which is still on its way when the page opens again.
  await wait(3000);
  await act(async () => routeTo("communityPost", params));
  await wait(1000);
}

test("a post that is refused after its page was left waits there with its pictures", async () => {
  const school = await openAsLearner("communityPost", picture);
  await write();
  await school.answer({ path: PATH, method: "POST", delay: 2000, code: 201, msg: "含敏感词" });
  await press("发布");
  await leaveAndOpen(text);
  expect(content().props.value).toBe("长长的一篇");
  await press("发布");
  // The first request is the refused one, so the second shows what the reopened page sent.
  const [, sent] = await school.requests("POST", PATH);
  expect(sent?.body).toMatchObject({ title: "题", resources: ["/a.png"] });
  await act(async () => routeTo("communityPost", text));
  await wait(1000);
  expect(content().props.value).toBe("");
});

test("a post outlives an app that the phone has closed, with its pictures", async () => {
  const school = await openAsLearner("communityPost", picture);
  await write();
  // The record is filed anew under group type 2 and group 3, the same name that the store builds
  // for that group's draft.
  const [record] = await StorageHelper.getAll((key) => key.startsWith(unsentKey("draft_post")));
  // Plays the next start with another group, since the post of this one is still in memory.
  await StorageHelper.save(unsentKey("draft_post in 2 3"), record);
  await leaveAndOpen({ ...text, groupId: 3 });
  expect(content().props.value).toBe("长长的一篇");
  await press("发布");
  const [sent] = await school.requests("POST", PATH);
  expect(sent?.body).toMatchObject({ title: "题", group_id: 3, resources: ["/a.png"] });
});

test("a post is sent once, also from a page that was left and opened again", async () => {
  const school = await openAsLearner("communityPost", text);
  await write();
  await school.answer({ path: PATH, method: "POST", delay: 8000 });
  await press("发布");
  await leaveAndOpen(text);
  await press("发布");
  // With the 3000 and 1000 waited before, this passes the delay of 8000, so the single request has
  // been answered and the reopened page has closed as well.
  await wait(5000);
  expect(await school.requests("POST", PATH)).toHaveLength(1);
  expect(globalRouter.getCurrentRoute()?.name).not.toBe("communityPost");
  await act(async () => routeTo("communityPost", text));
  await wait(1000);
  expect(content().props.value).toBe("");
});
