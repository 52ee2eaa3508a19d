/** What a school may ask of its learners, and how each answer is given. */

/** Attributes that every school knows. */
export const UserAttrKey = {
  ID: 1,
  IDIMG: 2,
  NAME: 3,
  GRADE: 4,
  DYNAMICATTR: 5,
  CERTIFICATES: 6,
} as const;
export type UserAttrKey = (typeof UserAttrKey)[keyof typeof UserAttrKey];

/** Kinds of the attributes that a school defines itself. */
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

export const AttrValType: Record<number, string> = {
  [AttrValTypeEnum.SINGLECHOICE]: "单选",
  [AttrValTypeEnum.MULTIPLECHOICE]: "多选",
  [AttrValTypeEnum.SINGLELINETEXT]: "单行文本",
  [AttrValTypeEnum.MULTILINETEXT]: "多行文本",
  [AttrValTypeEnum.ADDRESS]: "地址",
  [AttrValTypeEnum.ID]: "身份证号",
  [AttrValTypeEnum.DATE]: "日期",
  [AttrValTypeEnum.TIMESLOT]: "时间段",
  [AttrValTypeEnum.SINGLEGRAPH]: "单图",
  [AttrValTypeEnum.MULTIGRAPH]: "多图",
};
