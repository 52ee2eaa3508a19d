/*
 * Turns the school's answer about its configuration into typed groups, and holds the beans for
 * sign-in, sharing and the download banner. `TEXT_FIELDS` is the one source for both sides:
 * `readConfigs` walks through it at run time, and `Configs` is derived from it for the compiler.
 * `ConfigStore` lays `REVIEW_CONFIGS` over the result during a review, replacing whole groups
 * rather than single fields. The beans' methods turn the server's numbers into yes or no.
 */
import { isRecord, noFile, type PlainRecord, readFile } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";

/** What a school can switch on or off, name or brand. */

/** The groups of the configuration, each with the fields that hold texts. */
const TEXT_FIELDS = {
  system_webConfig: [
    "mobile_login_logo",
    "mobile_logo",
    "web_logo",
    "web_title",
    "web_description",
    "web_ico",
    "login_auth_url",
  ],
  project_common_setting: [],
  other_setting: ["h5_address", "price_svg", "private_domain"],
  point_info: ["point_name"],
  common_setting: ["customer_service_link"],
  course_setting: [],
  app_download: [
    "app_name",
    "app_logo",
    "app_slogan",
    "app_qr_img",
    "banner_img",
    "landing_url",
    "android_url",
    "ios_url",
  ],
  community_setting: [],
  vip_setting: ["not_vip_icon", "treaty_content"],
} as const;

/**
 * Because of `as const` the field names are literal types, so a field added to the table is typed
 * as a text without a further change.
 */
type TextFields = typeof TEXT_FIELDS;
type GroupName = keyof TextFields;

/** A group: its texts, and all other fields as the server sent them. Most switches are on at the number 1 only. */
type ConfigGroup<Name extends GroupName> = PlainRecord & {
  /**
   * Optional, since a school may leave out any field; a reader needs a fallback of its own.
   */
  [Field in TextFields[Name][number]]?: string;
};

export type Configs = { [Name in GroupName]?: ConfigGroup<Name> };

/**
 * Keeps the groups named in `TEXT_FIELDS` and drops others. `{ other_setting: { price_svg: 5, x: 1
 * }, more: {} }` becomes `{ other_setting: { price_svg: "5", x: 1 } }`. An answer that is no
 * record gives an empty result instead of an error.
 */
export function readConfigs(answer: unknown): Configs {
  const configs: Record<string, PlainRecord> = {};
  for (const [name, fields] of Object.entries(TEXT_FIELDS)) {
    const group = isRecord(answer) ? answer[name] : null;
    // A group of the wrong shape is left out altogether, so that callers' `?? {}` takes effect.
    if (!isRecord(group)) continue;
    const texts = fields.map((field) => [field, readSetting(field, group[field])] as const);
    // The texts must come last to replace the raw values. A text field that the school didn't send
    // is then present, but undefined.
    configs[name] = { ...group, ...Object.fromEntries(texts) };
  }
  return configs;
}

/**
 * Goes by the end of the name: "app_qr_img" and "not_vip_icon" are pictures, "h5_address" is not.
 */
const PICTURE = /_(logo|ico|icon|img)$/;

function readSetting(field: string, value: unknown): string | undefined {
  // Null, booleans, lists and records count as not sent. A number is let through, so 0 becomes the
  // text "0", which is truthy.
  if (typeof value !== "string" && typeof value !== "number") return undefined;
  return PICTURE.test(field) ? readFile(value) : String(value);
}

/** What the iOS app offers while the store's reviewers look at it. */
export const REVIEW_CONFIGS: Configs = {
  project_common_setting: {
    upload_path: "uploads/",
    switch_class_module: 1,
    switch_crm_module: 1,
    switch_contract_schedule: 1,
    switch_package_course: 1,
    switch_offline_attend_mode: 1,
    switch_sch_attr_grade: 0,
    switch_sch_attr_classify: 1,
    switch_study_module: 0,
    switch_question_module: 1,
    class_homework_module: 1,
    switch_oto_module: 1,
    switch_coupon_module: 0,
    switch_spell_module: 1,
    switch_integral_module: 0,
    switch_goods_module: 1,
    switch_ebook_module: 0,
    switch_library_module: 1,
    switch_information_module: 1,
    switch_community_module: 0,
    switch_distribute_module: 0,
    switch_more_school: 1,
    switch_vip_module: 0,
    switch_take_module: 0,
    switch_consult_module: 0,
  },
  common_setting: {
    is_send_sms: 1,
    allow_student_register: 1,
    is_login_overtime: 1,
    login_overtime: 30,
    is_cross_school_buy: 1,
    course_name: {},
    course_open: {},
    teacher_student_number: 1,
    assistant_student_number: 0,
    is_force_bind_wx: 0,
    system_color: "",
    customer_service_code: "",
    customer_service_link: "",
    encrypt: 0,
    vip_switch_state: 0,
  },
  course_setting: {
    audio_video_definition: 2,
    audio_video_encrypt: 1,
    is_cached: 1,
    recorded_response_event: 1,
  },
  community_setting: { is_open_class_group: 1, is_open_class_plate: 1, is_open_like_plate: 1 },
};

/** An outside sign-in service. */
export class OauthItemBean {
  /**
   * Compared with the number 1 throughout, so a service stays off until an answer says otherwise.
   */
  is_available = 0;
  appId = "";
  mp_switch = 0;
  mp_poster = noFile();
}

export class OauthConfigBean {
  qqLogin = new OauthItemBean();
  wxLogin = new OauthItemBean();
  /** The school's official account. */
  mpLogin = new OauthItemBean();

  isQqAvailable(): boolean {
    // An app that serves many schools never offers QQ, whatever the chosen school has set.
    return !NativeAction.isSaasSchool() && this.qqLogin.is_available === 1;
  }

  isWeChatAvailable(): boolean {
    return this.wxLogin.is_available === 1;
  }

  isMpSwitch(): boolean {
    return this.mpLogin.mp_switch === 1;
  }

  mpPoster(): string {
    return this.mpLogin.mp_poster;
  }
}

/**
 * Keeps the same shape for each way of sharing, so all three are off until the school's answer
 * sets them to 1.
 */
class ShareItemBean {
  is_available = 0;
}

export class ShareAvailableBean {
  qqShare = new ShareItemBean();
  wxShare = new ShareItemBean();
  share_template = new ShareItemBean();

  isQqShareAvailable(): boolean {
    return this.qqShare.is_available === 1;
  }

  isWeChatShareAvailable(): boolean {
    return this.wxShare.is_available === 1;
  }

  isTemplateAvailable(): boolean {
    return this.share_template.is_available === 1;
  }
}

/** The day ("yyyy/MM/dd") on which the web build's download banner was closed. */
export class AppDownloadInfoBean {
  /**
   * Compared as text with today's date, so an old entry loses its effect at midnight and needn't
   * be deleted.
   */
  date = "";
}
