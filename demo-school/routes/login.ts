/*
 * Signs learners in by password, SMS code, outside account or device, and registers those who are
 * new. Captchas and SMS codes are stored by one request and used up by a later one, so the order
 * of requests matters. Each way of signing in first finds or creates a learner and then ends in
 * openSession, which stores a token and builds the reply.
 */
import { decipherPassword } from "../cipher.ts";
import { createLearner, type Learner } from "../data/account.ts";
import { media } from "../data/media.ts";
import { attributeForm, saveProfile } from "../profile.ts";
import { type Call, envelope, get, int, nextId, post, refuse, signedIn, text } from "../router.ts";
import { grant } from "../sales/delivery.ts";
import { reward } from "../sales/exchange.ts";

/**
 * The values the app sends as type when it signs in.
 */
const PASSWORD = 1;
const SMS_CODE = 2;
const QQ = 3;
const WECHAT = 4;
const GUEST = 8;
const APPLE = 9;
const WECHAT_WEB = 10;

/**
 * The second condition keeps an empty number from matching, since guests are stored with one and
 * would otherwise be taken for each other.
 */
const learnerOf = ({ data }: Call, mobile: string) =>
  Object.values(data.learners).find((learner) => learner.mobile === mobile && mobile);

function register(call: Call, mobile: string): Learner {
  const { data, campus, now } = call;
  if (data.config.common_setting.allow_student_register !== 1)
    refuse("学校暂未开放注册，请联系老师开通账号");
  const id = nextId(data.learners);
  // A number ending in 001234 gives the nickname Hy-001234.
  const learner = createLearner(id, mobile, `Hy-${mobile.slice(-6)}`, now);
  learner.school_id = campus || learner.school_id;
  learner.origin_school_id = learner.school_id;
  // Stored before the reward and the coupons are given, so that code looking the learner up by id
  // finds the record.
  data.learners[id] = learner;
  reward(call, learner, "register");
  for (const coupon of Object.values(data.coupons)) {
    if (coupon.source === "newcomer") grant(call, coupon, learner);
  }
  return learner;
}

function openSession({ data, now }: Call, learner: Learner, isNew = false) {
  // A UUID without its hyphens leaves 32 hexadecimal characters. Earlier sessions of the learner
  // stay in place.
  const token = crypto.randomUUID().replaceAll("-", "");
  data.sessions[token] = { learner_id: learner.id, created_at: now };
  return {
    id: learner.id,
    remember_token: token,
    mobile: learner.mobile,
    is_force_bind_wx: data.config.common_setting.is_force_bind_wx,
    wx_openid: learner.wx_openid,
    first_login: isNew ? 1 : 0,
    default_pass: isNew ? learner.password : "",
    need_collect_data: learner.need_collect_data,
  };
}

/** The picture captcha stands in front of SMS codes when the school wants it, and after a failed sign-in. */
function checkCaptcha({ data, body }: Call, required: boolean) {
  const key = text(body.key);
  // A captcha that is not required is still checked once a key is sent.
  if (!required && !key) return;
  const captcha = data.captchas[key];
  // Removed before the comparison, so each captcha allows one try and a wrong answer calls for a
  // new picture.
  delete data.captchas[key];
  if (!captcha || captcha.digits !== text(body.captcha)) refuse("图形验证码错误，请重新输入");
}

/**
 * Accepts 11 digits starting with 1 and returns the number, so the check can be wrapped around a
 * value in place.
 */
export function checkMobile(mobile: string): string {
  return /^1\d{10}$/.test(mobile) ? mobile : refuse("手机号格式不正确");
}

export function sendSmsCode({ data, now }: Call, mobile: string, sms_type: string) {
  // The purpose is part of the key: a code sent for login does not pass for getPassword, and a new
  // request replaces only the code of the same purpose.
  data.smsCodes[`${mobile} ${sms_type}`] = { mobile, sms_type, code: "123456", sent_at: now };
}

/** A code that the next screen presents once more must be kept. */
export function checkSmsCode(
  { data }: Call,
  mobile: string,
  sms_type: string,
  code: unknown,
  keep = false,
) {
  const id = `${mobile} ${sms_type}`;
  const sent = data.smsCodes[id] ?? refuse("请先获取验证码");
  if (sent.code !== text(code)) refuse("验证码错误，请重新输入");
  // Reached only after a match, so a mistyped code can be entered again.
  if (!keep) delete data.smsCodes[id];
}

/** Sign-in through an outside service: its identity decides, and a proven mobile number ties it to an account. */
function signInFromOutside(
  call: Call,
  field: "wx_openid" | "qq_openid" | "apple_openid",
  openid: string,
) {
  const { data, body } = call;
  // An empty identity must stop here, or it would match any learner whose field is empty too.
  if (!openid) refuse("授权信息已失效，请重新授权");
  const known = Object.values(data.learners).find((learner) => learner[field] === openid);
  if (known) return openSession(call, known);
  const mobile = text(body.mobile);
  // Null tells the caller that the identity is unknown and a mobile number is needed to go on.
  if (!mobile) return null;
  if (body.sms_code !== undefined)
    checkSmsCode(call, checkMobile(mobile), "loginOauth", body.sms_code);
  // Looked up before registering, because afterwards a new account could not be told from an old
  // one.
  const account = learnerOf(call, mobile);
  const learner = account ?? register(call, mobile);
  learner[field] = openid;
  return openSession(call, learner, !account);
}

export const loginRoutes = [
  get("api/app/captcha", ({ data }) => {
    const key = crypto.randomUUID();
    data.captchas[key] = { digits: "1234" };
    return { img: media("captcha.png"), key };
  }),

  post("api/app/smsCode", (call) => {
    const mobile = checkMobile(text(call.body.mobile));
    const type = text(call.body.sms_type);
    checkCaptcha(call, call.data.config.common_setting.is_send_sms === 1);
    if (type === "getPassword" && !learnerOf(call, mobile)) refuse("该手机号尚未注册");
    if (type === "editMobile" && learnerOf(call, mobile)) refuse("该手机号已绑定其他账号");
    sendSmsCode(call, mobile, type);
  }),

  get("api/app/checkUser/:mobile", (call) => ({
    is_new_user: learnerOf(call, checkMobile(call.params.mobile ?? "")) ? 0 : 1,
  })),

  post("api/app/login", (call) => {
    const { data, body, headers } = call;
    const mobile = text(body.mobile);
    switch (int(body.type)) {
      case PASSWORD: {
        const learner = learnerOf(call, checkMobile(mobile));
        const password = decipherPassword(text(body.password));
        // An unknown number and a wrong password get the same message, so the reply does not tell
        // which it was.
        if (!learner || learner.password !== password) return refuse("手机号或密码错误");
        return openSession(call, learner);
      }
      case SMS_CODE: {
        checkMobile(mobile);
        // Comes before the SMS code, so a failed captcha does not use that code up.
        checkCaptcha(call, false);
        checkSmsCode(call, mobile, "login", body.sms_code);
        const learner = learnerOf(call, mobile);
        return openSession(call, learner ?? register(call, mobile), !learner);
      }
      case QQ:
        return signInFromOutside(call, "qq_openid", text(body.openid));
      case WECHAT:
        return signInFromOutside(call, "wx_openid", text(body.openid));
      case APPLE: {
        const openid = text(body.apple_openid);
        if (!body.password) return signInFromOutside(call, "apple_openid", openid);
        const learner = Object.values(data.learners).find(
          (other) => other.apple_openid === openid && openid,
        );
        const password = decipherPassword(text(body.password));
        if (!learner || learner.password !== password) return refuse("登录信息已失效，请重新授权");
        return openSession(call, learner);
      }
      case WECHAT_WEB: {
        // The first request brings WeChat's code, the one that binds a number the identity made of it.
        const code = text(body.code);
        const reply = signInFromOutside(
          call,
          "wx_openid",
          code ? `openid-${code}` : text(body.openid),
        );
        // Without an account yet, the reply carries the identity in its message, from where the
        // binding request can send it back as openid.
        return reply ?? envelope(200, `unionid-${code},openid-${code}`);
      }
      case GUEST: {
        const device_id =
          text(body.device_id) || text(headers.deviceid) || refuse("无法识别当前设备");
        const guest = Object.values(data.learners).find(
          (learner) => learner.device_id === device_id,
        );
        // Registration returns the stored record itself, so assigning to it saves the device, by
        // which the next visit finds the same guest.
        const learner = guest ?? Object.assign(register(call, ""), { nickname: "游客", device_id });
        return openSession(call, learner);
      }
      default:
        return refuse("暂不支持该登录方式");
    }
  }),

  get("api/app/user/collect", (call) => attributeForm(call.data, signedIn(call))),

  post("api/app/user/collect/set", (call) => {
    const learner = signedIn(call);
    // Saved before the flag is cleared, so if saving throws, the learner is still asked for the
    // data.
    saveProfile(call.data, learner, call.body);
    learner.need_collect_data = false;
  }),
];
