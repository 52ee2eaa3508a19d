/*
 * Drives the withdrawal form against a school held in memory, from the typed amount to the request
 * that arrives there. The form tests go through `openForm`, `submit` and `confirm` in that order,
 * since the code is asked for in a sheet that opens only after `submit` accepts the form. When an
 * answer is lost, the number of POST requests at the school is what counts: the same money must
 * not go out twice. The last tests cover the accounts that the money goes to.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { plainToClass } from "../../../core/beans";
import { timeManager } from "../../../core/dates/timeManager";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { DistributeWithdrawAccountItemBean } from "../../../school/distribute/distributeBeans";
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";
import { chosenAccount } from "./chosenAccount";
import { DistributeWithdrawStore } from "./DistributeWithdrawStore";

const WITHDRAW = "/api/app/distribute/incarnate";

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/** Opens the form for the first learner, as a distributor of the group `group_id`. */
async function openForm(group_id: number, info: object = {}): Promise<SchoolInMemory> {
  const school = await openAsLearner("distributeWithdraw");
  await school.change({ distributors: { 1: { group_id } } });
  // Without `info` the school answers from its own data. With it, one whole answer is made up: `{
  // min_incarnate: 435 }` replaces the 1000 and leaves the balance at 129826 fen.
  if (Object.keys(info).length > 0) {
    const data = { incarnate_income: 129826, min_incarnate: 1000, incarnate_date: 1, group_id };
    await school.answer({ path: "api/app/distribute/myIncarnated", data: { ...data, ...info } });
  }
  await press("立即提现");
  return school;
}

/** The page has the same title. */
async function submit(): Promise<void> {
  await fireEvent.press(screen.getByRole("button", { name: "提现" }));
  await wait(1200);
}

/**
 * Returns without waiting for the answer, so that a test can act while the request is still on its
 * way.
 */
async function confirm(code = "123456"): Promise<void> {
  await press("获取验证码");
  await type("请输入验证码", code);
  await fireEvent.press(screen.getByText("确定"));
}

// A refusal has to come before the sheet for the code opens. Amounts count in fen: 4.34 is 434,
// just one below the minimum of 435. No month has a day 32, so that case holds on whatever day the
// test runs.
test.each<[amount: string, group: number, info: object, told: string]>([
  ["", 2, {}, "请输入提现金额"],
  ["1.2.3", 2, {}, "请输入正确的提现金额"],
  ["20.", 2, {}, "请输入正确的提现金额"],
  ["9.99", 2, {}, "提取金额低于最低额度限制"],
  ["4.34", 2, { min_incarnate: 435 }, "提取金额低于最低额度限制"],
  ["20", 2, { incarnate_date: 32 }, "每月32号之后可进行提现"],
  ["20", 1, {}, "请上传发票后再提现"],
])("%p in group %i with %p is refused: %s", async (amount, group, info, told) => {
  await openForm(group, info);
  await type("提现金额", amount);
  await submit();
  expect(overlays.toast?.text).toBe(told);
  expect(screen.queryByText("短信验证")).toBeNull();
});

test("a withdrawal goes out once, as it was typed, and lowers the balance", async () => {
  const school = await openForm(2);
  await type("提现金额", "20.5");
  await submit();
  // The answer takes 2000 ms, and the second `submit` comes 500 ms after the first request, while
  // that is still open. By the end 500 + 1200 + 1000 = 2700 ms have passed, so the answer is in.
  await school.answer({ path: WITHDRAW.slice(1), method: "POST", delay: 2000 });
  await confirm();
  await wait(500);
  await submit();
  await wait(1000);
  const sent = await school.requests("POST", WITHDRAW);
  // The amount travels as the text "20.5", neither as a number nor in fen.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      mobile: "13800000001",
      code: "123456",
      amount: "20.5",
      incarnate_account_id: 1,
      invoice_url: "",
      type: 1,
      client: 1,
    },
  ]);
  expect([shown(), overlays.toast?.text]).toEqual(["distributeWithdraw", "提交成功"]);
  await wait(1000);
  // 1298.26 less 20.50 leaves 1277.76.
  expect(screen.getByText("1277.76")).toBeTruthy();
  expect(screen.getByText("¥20.50")).toBeTruthy();
});

test("a withdrawal whose answer is lost stays in its form, and another code sends no second one", async () => {
  // Around New Year two lists would be asked for.
  jest.useFakeTimers({ now: new Date(new Date().getFullYear() + 1, 6) });
  const school = await openForm(2);
  await type("提现金额", "20.5");
  await submit();
  const lost = { status: 502, text: "" };
  // With `acts` the school books the withdrawal although its answer is a 502, so the form can't
  // tell this from a failure.
  await school.answer({ path: WITHDRAW, method: "POST", acts: true, ...lost });
  // The list of withdrawals, where the form could look the booking up, fails twice as well.
  await school.answer({ path: "api/app/distribute/incarnateL/list", times: 2, ...lost });
  await confirm();
  await wait(1200);
  const mayBeDone = ["distributePayment", "暂时没有收到回复，操作可能已经成功，请先查看结果再重试"];
  expect([shown(), overlays.toast?.text]).toEqual(mayBeDone);
  expect(screen.getByLabelText("提现金额").props.value).toBe("20.5");
  await submit();
  await confirm("654321");
  await wait(1200);
  // The form can't find out what happened, so it asks before it sends again. Declining keeps the
  // form open and sends nothing.
  await press("不用了");
  expect([shown(), overlays.toast?.text]).toEqual(mayBeDone);
  // Now the list can be read: the form ends as after a success, with the first POST still the only
  // one.
  await submit();
  await confirm("765432");
  await wait(1200);
  expect([shown(), overlays.toast?.text]).toEqual(["distributeWithdraw", "提交成功"]);
  expect(screen.getByText("1277.76")).toBeTruthy();
  expect(await school.requests("POST", WITHDRAW)).toHaveLength(1);
});

test.each([-300, 300])(
  "where the school's clocks differ by %d s, a withdrawal whose answer is lost isn't sent twice unasked",
  async (seconds) => {
    const school = await openForm(2);
    // The school's time is now five minutes off the device's, in one direction or the other, so a
    // booking can't be recognised by its time. The form has to ask the learner instead of deciding
    // alone.
    jest
      .spyOn(timeManager, "getServerTimeSec")
      .mockImplementation(() => Date.now() / 1000 + seconds);
    await type("提现金额", "20.5");
    await school.answer({ path: WITHDRAW, method: "POST", acts: true, status: 502, text: "" });
    for (const code of ["123456", "654321"]) {
      await submit();
      await confirm(code);
      await wait(1200);
    }
    expect(overlays.alerts[0]?.message).toBe("上次没有回复，可能已经成功。\n要再提交一次吗？");
    await press("不用了");
    expect(await school.requests("POST", WITHDRAW)).toHaveLength(1);
    jest.restoreAllMocks();
  },
);

test("a withdrawal of New Year's Eve whose answer is lost isn't paid out again after midnight", async () => {
  // The first attempt is made at 23:58 on the last day of the year. Ten minutes later it is 00:08
  // of the next year, and the booking has to be found among those of the old one.
  jest.useFakeTimers({ now: new Date(new Date().getFullYear() + 1, 11, 31, 23, 58) });
  const school = await openForm(2);
  await type("提现金额", "20.5");
  await submit();
  const lost = { status: 502, text: "" };
  await school.answer({ path: WITHDRAW, method: "POST", acts: true, ...lost });
  await school.answer({ path: "api/app/distribute/incarnateL/list", ...lost });
  await confirm();
  await wait(10 * 60_000);
  await submit();
  await confirm("654321");
  await wait(1200);
  expect([shown(), overlays.toast?.text]).toEqual(["distributeWithdraw", "提交成功"]);
  expect(await school.requests("POST", WITHDRAW)).toHaveLength(1);
});

test("withdrawals of this year can be chosen on a device that is a year behind", async () => {
  // 366 days always reach a later year. With 365, the first of January of a leap year would only
  // get to the 31st of December.
  const now = Date.now() / 1000 + 366 * 86400;
  const clock = jest.spyOn(timeManager, "getServerTimeSec").mockReturnValue(now);
  await openAsLearner("distributeWithdraw");
  const year = new Date(now * 1000).getFullYear();
  await press(String(year));
  clock.mockRestore();
  expect(screen.getByText(`${year}年`)).toBeTruthy();
});

test("the records are those of the school's year while the old one isn't over on the device", () => {
  jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(300);
  // This moment is 16:30 UTC on the 31st of December 2030, or 11:30 on a device five hours behind
  // UTC. Only the school's own zone is already in 2031.
  const now = Date.parse("2031-01-01T00:30+08:00") / 1000;
  jest.spyOn(timeManager, "getServerTimeSec").mockReturnValue(now);
  expect(new DistributeWithdrawStore().period).toBe("2031");
  jest.restoreAllMocks();
});

test("a learner is asked to be certified only while the school doesn't know the name", async () => {
  const school = await openForm(3);
  // Group 3 is taxed above 800.00: of 100000 fen, 20% or 20000 is kept, and 80000 arrives.
  await type("提现金额", "1000");
  expect(screen.getByText("¥800.00")).toBeTruthy();
  await submit();
  expect(overlays.alerts.map(({ message }) => message)).toEqual(["当前没有实名认证，无法发起提现"]);
  await press("取消");
  // The name becomes known while the form stays open, so the next `submit` has to look again
  // instead of relying on what it saw before.
  await school.change({ learners: { 1: { auth_name: "林小满", auth_num: "330108199805200021" } } });
  await submit();
  expect(screen.getByText("短信验证")).toBeTruthy();
});

test("an account that is added, chosen or deleted shows on the form at once", async () => {
  const school = await openForm(2);
  // Fills in a new account and sends it with the given code. While the sheet is open there are two
  // buttons "确定", and the last one belongs to the sheet.
  const added = async (account: string, code: string) => {
    await press("添加");
    await type("姓名", "林小满");
    await type("支付宝", account);
    await press("确定");
    await press("获取验证码");
    await type("请输入验证码", code);
    await fireEvent.press(screen.getAllByText("确定").at(-1) as never);
    await wait(1200);
  };
  await press("支付宝账号(0001)");
  await added("xiaoman@heyu.example", "000000");
  // A wrong code keeps the learner on the page, and the right one can follow without filling in
  // the account again.
  expect(shown()).toBe("distributeAlipay");
  await type("请输入验证码", "123456");
  await fireEvent.press(screen.getAllByText("确定").at(-1) as never);
  await wait(1200);
  expect(shown()).toBe("distributePayChoose");

  // The label shows the last four characters of the account, here "mple".
  await press("支付宝账号(mple)", "使用支付宝");
  expect(shown()).toBe("distributePayment");
  expect(screen.getByText("支付宝账号(mple)")).toBeTruthy();

  // The first press opens the list from the form, the second the account itself, and the third
  // deletes it.
  await press("支付宝账号(mple)", "支付宝账号(mple)", "删除支付宝");
  await confirm();
  await wait(1200);
  expect(Object.keys((await school.data()).withdrawAccounts)).not.toContain("4");
  await act(async () => globalRouter.goBack());
  await wait(1200);
  // The deleted account was the chosen one, so the form has to let go of it too.
  expect(screen.queryByText("支付宝账号(mple)")).toBeNull();
  expect(screen.getByText("支付宝账号(0001)")).toBeTruthy();
});

test("an account that never arrived is still in its form", async () => {
  const school = await openAsLearner("distributeAlipay");
  await type("姓名", "林小满");
  await type("支付宝", "xiaoman@heyu.example");
  await press("确定");
  await press("获取验证码");
  await type("请输入验证码", "123456");
  const path = "api/app/distribute/incarnate/account";
  // Without `acts` nothing is stored, unlike the lost withdrawals above: here a second request is
  // needed.
  await school.answer({ path, method: "POST", status: 502, text: "" });
  // The first press sends and fails, the second brings up the question, and the answer to that
  // sends again and succeeds.
  for (const [text, page] of [
    ["确定", "distributeAlipay"],
    ["确定", "distributeAlipay"],
    ["再次提交", "distributePayChoose"],
  ] as const) {
    // The question stands above the sheet.
    const found = screen.getAllByText(text, { includeHiddenElements: true });
    await fireEvent.press(found.at(-1) as never);
    await wait(1200);
    expect(shown()).toBe(page);
  }
  // Keys that are whole numbers come in ascending order, so the last value has the highest id.
  const added = Object.values((await school.data()).withdrawAccounts).at(-1);
  expect(added).toMatchObject({ incarnate_name: "林小满" });
});

const account = (id: number, is_default = 0) =>
  plainToClass(DistributeWithdrawAccountItemBean, { id, is_default });

// The third column is the id that was chosen, with 0 for no choice. When account 2 was chosen and
// is gone, the default account 1 doesn't step in: money goes to no account that the learner didn't
// expect.
test.each([
  ["the default one", [account(1), account(2, 1)], 0, 2],
  ["the one that was chosen", [account(1, 1), account(2)], 2, 2],
  ["none that the learner hasn't chosen", [account(1)], 0, undefined],
  ["none in place of one that is gone", [account(1, 1)], 2, undefined],
])("the money goes to %s", (_, accounts, chosen, id) => {
  expect(chosenAccount(accounts, chosen)?.id).toBe(id);
});
