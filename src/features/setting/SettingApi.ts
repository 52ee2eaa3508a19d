import {
  beanList,
  fileList,
  type Id,
  listOf,
  noId,
  type PlainRecord,
  pageOf,
  plainToClass,
  toRecord,
} from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { Http } from "../../core/http/Http";
import { AttributeOptionBean } from "../../school/common/commonBeans";
import { encryptPassword } from "../../school/common/encryptPassword";

/** The profile, the account and the school's texts. */

class BetExplainReply {
  bet_explain = { bet_explain: "" };
}

class AboutUsReply {
  about_us = { about_us: "" };
}

class ContactUsReply {
  contact_us = { contact_us: "" };
}

class CancelContractReply {
  cancel_account_contract = "";
}

/** The guide to parental supervision on one brand of phones, as HTML. */
export class ParentalSupervisionBean {
  device = "";
  supervision = "";
}

/** The school's answer; empty until there is one. */
class FeedbackReplyBean {
  reply = "";
  reply_at = 0;
}

export class FeedbackBean {
  id = noId();
  content = "";
  content_images = fileList();
  created_at = 0;
  reply = new FeedbackReplyBean();
}

/** A detail that the school asks of its learners; `type` is an `AttrValTypeEnum` value. */
export class UserAttributeBean {
  id = noId();
  attr = "";
  type = 0;
  is_required = 0;
  value = beanList(AttributeOptionBean);
}

const saveProfile = (fields: PlainRecord) => Http.put("api/app/user", fields);

export const SettingApi = {
  getBetExplain: async () =>
    plainToClass(BetExplainReply, await Http.get("api/app/config/bet_explain")),

  /**
   * An agreement, as HTML under the name of its source (a `ProtocolType` value). Before a school is chosen, it comes
   * from the directory of school sites.
   */
  async getAgreement(source: string, fromSchoolSearch = false): Promise<PlainRecord> {
    const site = fromSchoolSearch ? NativeAction.getAppSwitchSchool() : "";
    return toRecord(await Http.get(`${site}api/contract/get`, { params: source }));
  },

  getAboutUs: async () => plainToClass(AboutUsReply, await Http.get("api/app/config/about_us")),

  getContactUs: async () =>
    plainToClass(ContactUsReply, await Http.get("api/app/config/contact_us")),

  getMyFeedback: async (page: number) =>
    pageOf(FeedbackBean, await Http.get("api/app/my-feedback", { page, limit: 10 })),

  getParentalSupervision: async () =>
    listOf(ParentalSupervisionBean, await Http.get("api/app/parentalSupervision")),

  setRealName: (auth_name: string, auth_num: string) =>
    Http.postToChange("api/app/setAuthInfo", undefined, { auth_name, auth_num }),

  /** `images` is the JSON text of a list of picture addresses, or empty. */
  setFeedback: (content: string, images: string) =>
    Http.post("api/app/feedback", { content, content_images: images }),

  getCancelAccountContract: async () =>
    plainToClass(CancelContractReply, await Http.get("api/app/config/cancel_account_contract")),

  /** Checks the SMS code with which the learner wants to close the account. */
  CancellationAccount: (sms_code: string) =>
    Http.postToRead("api/app/checkCancelAccount/code", { sms_code }),

  /** Closes the account. */
  ConfirmCancellation: (sms_code: string) => Http.put("api/app/cancel/account", { sms_code }),

  ChangeMobileVerfiyOldPhone: (sms_code: string) =>
    Http.postToRead("api/app/user/changeMobile/verifyOld", { sms_code }),

  ChangeMobileVerifyNewPhone: (mobile: string, old_sms_code: string, sms_code: string) =>
    Http.postToChange("api/app/user/changeMobile/verifyNew", { old_sms_code, mobile, sms_code }),

  setPwd: async (mobile: string, password: string, sms_code: string): Promise<unknown> =>
    Http.postToChange("api/app/password", {
      mobile,
      password: await encryptPassword(password),
      sms_code,
    }),

  /** `sex` is a `SexKey` value. */
  setSex: (sex: number) => saveProfile({ sex }),
  /** As "yyyy-MM-dd". */
  setBirthDay: (birthday: string) => saveProfile({ birthday }),
  setAddress: (city_id: string, district_id: Id, province_id: string) =>
    saveProfile({ city_id, district_id, province_id }),
  setNickName: (nickname: string) => saveProfile({ nickname }),
  setAvatar: (avatar: string) => saveProfile({ avatar }),
  /** Takes the JSON text of the learner's attributes. */
  setUserAttr: (user_attr: string) => saveProfile({ user_attr }),

  getUserAttribute: async () =>
    listOf(UserAttributeBean, await Http.get("api/app/module/attribute/1")),
};
