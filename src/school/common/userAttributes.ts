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
