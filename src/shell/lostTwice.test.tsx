import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../core/dialogs/overlays";
import type { TabName } from "../core/router/routes";
import { openAsLearner, shown, wait } from "./testApp";

/** The school gets everything, but no answer comes back. Gives a function that ends this. */
function breakLine(): () => void {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    await fetch(...request);
    await new Promise((resolve) => setTimeout(resolve, 100));
    throw new TypeError("Failed to fetch");
  };
  return () => {
    globalThis.fetch = fetch;
  };
}

/** Names may go on with a number. */
function control(name: string) {
  const begins = new RegExp(`^${name}`);
  return [...screen.queryAllByLabelText(begins), ...screen.queryAllByText(name)].at(0) as never;
}

const field = (name: string) =>
  screen.queryByLabelText(name) ?? screen.getByPlaceholderText(new RegExp(`^${name}`));

async function tap(name: string) {
  await fireEvent.press(control(name));
  await wait(700);
}

const POST = { type: 1, groupType: 2, groupId: 1, files: "[]", is_text: 1 };
const TITLE = "帖子标题不超过100字";

test.each([
  [
    "communityPost",
    POST,
    [],
    { [TITLE]: "题", "描述一下分享内容...": "早" },
    "发布",
    "community/post",
  ],
  [
    "communityPostDetail",
    { postId: 12, groupId: 1 },
    ["评论"],
    { "说点什么吧...": "早" },
    "发送",
    "community/comment",
  ],
  ["communityPostDetail", { postId: 12, groupId: 1 }, [], {}, "点赞 ", "community/post/like"],
  [
    "consultation",
    { id: 1 },
    [],
    { 咨询主题: "题", 咨询内容: "早" },
    "发布",
    "teacher/consult/addConsult",
  ],
  [
    "scheduleCommunicate",
    { id: 2 },
    ["发起沟通"],
    { 请输入要与老师沟通的问题: "早" },
    "发布",
    "arrange/chatList/save/2",
  ],
  ["feedback", {}, [], { 意见反馈: "早" }, "提交反馈", "feedback"],
  ["courseDetail", { id: 134 }, [], {}, "立即报名", "order/downOrder"],
] satisfies [TabName, object, string[], object, string, string][])(
  "%s: what went through while no answer came isn't sent again by the next press",
  async (name, params, first, fields, submit, path) => {
    const school = await openAsLearner(name, params);
    for (const text of first) await tap(text);
    for (const [label, text] of Object.entries(fields))
      await fireEvent.changeText(field(label), text);
    const mend = breakLine();
    await tap(submit);
    expect(overlays.toast?.text).toMatch(/可能已经成功/);
    mend();
    // The notice is gone by then.
    await wait(2500);
    // A page that has loaded anew may show already that it went through.
    if (control(submit)) await tap(submit);
    expect(await school.requests("POST", `/api/app/${path}`)).toHaveLength(1);
    expect(overlays.alerts).toEqual([]);
    expect(overlays.toast?.text ?? "").not.toMatch(/可能|网络/);
  },
);

test.each([
  ["tip", { id: 7, type: 1 }, "广告或垃圾信息", "complaint"],
  ["tip", { id: 7, isVideoComment: "1" }, "广告或垃圾信息", "information/commentReport"],
  ["questionnaire", { code: "class" }, "4星", "investigate/submit/18002"],
] satisfies [TabName, object, string, string][])(
  "%s %j: where nobody can see whether it went through, the learner says whether to send it again",
  async (name, params, choice, path) => {
    const school = await openAsLearner(name, params);
    await tap(choice);
    const mend = breakLine();
    await tap("提交");
    mend();
    for (const [decision, count] of [
      ["不用了", 1],
      ["再次提交", 2],
    ] as const) {
      await tap("提交");
      expect(overlays.alerts.map(({ message }) => message)).toEqual([
        "上次没有回复，可能已经成功。\n要再提交一次吗？",
      ]);
      await tap(decision);
      expect(await school.requests("POST", `/api/app/${path}`)).toHaveLength(count);
    }
    expect(shown()).not.toBe(name);
  },
);
