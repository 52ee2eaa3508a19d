import type { ProtocolType } from "../../school/common/constants";

declare module "../../core/router/routes" {
  interface Routes {
    setting: AnyParams;
    passWord: AnyParams;
    aboutUs: AnyParams;
    agreement: {
      source: ProtocolType;
      /** Opened before a school is chosen. */
      is_entrance?: boolean;
    };
    parentalSupervision: AnyParams;
    regulatoryDetails: AnyParams;
    realName: AnyParams;
    certificationPassed: AnyParams;
    feedback: AnyParams;
    myFeedback: AnyParams;
    currentVersion: AnyParams;
    cancellation: AnyParams;
    mobileVerify: AnyParams;
    confirmCancellation: AnyParams;
    personalInformation: AnyParams;
    setInfo: AnyParams;
    modifyMobileVerify: AnyParams;
    currentMobile: AnyParams;
    modifyPhone: AnyParams;
  }
}
