import type { Clock } from "../clock.ts";

/** A printed card that brings its owner a course, or something by post. */
export interface StudyCard {
  id: number;
  card_number: string;
  card_pwd: string;
  /** `ShopTypeEnum` of the app. */
  shop_type: number;
  shop_id: number;
  end_at: number;
  /** 0 until somebody has used it. */
  learner_id: number;
  used_at: number;
}

const COURSE = 1;
const GOODS = 12;

export function studyCardData({ at }: Clock) {
  const studyCards: Record<string, StudyCard> = {};
  const add = (shop_type: number, shop_id: number, state: Partial<StudyCard> = {}) => {
    const id = Object.keys(studyCards).length + 1;
    studyCards[id] = {
      id,
      card_number: `HY${20260000 + id}`,
      card_pwd: `heyu${id}${id}${id}${id}`,
      ...{ shop_type, shop_id, end_at: at(300), learner_id: 0, used_at: 0 },
      ...state,
    };
  };
  add(COURSE, 102);
  add(GOODS, 601);
  add(COURSE, 110, { learner_id: 1, used_at: at(-118, "20:30") });
  add(COURSE, 106, { learner_id: 2, used_at: at(-30, "20:30") });
  add(COURSE, 103, { end_at: at(-10) });
  add(COURSE, 112);
  add(COURSE, 104, { learner_id: 1, used_at: at(-21, "20:30") });
  return { studyCards };
}
