/*
 * Builds the account tables that the demo school starts with. Ten learners come from a short list
 * of names: each begins as the blank record for a new sign-up and then has a few fields
 * overridden. The first is filled in completely, with answers that refer by id and type to the
 * attribute form defined further down. Times are counted from the clock passed in, so the data
 * keeps its age whenever it is built. Sessions, SMS codes and captchas start empty.
 */
import type { Clock } from "../clock.ts";
import { choices } from "./attributes.ts";
import { media } from "./media.ts";

/**
 * One flat shape serves every kind of answer, and `type` tells which fields count: an address uses
 * the region fields and `address`, a time slot uses `start_time` and `end_time`, the others use
 * `attr_val`.
 */
export interface LearnerAttribute {
  attr_id: number;
  attr_val_id: string;
  /**
   * Always text: choice ids joined by commas ("21,24"), a date as a timestamp in digits, several
   * pictures as a JSON array of addresses.
   */
  attr_val: string;
  type: number;
  address: string;
  province_id: number;
  province_name: string;
  city_id: number;
  city_name: string;
  district_id: number;
  district_name: string;
  start_time: number;
  end_time: number;
}

export interface Learner {
  id: number;
  mobile: string;
  password: string;
  avatar: string;
  nickname: string;
  /** 0 man, 1 woman, 3 kept secret. */
  sex: number;
  birthday: string;
  province_id: number;
  province_name: string;
  city_id: number;
  city_name: string;
  district_id: number;
  district_name: string;
  auth_name: string;
  auth_num: string;
  is_msg_notice: number;
  /**
   * 1 on a record fresh from `createLearner`; the seeded learners are set to 0.
   */
  first_login: number;
  school_id: number;
  origin_school_id: number;
  face_photo: string;
  attr: LearnerAttribute[];
  /** The school's attribute form must be filled before the sign-in counts. */
  need_collect_data: boolean;
  /** Identities of outside sign-in services that are bound to the account. */
  wx_openid: string;
  qq_openid: string;
  apple_openid: string;
  /** The device of a guest account. */
  device_id: string;
  points: number;
  /** Study coins in fen, which iOS pays with. */
  coins: number;
  created_at: number;
}

export interface Session {
  learner_id: number;
  created_at: number;
}

/** A code that was sent by SMS; its id is the mobile number and the purpose: "13800000001 login". */
export interface SmsCode {
  mobile: string;
  sms_type: string;
  code: string;
  sent_at: number;
}

export interface Captcha {
  digits: string;
}

/**
 * Only builds the record; the caller picks a free id and stores it. The nickname takes the last
 * four digits of the mobile number, so 13800000001 becomes 学员0001.
 */
export function createLearner(id: number, mobile: string, password: string, now: number): Learner {
  return {
    id,
    mobile,
    password,
    avatar: media("avatar-default.png"),
    nickname: `学员${mobile.slice(-4)}`,
    sex: 3,
    birthday: "",
    province_id: 0,
    province_name: "",
    city_id: 0,
    city_name: "",
    district_id: 0,
    district_name: "",
    auth_name: "",
    auth_num: "",
    is_msg_notice: 0,
    first_login: 1,
    school_id: 1,
    origin_school_id: 1,
    face_photo: "",
    attr: [],
    need_collect_data: false,
    wx_openid: "",
    qq_openid: "",
    apple_openid: "",
    device_id: "",
    points: 0,
    coins: 0,
    created_at: now,
  };
}

/** A detail that the school asks of its learners. */
export interface AttributeDefinition {
  id: number;
  attr: string;
  /** 1 one choice, 2 several, 3 line, 4 text, 5 address, 6 identity number, 7 date, 8 time slot, 9 picture, 10 pictures. */
  type: number;
  /** 1 yes, 2 no. */
  is_required: number;
  /**
   * Filled for the two choice types, empty for the rest.
   */
  value: { id: number; name: string }[];
}

/**
 * The position decides the id, and with it the mobile number and avatar, so a name put in the
 * middle shifts everyone after it.
 */
const PEOPLE: [nickname: string, sex: number][] = [
  ["林小满", 1],
  ["木易", 0],
  ["晚风吹过", 1],
  ["阿哲不加班", 0],
  ["豆沙包", 1],
  ["陈陈子", 1],
  ["远山", 0],
  ["小鹿乱撞", 1],
  ["一只咸鱼", 0],
  ["七七", 1],
];

export function accountData(clock: Clock) {
  const learners: Record<string, Learner> = {};
  for (const [index, [nickname, sex]] of PEOPLE.entries()) {
    const id = index + 1;
    // Padding to two digits keeps the number at eleven: id 1 gives 13800000001, id 10 gives
    // 13800000010. It holds up to id 99.
    const mobile = `138000000${String(id).padStart(2, "0")}`;
    // Learners join thirty days apart, id 1 390 days ago and id 10 120 days ago. The fields after
    // the spread must stay after it, or the defaults would win.
    learners[id] = {
      ...createLearner(id, mobile, "Abc-1234", clock.at(-420 + id * 30, "09:00")),
      nickname,
      avatar: media(`avatar-${id}.jpg`),
      sex,
      first_login: 0,
    };
  }
  // Each answer's id and type must match its definition in `learnerAttributes`. Choice ids count
  // up from the base given there: 13 is the third from 11, 本科.
  Object.assign(learners[1] as Learner, {
    birthday: "1998-05-20",
    province_id: 1,
    province_name: "浙江省",
    city_id: 2,
    city_name: "杭州市",
    district_id: 6,
    district_name: "滨江区",
    is_msg_notice: 1,
    points: 1280,
    coins: 19900,
    attr: [
      { ...emptyAttribute(1, 1), attr_val: "13" },
      { ...emptyAttribute(2, 2), attr_val: "21,24" },
      { ...emptyAttribute(3, 3), attr_val: "课外班助教" },
      { ...emptyAttribute(4, 6), attr_val: "330108199805200021" },
      {
        ...emptyAttribute(5, 5),
        province_id: 1,
        province_name: "浙江省",
        city_id: 2,
        city_name: "杭州市",
        district_id: 6,
        district_name: "滨江区",
        address: "江南大道 1088 号 6 幢 402 室",
      },
      {
        ...emptyAttribute(6, 4),
        attr_val: "明年春天拿到初级会计证书，\n再把教师资格证的面试一次考过。",
      },
      { ...emptyAttribute(7, 7), attr_val: String(clock.at(140, "09:00")) },
      {
        ...emptyAttribute(8, 8),
        start_time: clock.at(0, "00:00"),
        end_time: clock.at(90, "00:00"),
      },
      { ...emptyAttribute(9, 9), attr_val: media("avatar-1.jpg") },
      {
        ...emptyAttribute(10, 10),
        attr_val: JSON.stringify([media("certificate-2.jpg"), media("certificate-5.jpg")]),
      },
    ],
  } satisfies Partial<Learner>);
  // Whoever signs in as this learner is asked for the school's details first.
  (learners[3] as Learner).need_collect_data = true;

  // Without further arguments a detail is optional and has no choices.
  const definition = (
    id: number,
    attr: string,
    type: number,
    is_required = 2,
    value: AttributeDefinition["value"] = [],
  ) => ({
    id,
    attr,
    type,
    is_required,
    value,
  });
  const learnerAttributes: Record<string, AttributeDefinition> = {
    1: definition(1, "学历", 1, 1, choices(11, "高中及以下 大专 本科 硕士及以上")),
    2: definition(2, "感兴趣的方向", 2, 2, choices(21, "财会 教师资格 公考 职业技能 健康")),
    3: definition(3, "目前的职业", 3),
    4: definition(4, "身份证号", 6),
    5: definition(5, "收件地址", 5),
    6: definition(6, "学习目标", 4),
    7: definition(7, "计划考试日期", 7),
    8: definition(8, "学习时间段", 8),
    9: definition(9, "证件照", 9),
    10: definition(10, "学历证明", 10),
  };

  const sessions: Record<string, Session> = {};
  const smsCodes: Record<string, SmsCode> = {};
  const captchas: Record<string, Captcha> = {};
  return { learners, learnerAttributes, sessions, smsCodes, captchas };
}

/**
 * Gives a new object with all answer fields blank, so callers spread it and set only what their
 * type uses.
 */
export function emptyAttribute(attr_id: number, type: number): LearnerAttribute {
  return {
    attr_id,
    type,
    attr_val_id: "",
    attr_val: "",
    address: "",
    province_id: 0,
    province_name: "",
    city_id: 0,
    city_name: "",
    district_id: 0,
    district_name: "",
    start_time: 0,
    end_time: 0,
  };
}
