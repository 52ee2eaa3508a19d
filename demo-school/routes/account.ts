/*
 * Serves the learner's account: profile, password, mobile number, closing the account and the
 * counts of the personal page. Handlers that change the learner edit the record in place. Setting
 * a password finds the learner by mobile number, so it works without a session; the other changes
 * start from signedIn. Changing the number and closing the account take several requests, which
 * are tied together by SMS codes for a number and a purpose.
 */
import { existing, isMember, owns } from "../cards.ts";
import { decipherPassword } from "../cipher.ts";
import { media } from "../data/media.ts";
import { saveProfile } from "../profile.ts";
import { type Call, get, ownedBy, post, put, refuse, signedIn, text } from "../router.ts";
import { checkMobile, checkSmsCode, sendSmsCode } from "./login.ts";
import { coursesOf } from "./study.ts";

/**
 * For these attribute types userInfo sends the stored value as attr_val_id; for others it goes out
 * as attr_val.
 */
const [SINGLE_CHOICE, MULTIPLE_CHOICE] = [1, 2];

/**
 * Digits, letters and everything else. No character falls into two classes, so the number of
 * matches tells how many kinds a password mixes.
 */
const PASSWORD_CLASSES = [/\d/, /[a-z]/i, /[^\da-z]/i];

function checkPassword(cipherText: unknown): string {
  const password = decipherPassword(text(cipherText)) ?? "";
  const classes = PASSWORD_CLASSES.filter((characters) => characters.test(password)).length;
  // "abc123" passes with 6 characters and two classes, while "abcdef" has only one and is refused.
  // Text that yields no password was turned into "" above and fails on its length.
  if (password.length < 6 || password.length > 16 || classes < 2) refuse("密码格式不正确");
  return password;
}

/**
 * Ends every session of the learner, with no exception for the one that makes the request.
 * Object.entries has listed the sessions beforehand, so deleting inside the loop skips none.
 */
function signOutEverywhere({ data }: Call, learnerId: number) {
  for (const [token, session] of Object.entries(data.sessions)) {
    if (session.learner_id === learnerId) delete data.sessions[token];
  }
}

export const accountRoutes = [
  get("api/app/userInfo", (call) => {
    const learner = signedIn(call);
    // Only the password is held back from the app. A field added to Learner that must stay on the
    // server has to be taken out here too.
    const { password: _, ...profile } = learner;
    const membership = call.data.memberships[learner.id];
    return {
      ...profile,
      // The kinds stand in the definitions, and what was chosen apart from what was written.
      attr: learner.attr.map(({ type, attr_val, ...value }) =>
        type === SINGLE_CHOICE || type === MULTIPLE_CHOICE
          ? { ...value, attr_val: "", attr_val_id: attr_val }
          : { ...value, attr_val, attr_val_id: "" },
      ),
      origin_school_name: call.data.campuses[learner.origin_school_id]?.school_name ?? "",
      is_vip: isMember(call) ? 1 : 0,
      vip: membership
        ? existing(call.data.vipLevels, [membership.vip_id]).map(({ id, name }) => ({ id, name }))
        : [],
    };
  }),

  put("api/app/user", (call) => saveProfile(call.data, signedIn(call), call.body)),

  get("api/app/module/attribute/1", ({ data }) => Object.values(data.learnerAttributes)),

  post("api/app/setAuthInfo", (call) => {
    const learner = signedIn(call);
    const auth_name = text(call.query.auth_name) || refuse("请填写真实姓名");
    // Upper case lets a final "x" pass the pattern below, which accepts 17 digits and then a digit
    // or "X".
    const auth_num = text(call.query.auth_num).toUpperCase();
    if (!/^\d{17}[\dX]$/.test(auth_num)) refuse("身份证号格式不正确");
    Object.assign(learner, { auth_name, auth_num });
  }),

  get("api/app/msgNotice", (call) => {
    signedIn(call).is_msg_notice = call.query.is_msg_notice === "1" ? 1 : 0;
  }),

  post("api/app/password", (call) => {
    const mobile = checkMobile(text(call.body.mobile));
    const learner =
      Object.values(call.data.learners).find((other) => other.mobile === mobile) ??
      refuse("该手机号尚未注册");
    // The form of the password is checked before the code, so a badly formed one is refused
    // without reaching checkSmsCode.
    const password = checkPassword(call.body.password);
    checkSmsCode(call, mobile, "getPassword", call.body.sms_code);
    learner.password = password;
    learner.first_login = 0;
    signOutEverywhere(call, learner.id);
  }),

  post("api/app/user/changeMobile/code", (call) =>
    sendSmsCode(call, signedIn(call).mobile, "verifyOldMobile"),
  ),

  post("api/app/user/changeMobile/verifyOld", (call) =>
    checkSmsCode(call, signedIn(call).mobile, "verifyOldMobile", call.body.sms_code, true),
  ),

  post("api/app/user/changeMobile/verifyNew", (call) => {
    const learner = signedIn(call);
    const mobile = checkMobile(text(call.body.mobile));
    // The caller's own record is among those searched, so the present number is refused as well.
    if (Object.values(call.data.learners).some((other) => other.mobile === mobile))
      refuse("该手机号已绑定其他账号");
    // verifyOld is a separate request and its handler notes nothing on the learner, so the code of
    // the old number is checked again here.
    checkSmsCode(call, learner.mobile, "verifyOldMobile", call.body.old_sms_code, true);
    checkSmsCode(call, mobile, "editMobile", call.body.sms_code);
    // Must run before the number is replaced, because the key is built from the old one.
    delete call.data.smsCodes[`${learner.mobile} verifyOldMobile`];
    learner.mobile = mobile;
  }),

  post("api/app/checkCancelAccount/code", (call) =>
    checkSmsCode(call, signedIn(call).mobile, "cancelAccount", call.body.sms_code, true),
  ),

  put("api/app/cancel/account", (call) => {
    const learner = signedIn(call);
    // The code is checked against the present number, so this must come before the number is
    // blanked below. Blanking also frees it: verifyNew no longer finds it on this record.
    checkSmsCode(call, learner.mobile, "cancelAccount", call.body.sms_code);
    signOutEverywhere(call, learner.id);
    // What the learner wrote stays, under a name that tells nothing.
    Object.assign(learner, {
      mobile: "",
      nickname: "已注销用户",
      avatar: media("avatar-default.png"),
    });
  }),

  get("api/app/getUCenterInfo", (call) => {
    const { data, now } = call;
    const learner = signedIn(call);
    // Lessons of owned courses that start within the next 604800 seconds, both ends excluded. owns
    // is asked last, so only for lessons inside that week.
    const lessons = Object.values(data.lessons).filter(
      (lesson) =>
        lesson.start_play > now &&
        lesson.start_play < now + 7 * 86400 &&
        owns(call, "course", lesson.course_id),
    ).length;
    return {
      avatar: learner.avatar,
      nickname: learner.nickname,
      courses: coursesOf(call, "open").courses.length,
      oto: ownedBy(learner, data.appointments).filter(
        ({ start_at, cancelled_at }) => start_at > now && !cancelled_at,
      ).length,
      practice: ownedBy(learner, data.examApplications).length,
      course_number: lessons,
      // The app reads coins from it on iOS, the tasks of the week elsewhere.
      integral: call.headers.devicetype === "IOS" ? learner.coins : lessons,
    };
  }),
];
