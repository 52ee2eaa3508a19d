import { listOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";

class SignRulesBean {
  /** HTML. */
  point_sign_rule_info = "";
}

class SignStateBean {
  /** 1 once the learner has signed in today. */
  is_sign = 0;
  sign_rules = new SignRulesBean();
}

/** A day on which the learner has signed in, and what it earned. */
export class SignedDayBean {
  /** "2026-12-05" */
  date = "";
  point = 0;
}

export const SignApi = {
  isSign: async () => plainToClass(SignStateBean, await Http.get("api/app/user/integral/isSign")),

  signIn: async () =>
    plainToClass(SignedDayBean, await Http.postToChange("api/app/user/integral/sign")),

  /** `month` has no leading zeros: "2027-1". */
  getCurrentMonthSignDay: async (month: string) =>
    listOf(SignedDayBean, await Http.get("api/app/user/integral/signRecord", { date: month })),
};
