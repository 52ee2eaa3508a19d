/*
 * Checks what the sign-in forms refuse before sending, and how a press on the SMS button ends. The
 * school is held in memory and records the requests it gets, so a test can tell a press that was
 * stopped in the app from one that the school refused. The captcha dialog is a port that the tests
 * replace, and the form is represented by the two callbacks `onResult` and `onFailure`. Many
 * presses aren't awaited; `school.settled()` then marks the point from which the outcome can be
 * read.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { NoAnswer } from "../../core/http/NoAnswer";
import { globalRouter } from "../../core/router/RouterManager";
import { configGroups } from "../config/ConfigStore";
import { globalStore } from "../globalStore";
import { ports, type SmsCaptcha } from "../ports";
import { openStores } from "../testStores";
import { InputCheckHelper } from "./InputCheckHelper";

/**
 * The checks may be taken off the object because they call one another through `InputCheckHelper`
 * and not through `this`.
 */
const { isLoginByPwdPass, isForgetPwdPass } = InputCheckHelper;

// The rows hold functions, so that a check runs inside its own test and the toast read afterwards
// is its own. They also pin the order of the checks: number, then code, then password.
test.each([
  [() => isLoginByPwdPass("", "123456"), "请输入手机号"],
  [() => isLoginByPwdPass("1380000000", "123456"), "手机号格式不正确"],
  [() => isLoginByPwdPass("138000000011", "123456"), "手机号格式不正确"],
  [() => isLoginByPwdPass("13800000001", ""), "请输入密码"],
  [() => isLoginByPwdPass("13800000001", "12345"), "密码格式不正确"],
  [() => isLoginByPwdPass("13800000001", "12345678901234567"), "密码格式不正确"],
  [() => isForgetPwdPass("13800000001", "", "123456"), "请输入验证码"],
  [() => isForgetPwdPass("13800000001", "1", ""), "请输入新密码"],
])("%p is refused with %p", (check, message) => {
  expect(check()).toBe(false);
  expect(overlays.toast?.text).toBe(message);
});

// Both bounds are inclusive: 6 and 16 characters pass here, while 5 and 17 are refused in the
// table above.
test("passwords of 6 to 16 characters pass", () => {
  expect(isLoginByPwdPass("13800000001", "123456")).toBe(true);
  expect(isLoginByPwdPass("13800000001", "1234567890123456")).toBe(true);
});

describe("sending an SMS code", () => {
  let school: SchoolInMemory;
  const onResult = jest.fn();
  const onFailure = jest.fn();

  beforeEach(() => {
    ({ school } = openStores());
    jest.clearAllMocks();
  });

  // Reduces the recorded requests to pairs of path and body, which `toEqual` can compare in one
  // go.
  const requests = async () => (await school.requests()).map(({ path, body }) => [path, body]);
  // Sets the rule straight in the store, as if the settings had already arrived, so no request for
  // them shows up in the counts.
  const demandCaptcha = () =>
    globalStore.configStore.setConfigs({ common_setting: { is_send_sms: 1 } });

  test("a number that can't be right goes nowhere", async () => {
    demandCaptcha();
    ports.showSmsCaptcha = jest.fn();
    // Seven digits fail the length check, so `sendSmsCode` isn't reached. The form hears a single
    // false, and `onFailure` stays out of it.
    InputCheckHelper.checkCountDownPress(onResult, "1380000", "login", onFailure);
    await school.settled();
    expect(onResult.mock.calls).toEqual([[false]]);
    expect(ports.showSmsCaptcha).not.toHaveBeenCalled();
    expect(await requests()).toEqual([]);
  });

  test("a double tap sends one code, and a refused one is told to the form", async () => {
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "login", onFailure);
    // The second press comes while the first is still under way, since nothing is awaited between
    // them.
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "login", onFailure);
    await school.settled();
    expect(await requests()).toHaveLength(1);
    expect(onResult).toHaveBeenLastCalledWith(true);
    onResult.mockClear();

    // The number belongs to an account already, so the school refuses it for this type. A refusal
    // reaches the form through `onFailure`; `onResult` gets no false for it.
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "editMobile", onFailure);
    await school.settled();
    expect(onResult).not.toHaveBeenCalled();
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(overlays.toast?.text).toBe("该手机号已绑定其他账号");
  });

  // The body depends on the type: two of these send `captcha` and `key` as empty strings, while
  // `editMobile` leaves both out.
  test.each([
    ["editMobile", {}],
    ["cashOut", { captcha: "", key: "" }],
    ["landPageChannelLink", { captcha: "", key: "" }],
  ])("a code for %s is asked for with %o where no captcha is wanted", async (sms_type, none) => {
    await InputCheckHelper.checkCountDownPress(onResult, "13800000009", sms_type);
    const asked = { mobile: "13800000009", sms_type, ...none };
    expect(await requests()).toEqual([["/api/app/smsCode", asked]]);
  });

  test("a lost answer is no refusal, after which the form would ask for a picture code", async () => {
    // The form gets neither callback here, because nobody knows whether the code is on its way.
    // The awaited press must also resolve, as a rejection would fail the test.
    await school.answer({ path: "api/app/smsCode", acts: true, status: 502, text: "" });
    await InputCheckHelper.checkCountDownPress(onResult, "13800000001", "login", onFailure);
    expect(onResult).not.toHaveBeenCalled();
    expect(onFailure).not.toHaveBeenCalled();
  });

  test("a school that demands a captcha gets its answer with the request", async () => {
    demandCaptcha();
    const refresh = jest.fn();
    let confirm = async (_: SmsCaptcha) => {};
    ports.showSmsCaptcha = (onConfirm) => {
      confirm = (answer) => onConfirm(refresh, answer);
      // The dialog stays open for the whole test, so the promise of the press doesn't settle. That
      // is why the press below isn't awaited.
      return new Promise(() => {});
    };
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "login", onFailure);
    await school.settled();
    expect(await requests()).toEqual([]);

    // The school refuses this captcha. The rejection goes back to the dialog, which gets a fresh
    // picture through `refresh`, while the form behind it hears nothing.
    await expect(confirm({ captcha: "9999", key: "k" })).rejects.toMatchObject({ code: 201 });
    expect(await requests()).toEqual([
      ["/api/app/smsCode", { mobile: "13800000001", sms_type: "login", captcha: "9999", key: "k" }],
    ]);
    expect(refresh).toHaveBeenCalledTimes(1);
    expect(onFailure).not.toHaveBeenCalled();
    expect(onResult).not.toHaveBeenCalled();
  });

  test("a school demands a captcha also while its settings are late", async () => {
    await school.change({ config: { common_setting: { is_send_sms: 1 } } });
    await school.answer({ path: `api/app/config/${configGroups()}`, delay: 50 });
    ports.showSmsCaptcha = jest.fn(async () => {});
    // Loading starts before the press and isn't awaited, so the press meets settings that are
    // still on their way and has to wait for them. Deciding at once would send the code without a
    // captcha.
    const settings = globalStore.configStore.load();
    InputCheckHelper.checkCountDownPress(onResult, "13800000002", "login", onFailure);
    await settings;
    await school.settled();
    expect(ports.showSmsCaptcha).toHaveBeenCalledTimes(1);
    expect(await school.requests("POST")).toEqual([]);
  });

  test("a learner who has left while the settings were late sees no captcha on the next page", async () => {
    await school.change({ config: { common_setting: { is_send_sms: 1 } } });
    await school.answer({ path: `api/app/config/${configGroups()}`, delay: 50 });
    ports.showSmsCaptcha = jest.fn(async () => {});
    let isOnPage = true;
    // The function that `followPage` returns tells whether the learner is still on the page. Here
    // it reads `isOnPage`, so the test can let the learner leave in the middle of the wait.
    const followPage = jest.spyOn(globalRouter, "followPage").mockReturnValue(() => isOnPage);
    const settings = globalStore.configStore.load();
    const press = InputCheckHelper.checkCountDownPress(onResult, "13800000002", "login", onFailure);
    // This runs after the press has begun and before the settings arrive, so the page has to be
    // checked again after the wait.
    isOnPage = false;
    await Promise.all([settings, press]);
    followPage.mockRestore();
    expect(ports.showSmsCaptcha).not.toHaveBeenCalled();
    expect(onFailure).not.toHaveBeenCalled();
  });

  test("a captcha that doesn't come leaves the button free for another try", async () => {
    demandCaptcha();
    ports.showSmsCaptcha = jest.fn().mockRejectedValue(new NoAnswer());
    // The second round fails if the first leaves the button locked: the dialog would then have
    // been asked for once and not twice.
    for (const tries of [1, 2]) {
      await InputCheckHelper.checkCountDownPress(onResult, "13800000002", "login", onFailure);
      expect(ports.showSmsCaptcha).toHaveBeenCalledTimes(tries);
    }
    expect(onFailure).not.toHaveBeenCalled();
    expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
  });

  test("the code for the current number never needs a captcha", async () => {
    demandCaptcha();
    ports.showSmsCaptcha = jest.fn();
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "verifyOldMobile");
    // Two presses in a row still make one request, as with the other types, though this one goes
    // to a path of its own and without a body.
    InputCheckHelper.checkCountDownPress(onResult, "13800000001", "verifyOldMobile");
    await school.settled();
    expect(ports.showSmsCaptcha).not.toHaveBeenCalled();
    expect(await requests()).toEqual([["/api/app/user/changeMobile/code", null]]);
  });
});
