/*
 * Describes the screens of the settings to the router: the profile, the account, feedback, and
 * pages about the school and the app. Each entry joins a path to a screen and, except for the
 * agreement, a title, mostly out of `texts`. The screens sit behind dynamic imports, so this table
 * can be loaded without loading their modules.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * The keys of `routes` are the names that `Routes` declares in `routes.ts` together with their
 * parameters, so a new or renamed screen has to be changed in both places. A path can't be derived
 * from its key: `passWord` has "password", `currentMobile` has "current_Phone" and `myFeedback`
 * has "myFeedback". The import paths must stay literal strings, as the bundler resolves them while
 * building. `satisfies` checks the object against `Feature` but keeps its exact type, so the
 * single route names aren't widened away.
 */
export const setting = {
  routes: {
    setting: {
      path: "setting",
      title: texts.setting,
      screen: lazyScreen(() => import("./SettingsScreen")),
    },

    // The profile
    personalInformation: {
      path: "personal_information",
      title: texts.personalInformation,
      screen: lazyScreen(() => import("./profile/PersonalInfoScreen")),
    },
    setInfo: {
      path: "set_info",
      title: texts.setInfo,
      screen: lazyScreen(() => import("./profile/SetInfoScreen")),
    },

    // The account
    realName: {
      path: "real_name",
      title: texts.realName,
      screen: lazyScreen(() => import("./account/RealNameScreen")),
    },
    certificationPassed: {
      path: "certification_pass",
      title: texts.realName,
      screen: lazyScreen(() => import("./account/CertificationPassedScreen")),
    },
    passWord: {
      path: "password",
      title: texts.passWord,
      screen: lazyScreen(() => import("./account/SetPasswordScreen")),
    },
    currentMobile: {
      path: "current_Phone",
      title: texts.mobile,
      screen: lazyScreen(() => import("./account/CurrentMobileScreen")),
    },
    modifyMobileVerify: {
      path: "verify_current_Phone",
      title: texts.mobile,
      screen: lazyScreen(() => import("./account/ModifyMobileVerifyScreen")),
    },
    modifyPhone: {
      path: "modify_Phone",
      title: "更换手机号",
      screen: lazyScreen(() => import("./account/ModifyPhoneScreen")),
    },
    cancellation: {
      path: "cancellation",
      title: texts.cancellation,
      screen: lazyScreen(() => import("./account/CancellationScreen")),
    },
    mobileVerify: {
      path: "mobile_verify",
      title: texts.mobileVerify,
      screen: lazyScreen(() => import("./account/MobileVerifyScreen")),
    },
    confirmCancellation: {
      path: "confirm_cancellation",
      title: texts.confirmCancellation,
      screen: lazyScreen(() => import("./account/ConfirmCancellationScreen")),
    },

    // What the learner tells the school
    feedback: {
      path: "feedback",
      title: texts.feedback,
      screen: lazyScreen(() => import("./feedback/FeedbackScreen")),
    },
    myFeedback: {
      path: "myFeedback",
      title: texts.myFeedback,
      screen: lazyScreen(() => import("./feedback/MyFeedbackScreen")),
    },

    // The school and the app
    aboutUs: {
      path: "about_us",
      title: texts.aboutUs,
      screen: lazyScreen(() => import("./about/AboutUsScreen")),
    },
    agreement: { path: "agreement", screen: lazyScreen(() => import("./about/AgreementScreen")) },
    currentVersion: {
      path: "current_version",
      title: texts.currentVersion,
      screen: lazyScreen(() => import("./about/CurrentVersionScreen")),
    },
    parentalSupervision: {
      path: "parental_supervision",
      title: texts.parentalSupervision,
      screen: lazyScreen(() => import("./about/ParentalSupervisionScreen")),
    },
    regulatoryDetails: {
      path: "regulatory_details",
      title: texts.regulatoryDetails,
      screen: lazyScreen(() => import("./about/RegulatoryDetailsScreen")),
    },
  },
  texts,
} satisfies Feature;
