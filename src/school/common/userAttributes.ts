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

/**
 * Schools keep a learner's value in `attr_val` or in `attr_val_id`. Where both are filled, the second one has the ids of
 * what was chosen, and the first one what was written.
 */
export function valueIn(
  { attr_val, attr_val_id }: { attr_val: string; attr_val_id: Id },
  options: readonly { id: Id; name: string }[],
): string {
  const ids = String(attr_val_id);
  const isChoice = (text: string) => optionNames(options, text).some(Boolean);
  return [ids, attr_val].find(isChoice) ?? (attr_val || ids);
}

/** An answer with learners' values, all as texts: some schools send pictures as a list, and 0 where there is no id. */
export const withTextValues = (answer: unknown): unknown =>
  JSON.parse(JSON.stringify(answer ?? null), (name, value) => {
    if (name !== "attr_val" && name !== "attr_val_id") return value;
    if (Array.isArray(value)) return value.length > 0 ? JSON.stringify(value) : "";
    return name === "attr_val_id" && String(value) === "0" ? "" : value;
  });

/** The names of the options whose ids a value holds, joined by commas; nothing for one that the school no longer has. */
export const optionNames = (
  options: readonly { id: Id; name: string }[],
  value: string,
): (string | undefined)[] =>
  value.split(",").map((id) => options.find((option) => `${option.id}` === id)?.name);

/** The addresses of the pictures that a value holds: one, or the JSON text of a list. */
export const picturePaths = (value: string): string[] =>
  value.startsWith("[") ? textsOf(value) : [value].filter(Boolean);
