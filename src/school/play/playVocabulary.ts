/** The learner has left a lesson, and may have watched some of it. Pages hear it as a return to them: `RouteFocus`. */
export const LESSON_WATCHED = "LESSON_WATCHED";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [LESSON_WATCHED]: undefined;
  }
}

/** The room that a room code is asked for. */
export const RoomTypeEnum = {
  /** The big room; every ordinary lesson too. */
  OTHER: 1,
  SMALLROOM: 2,
  /** A group of a class. */
  CLASS: 3,
  /** The lessons of lesson-hour packages. */
  OTOANDOTC: 4,
  CLASSMEETING: 5,
  PUBLICCOURSE: 7,
} as const;
export type RoomTypeEnum = (typeof RoomTypeEnum)[keyof typeof RoomTypeEnum];

/** What the host's video player does after a film. */
export const ResponseEventStatus = { CONTINUE: 1, STOP: 2, LOOP: 3 } as const;
export type ResponseEventStatus = (typeof ResponseEventStatus)[keyof typeof ResponseEventStatus];
