import { int } from "./router.ts";

/**
 * Other ids of the same record. A request that names a lesson as a period takes another number than one that names it
 * as a chapter, which is its own id; so whoever sends the wrong one is refused.
 */
const alias = (kind: number) => ({
  of: (id: number): number => kind * 1_000_000 + id,
  /** The record's own id; one that no record has for any other kind of id. */
  read: (sent: unknown): number => int(sent) - kind * 1_000_000,
});

export const asPeriod = alias(1);
export const asFilm = alias(2);
export const asRoom = alias(3);
/** The learner's place in an arranged lesson. */
export const asSeat = alias(4);
/** The learner's rating of an appointment. */
export const asRating = alias(5);
/** A row of the calendar. */
export const asEntry = alias(6);
/** A class of the learner, where the same class on sale has its own id. */
export const asOwnClass = alias(7);
/** The place of a course or a teacher in a list. */
export const asPlace = alias(8);
/** What a teacher offers for lesson hours. */
export const asOffer = alias(9);
/** An arranged lesson, as those ask for its room who don't name the lesson. */
export const asArrangement = alias(10);
