/** The learner has used a card. */
export const StudyCardListRefresh = "studyCardListRefresh";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [StudyCardListRefresh]: undefined;
  }
}
