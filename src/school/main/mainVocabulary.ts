import { beanList, noFile } from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";

/** The tab bar and the kinds of rows on the home page, as the school sets them up. */

/** Where labels and icons stand in the tab bar. */
export const TabBarStyleEnum = {
  /** A label under every icon. */
  ONE: 0,
  /** Large icons without labels. */
  TWO: 1,
  /** A large icon for the chosen tab, labels for the others. */
  THREE: 2,
  /** A label for the chosen tab, large icons for the others. */
  FOUR: 3,
} as const;
export type TabBarStyleEnum = (typeof TabBarStyleEnum)[keyof typeof TabBarStyleEnum];

export class TabBean {
  id = 0;
  name = "";
  /** An address key of the app, with or without a query, or an outside address. */
  url = "";
  is_outer: number = YesOrNoEnum.NO;
  nav_img = noFile();
  nav_img_checked = noFile();
}

class TabStyleBean {
  /** 1 on the school's choice. */
  check = 0;
}

export class TabWrapperBean {
  index = beanList(TabBean);
  /** One entry for each `TabBarStyleEnum` value, in that order. */
  style = beanList(TabStyleBean);
}

/** What the "more" of a home floor lists: the floor's own selection, or everything. */
export const ShowMoreUrlEnum = { RECOMMEND: 1, ALL: 2 } as const;
export type ShowMoreUrlEnum = (typeof ShowMoreUrlEnum)[keyof typeof ShowMoreUrlEnum];

/** The kind of a home floor and of a row on the home page. */
export const RouterTypeEnum = {
  /** The title row of a floor. */
  CHANNEL: -1,
  EMPTY: 0,
  COURSE_1: 1,
  COURSE_2: 2,
  TEACHER_3: 3,
  TEACHER_4: 4,
  OPEN_COURSE: 5,
  NEWS: 6,
  GOODS: 7,
  COURSE_PERIOD_PACKAGE: 8,
  COURSE_PACKAGE: 9,
  CLASSES: 10,
  STUDY_CALENDAR: 11,
  INTEGRAL_MALL: 12,
  SIGN: 13,
  HOMEWORK: 14,
  MESSAGE: 15,
  VIP: 16,
  EBOOK: 17,
  ADVERTISING: 18,
  COUPON: 19,
  EXAM: 20,
  LESSON: 21,
  BOOK: 30,
  CLOCK_IN: 31,
  /** Rows of floors that are drawn in another style. */
  COURSE_100: 100,
  COURSE_101: 101,
  OPEN_COURSE_102: 102,
  CLASSES_103: 103,
} as const;
export type RouterTypeEnum = (typeof RouterTypeEnum)[keyof typeof RouterTypeEnum];
