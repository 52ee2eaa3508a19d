import { draftOf } from "./drafts";
import { globalStore } from "./globalStore";
import { openStores } from "./testStores";

const open = (subject: string) =>
  draftOf(subject, () => ({
    text: "",
    get isEmpty() {
      return this.text === "";
    },
  }));
const be = (user: number) =>
  Object.assign(globalStore.accountStore, { isLogin: user > 0, user_id: user });

beforeEach(() => void openStores());

test("what is typed waits for the one who typed it, whatever was opened meanwhile", () => {
  be(1);
  const draft = open("a post");
  open("another post");
  be(0);
  open("a post");
  be(1);
  draft.text = "长长的一篇";
  expect(open("a post").text).toBe("长长的一篇");
  be(2);
  expect(open("a post").text).toBe("");
});

test("what a visitor has begun is theirs after the sign-in, and nobody else's", () => {
  be(0);
  open("a comment").text = "我也分不清";
  be(1);
  expect(open("a comment").text).toBe("我也分不清");
  be(2);
  expect(open("a comment").text).toBe("");
});
