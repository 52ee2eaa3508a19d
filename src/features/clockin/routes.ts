import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    clockin: object;
    clockinDetail: { id: Id };
    /** What is to be done for a challenge that the learner takes part in. */
    clockinStep: { id: Id };
    myClockin: object;
    /** What is left of the rewards, and what was withdrawn. */
    clockinWithdrawRecord: object;
    clockinWithdraw: object;
    /** Changes an account; without `id` it binds the first one. */
    clockinAlipay: { id?: Id };
  }
}
