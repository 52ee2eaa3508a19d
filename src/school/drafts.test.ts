/*
 * Checks that a form's draft comes back to whoever wrote it, and to nobody else, across changes of
 * learner, visitor and school. Each test uses a subject of its own, switches the user with `be`,
 * and compares what the form shows with what the device keeps. Loading and saving are queued, so
 * the helpers let the event loop turn before they look.
 */
import { runInAction } from "mobx";
import { StorageHelper } from "../core/storage/StorageHelper";
import { draftOf } from "./drafts";
import { globalStore } from "./globalStore";
import { unsentKey } from "./session/unsentWork";
import { HttpUpdateUrl } from "./sites/HttpUpdateUrl";
import { openStores } from "./testStores";

/**
 * Asks for a new `Draft` each time, since its key depends on who is signed in at that moment.
 */
const open = (subject: string) => draftOf(subject, { stars: 5, text: "" });
const write = (subject: string, text: string) => open(subject).change({ text });
async function kept(subject: string) {
  await new Promise(setImmediate);
  return StorageHelper.get(unsentKey(`draft_${subject}`));
}
/** What the form shows once the device has told what it keeps. */
async function shown(subject: string) {
  // The first call only starts the load; the form is read from a second one after the wait.
  open(subject);
  await new Promise(setImmediate);
  return open(subject).form.text;
}
/**
 * User 0 is a visitor. Both fields change in one action, so that whatever waits for the sign-in
 * never sees it with the old `user_id`.
 */
async function be(user: number) {
  runInAction(() => {
    Object.assign(globalStore.accountStore, { isLogin: user > 0, user_id: user });
  });
  await new Promise(setImmediate);
}

beforeEach(() => void openStores());

test("a form waits for the one who wrote it, with all that it holds, until the school has it", async () => {
  await be(1);
  write("a letter", "长长的一封");
  open("a letter").change({ stars: 2 });
  expect(await kept("a letter")).toEqual({ stars: 2, text: "长长的一封" });
  await be(2);
  expect([await shown("a letter"), await kept("a letter")]).toEqual(["", null]);
  await be(1);
  expect(open("a letter").form).toEqual({ stars: 2, text: "长长的一封" });
  await open("a letter").send(async () => undefined);
  expect(open("a letter").form).toEqual({ stars: 5, text: "" });
  expect(await kept("a letter")).toBeNull();
});

test("what the device keeps is there after a start, under what was written before it had told", async () => {
  await be(1);
  await StorageHelper.save(unsentKey("draft_a late letter"), { text: "长长的一封" });
  // Written without waiting, while the load is still pending: `load` then lays `{ stars: 3 }` over
  // the stored text, and both survive.
  open("a late letter").change({ stars: 3 });
  expect(await shown("a late letter")).toBe("长长的一封");
  expect(open("a late letter").form.stars).toBe(3);
});

test("a form that is refused stays, and so does what is written while it is on its way", async () => {
  await be(1);
  write("a question", "第一个问题");
  const draft = open("a question");
  await expect(draft.send(() => Promise.reject("refused"))).rejects.toBe("refused");
  await draft.send(async () => false);
  expect(draft.form.text).toBe("第一个问题");
  // The request itself writes, so the form no longer equals the one that was sent and isn't
  // cleared.
  await draft.send(async () => write("a question", "第二个问题"));
  expect(draft.form.text).toBe("第二个问题");
});

test("a picture that comes once the school has its form doesn't come into the next one", async () => {
  await be(1);
  const first = open("a post");
  first.change({ text: "考试通过了" });
  await open("a post").send(async () => undefined);
  // `first` still holds the mark from before the sending, so its change is dropped; the next
  // `open` takes the new mark and can write.
  first.change({ stars: 2 });
  expect(open("a post").form).toEqual({ stars: 5, text: "" });
  write("a post", "求笔记");
  expect(open("a post").form.text).toBe("求笔记");
});

test("what a visitor has begun is theirs after the sign-in; once it is sent, what they had left there stands again", async () => {
  await be(1);
  write("a comment", "很久以前写的长长的一条");
  await be(0);
  expect(await shown("a comment")).toBe("");
  write("a comment", "我也分不清");
  // The sign-in puts the visitor's text on top and the learner's older one in `below`. The first
  // sending brings that one up, the second leaves the form blank.
  await be(1);
  expect(open("a comment").form.text).toBe("我也分不清");
  await open("a comment").send(async () => undefined);
  expect(open("a comment").form.text).toBe("很久以前写的长长的一条");
  await open("a comment").send(async () => undefined);
  expect([await shown("a comment"), await kept("a comment")]).toEqual(["", null]);
  await be(0);
  expect(await shown("a comment")).toBe("");
});

test("what a visitor has written once more, word for word, is gone once it is sent", async () => {
  await be(1);
  write("a reply", "谢谢老师");
  await be(0);
  write("a reply", "谢谢老师");
  await be(1);
  // Equal drafts aren't stacked at the sign-in, so a single sending leaves nothing in `below`.
  await open("a reply").send(async () => undefined);
  expect(await shown("a reply")).toBe("");
});

test("where one app serves many schools, another one's learner of the same number finds nothing", async () => {
  openStores({ "AppActionModule.isSaasSchool": "1" });
  HttpUpdateUrl.setBaseUrl("heyu.test");
  await be(1);
  write("feedback", "禾屿太慢");
  // The learner is still number 1 here, so only the school can tell the two drafts apart.
  HttpUpdateUrl.setBaseUrl("yunlu.test");
  expect(await shown("feedback")).toBe("");
  HttpUpdateUrl.setBaseUrl("heyu.test");
  expect(await shown("feedback")).toBe("禾屿太慢");
});
