declare module "../../core/router/routes" {
  interface Routes {
    setting: AnyParams;
    passWord: AnyParams;
    aboutUs: AnyParams;
    agreement: AnyParams;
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

export {};
