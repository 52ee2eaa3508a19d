/** The learner has sent a feedback: their list reloads. */
export const MyFeedbackRefresh = "MyFeedbackRefresh";

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [MyFeedbackRefresh]: boolean | undefined;
  }
}
