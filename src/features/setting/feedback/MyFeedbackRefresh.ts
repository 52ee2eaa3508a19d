/** The school has a new feedback of the learner. */
export const MyFeedbackRefresh = "MyFeedbackRefresh";

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [MyFeedbackRefresh]: boolean | undefined;
  }
}
