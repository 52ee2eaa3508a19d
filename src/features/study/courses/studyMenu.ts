/*
 * Pairs each type of course list with a title and two icons, so that a menu can be drawn by
 * walking through one array. The order of the entries is open, hidden, expired, and a menu that
 * maps over them shows them in that order.
 */
import type { PictureKey } from "../../../core/pictures/images";
import type { Texts } from "../../../core/text/dictionary";
import {
  MY_STUDY_COURSE_TYPE_EXPIRE,
  MY_STUDY_COURSE_TYPE_HIDE,
  MY_STUDY_COURSE_TYPE_OPEN,
} from "../../../school/study/studyVocabulary";

export interface StudyList {
  type: number;
  /**
   * A key into the texts, not the text itself, so whoever draws the menu has to look it up.
   */
  title: keyof Texts;
  icon: PictureKey;
  /** Its icon while the list is open. */
  chosenIcon: PictureKey;
}

/** The lists of the learner's courses, as the menus offer them. */
export const studyLists: readonly StudyList[] = [
  {
    type: MY_STUDY_COURSE_TYPE_OPEN,
    title: "my_study",
    icon: "module_study_my_course",
    chosenIcon: "module_study_hightlight_my_course",
  },
  {
    type: MY_STUDY_COURSE_TYPE_HIDE,
    title: "hide_study",
    icon: "module_study_hide_course",
    chosenIcon: "module_study_hightlight_hide_course",
  },
  {
    type: MY_STUDY_COURSE_TYPE_EXPIRE,
    title: "expire_study",
    icon: "module_study_expire_course",
    chosenIcon: "module_study_hightlight_expire_course",
  },
];
