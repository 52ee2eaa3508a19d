/** A one-to-one lesson was booked, cancelled or rated: the records of lessons and the free slots load again. */
export const BOOKINGS_CHANGED = "bookings_changed";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [BOOKINGS_CHANGED]: undefined;
  }
}
