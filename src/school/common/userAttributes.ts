import { type Id, textsOf } from "../../core/beans";

/** The kinds of details that a school asks of its learners. */
export const AttrValTypeEnum = {
  SINGLECHOICE: 1,
  MULTIPLECHOICE: 2,
  SINGLELINETEXT: 3,
  MULTILINETEXT: 4,
  ADDRESS: 5,
  ID: 6,
  DATE: 7,
  TIMESLOT: 8,
  SINGLEGRAPH: 9,
  MULTIGRAPH: 10,
} as const;
export type AttrValTypeEnum = (typeof AttrValTypeEnum)[keyof typeof AttrValTypeEnum];

/** The names of the options whose ids a value holds, joined by commas; nothing for one that the school no longer has. */
export const optionNames = (
  options: readonly { id: Id; name: string }[],
  value: string,
): (string | undefined)[] =>
  value.split(",").map((id) => options.find((option) => `${option.id}` === id)?.name);

/** The addresses of the pictures that a value holds: one, or the JSON text of a list. */
export const picturePaths = (value: string): string[] =>
  value.startsWith("[") ? textsOf(value) : [value].filter(Boolean);
