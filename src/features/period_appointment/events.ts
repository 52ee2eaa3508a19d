/** A booking was answered: the periods of the teacher have changed. */
export const APPOINT_ANSWERED = "APPONIT_SUCCESS_JUMP_TOPERIODS";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [APPOINT_ANSWERED]: undefined;
  }
}
