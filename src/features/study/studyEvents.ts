/** The learner has watched some of a lesson in a browser. Lists reload in place, hence the data. */
export const LESSON_WATCHED = "LESSON_WATCHED";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [LESSON_WATCHED]: true;
  }
}
