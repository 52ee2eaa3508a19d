/** A question was asked, deleted or voted for: the lists of questions reload. */
export const CONSULTING_CENTER_REFRESH = "ConsultingCenterRefresh";

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [CONSULTING_CENTER_REFRESH]: true;
  }
}
