import type { Id } from "../../core/beans";
import type { ProtocolType } from "../../school/common/constants";

declare module "../../core/router/routes" {
  interface Routes {
    setting: Record<never, never>;

    personalInformation: Record<never, never>;
    /** `id` is that of an attribute of the school's own; without it the nickname is changed. */
    setInfo: { id?: Id };

    realName: Record<never, never>;
    certificationPassed: Record<never, never>;
    /** `setPwd` is set for a learner who is signed in; `mobile` is the number out of the sign-in form. */
    passWord: { setPwd?: boolean; mobile?: string };
    currentMobile: Record<never, never>;
    modifyMobileVerify: Record<never, never>;
    /** With the code that has proved the present number. */
    modifyPhone: { old_sms_code: string };
    cancellation: Record<never, never>;
    mobileVerify: Record<never, never>;
    /** With the code that has proved the number. */
    confirmCancellation: { code: string };

    feedback: Record<never, never>;
    /** `id` is the entry to bring into view. */
    myFeedback: { id?: Id };

    /** `type` is a `TypeEnum` value. */
    aboutUs: { type?: number };
    agreement: {
      source: ProtocolType;
      /** Opened before a school is chosen. */
      is_entrance?: boolean;
    };
    currentVersion: Record<never, never>;
    parentalSupervision: Record<never, never>;
    /** A brand of phones, as the school writes it. */
    regulatoryDetails: { source: string };
  }
}
