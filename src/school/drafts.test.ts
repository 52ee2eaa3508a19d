import { runInAction } from "mobx";
import { StorageHelper } from "../core/storage/StorageHelper";
import { draftOf, TextDraft } from "./drafts";
import { globalStore } from "./globalStore";
import { unsentKey } from "./session/unsentWork";
import { HttpUpdateUrl } from "./sites/HttpUpdateUrl";
import { openStores } from "./testStores";

const open = (subject: string) => draftOf(subject, () => new TextDraft());
const be = (user: number) =>
  runInAction(() => {
    Object.assign(globalStore.accountStore, { isLogin: user > 0, user_id: user });
  });

beforeEach(() => void openStores());

test("what is typed waits for the one who typed it, whatever was opened meanwhile", () => {
  be(1);
  const draft = open("a post");
  open("another post");
  be(0);
  open("a post");
  be(1);
  draft.setText("长长的一篇");
  expect(open("a post").text).toBe("长长的一篇");
  be(2);
  expect(open("a post").text).toBe("");
});

test("what a visitor has begun is theirs after the sign-in, and nobody else's", () => {
  be(0);
  open("a comment").setText("我也分不清");
  be(1);
  expect(open("a comment").text).toBe("我也分不清");
  be(2);
  expect(open("a comment").text).toBe("");
});

test.each(["", "讲得很"])(
  "what is typed after a sign-in is kept, and goes on with %j of the same learner",
  (before) => {
    const subject = `a rating that begins with ${before}`;
    be(1);
    open(subject).setText(before);
    be(0);
    const draft = open(subject);
    be(1);
    expect([draft.text, open(subject).text]).toEqual([before, before]);
    draft.setText("讲得很清楚");
    expect(open(subject).text).toBe("讲得很清楚");
  },
);

test("what came back with a sign-in and was sent stays gone", async () => {
  be(1);
  open("a reply").setText("谢谢老师");
  be(0);
  const draft = open("a reply");
  be(1);
  draft.forget("谢谢老师");
  await StorageHelper.get("");
  expect([draft.text, open("a reply").text]).toEqual(["", ""]);
});

test("where one app serves many schools, another one's learner of the same number finds nothing", async () => {
  openStores({ "AppActionModule.isSaasSchool": "1" });
  HttpUpdateUrl.setBaseUrl("heyu.test");
  be(1);
  open("feedback").setText("禾屿太慢");
  HttpUpdateUrl.setBaseUrl("yunlu.test");
  const draft = open("feedback");
  await StorageHelper.get("");
  expect(draft.text).toBe("");
  HttpUpdateUrl.setBaseUrl("heyu.test");
  expect(open("feedback").text).toBe("禾屿太慢");
});

test("what is typed outlives the app, for the one who typed it, until it is sent", async () => {
  const kept = (subject: string) => StorageHelper.get(unsentKey(`draft_${subject}`));
  be(1);
  open("a letter").setText("长长的一封");
  const record = await kept("a letter");
  // Another subject stands for the next start: this one is still in memory.
  await StorageHelper.save(unsentKey("draft_a late letter"), record);
  const draft = open("a late letter");
  await StorageHelper.get("");
  expect(draft.text).toBe("长长的一封");
  draft.setText("");
  expect(await kept("a late letter")).toBeNull();
  be(2);
  expect(await kept("a letter")).toBeNull();
});

test("once the school has a text, only what was typed since stays", () => {
  be(1);
  const draft = open("a question");
  draft.setText("第一个问题");
  draft.forget("第一个问题");
  expect(draft.text).toBe("");
  draft.setText("第二个问题");
  draft.forget("第一个问题");
  expect(draft.text).toBe("第二个问题");
});
