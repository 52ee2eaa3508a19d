/** The learner has earned the day's points. */
export const SIGN_INFO_REFRESH = "SIGN_INFO_REFRESH";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [SIGN_INFO_REFRESH]: undefined;
  }
}
