/*
 * Flattens the school's floors into one list of rows that the page can draw from top to bottom.
 * Each floor goes through rowsOf, which picks a card type from the channel's type and style, reads
 * the items as the matching bean and puts a title before them where one is due. The first row of a
 * floor carries the sectionId that a tab looks for, and hasTab decides with the same channel types
 * which floors get a tab.
 */
import {
  type BeanClass,
  beanList,
  type Id,
  listOf,
  noFile,
  noId,
  plainToClass,
} from "../../../core/beans";
import { ClassesBean } from "../../../school/classes/classBeans";
import { YesOrNoEnum } from "../../../school/common/constants";
import { CouponBean } from "../../../school/coupon/CouponBean";
import {
  ClassPackageBean,
  CourseItemBean,
  CoursePackageBean,
  CoursesBean,
  MicroLessonsBean,
  OpenClassesBean,
} from "../../../school/course/courseBeans";
import { ExamHomeBean } from "../../../school/exam/ExamHomeBean";
import type { ChannelInfoBean, HomeFloorBean } from "../../../school/main/mainBeans";
import { RouterTypeEnum as Type } from "../../../school/main/mainVocabulary";
import { NewsItemBean } from "../../../school/news/NewsItemBean";
import { EbookBean, GoodsBean } from "../../../school/shop/shopBeans";
import { TeacherItemBean } from "../../../school/teacher/TeacherItemBean";

/** Turns the school's floors into the rows of the home page, from top to bottom. */

class BookCard {
  id = noId();
  card_wap_img = noFile();
}

export class BookFloor {
  name = "";
  subheading = "";
  floor = beanList(BookCard);
}

/** The records that the registered cards draw. */
const BEANS = {
  [Type.COURSE_1]: CourseItemBean,
  [Type.COURSE_2]: CourseItemBean,
  [Type.COURSE_100]: CourseItemBean,
  [Type.COURSE_101]: CoursesBean,
  [Type.TEACHER_3]: TeacherItemBean,
  [Type.TEACHER_4]: TeacherItemBean,
  [Type.OPEN_COURSE]: OpenClassesBean,
  [Type.OPEN_COURSE_102]: OpenClassesBean,
  [Type.NEWS]: NewsItemBean,
  [Type.GOODS]: GoodsBean,
  [Type.COURSE_PERIOD_PACKAGE]: ClassPackageBean,
  [Type.COURSE_PACKAGE]: CoursePackageBean,
  [Type.CLASSES]: ClassesBean,
  [Type.CLASSES_103]: ClassesBean,
  [Type.EBOOK]: EbookBean,
  [Type.COUPON]: CouponBean,
  [Type.EXAM]: ExamHomeBean,
  [Type.LESSON]: MicroLessonsBean,
};

export type CardType = keyof typeof BEANS;

/**
 * The dataType tells which data a row has, so a check of it narrows the type. For cards the data
 * stays a plain object, as its class depends on the entry in BEANS.
 */
type Row = {
  /** On the first row of a floor: what its tab leads to. */
  sectionId?: Id;
  /** Which card of its floor it is, counted from 0, and of how many. */
  place?: { at: number; of: number };
} & (
  | { dataType: typeof Type.CHANNEL; data: ChannelInfoBean }
  | { dataType: typeof Type.ADVERTISING; data: ChannelInfoBean }
  | { dataType: typeof Type.CLOCK_IN; data: ChannelInfoBean }
  | { dataType: typeof Type.BOOK; data: BookFloor }
  | { dataType: CardType; data: object }
);

/**
 * The index counts through the whole page, whereas place counts within one floor.
 */
export type HomeRow = Row & { index: number };

/** Floors that have no tab. */
const BOOK_ID = 30300;
const CLOCK_IN_ID = 31313;

/**
 * The limit for each floor, also for those drawn by a single card. Books are returned earlier and
 * keep their whole list.
 */
const MOST = 6;

/**
 * Numbered only after flattening, so floors that give no rows leave no gaps.
 */
export const convertIndexData = (floors: readonly HomeFloorBean[]): HomeRow[] =>
  floors.flatMap(rowsOf).map((row, index) => ({ ...row, index }));

function rowsOf({ channel_info: channel, list }: HomeFloorBean): Row[] {
  const type = channel.type;
  const title: Row = { dataType: Type.CHANNEL, data: channel, sectionId: channel.id };

  // Adverts and clock-ins draw from the channel itself, so they have to be handled before an empty
  // list ends the matter.
  if (type === Type.ADVERTISING) {
    const content: Row = { dataType: type, data: channel };
    // The title gets a copy with show_more switched off; changing the channel itself would also
    // change the advert's row, which shares it. Without a title the advert is the first row and
    // takes the sectionId.
    return channel.is_first_show === YesOrNoEnum.YES
      ? [{ ...title, data: { ...channel, show_more: YesOrNoEnum.NO } }, content]
      : [{ ...content, sectionId: channel.id }];
  }
  if (type === Type.CLOCK_IN) {
    return [{ dataType: type, data: channel, sectionId: CLOCK_IN_ID }];
  }
  if (list.length === 0) return [];
  if (type === Type.BOOK) {
    const data = plainToClass(BookFloor, { ...channel, floor: list });
    return [{ dataType: type, data, sectionId: BOOK_ID }];
  }

  const dataType = cardTypeOf(type, channel.style_type);
  // A kind without a card still shows its title, provided that its list isn't empty.
  if (!dataType) return [title];
  const bean: BeanClass<object> = BEANS[dataType];
  const shown = list.slice(0, MOST);
  // One row for the whole floor: the items go in as a list, and the row has no place, since there
  // are no neighbours to count.
  if (HOLDS_ALL.has(dataType)) {
    return [title, { dataType, data: plainToClass(bean, { list: shown }) }];
  }
  // Counts the cards that are shown, not the items sent: of nine items six are left, and the one
  // at 5 is the last because 5 === 6 - 1.
  const cards = listOf(bean, shown).map((record, at, { length: of }): Row => {
    const data = Object.assign(record, { isLastItem: at === of - 1 });
    return { dataType, data, place: { at, of } };
  });
  return [title, ...cards];
}

/** Cards that draw a whole floor. */
const HOLDS_ALL = new Set<number>([
  Type.OPEN_COURSE,
  Type.OPEN_COURSE_102,
  Type.COURSE_101,
  Type.LESSON,
]);

/**
 * Asks for own keys only, so that nothing inherited from Object passes as a card.
 */
export const isCard = (type: number): type is CardType => Object.hasOwn(BEANS, type);

/** Undefined for a kind that has no card. */
function cardTypeOf(type: number, style: number): CardType | undefined {
  switch (type) {
    case Type.COURSE_1:
      // Style 2 gives COURSE_100 and style 3 COURSE_101; any other style finds nothing in the
      // table and keeps the plain type.
      return ({ 2: Type.COURSE_100, 3: Type.COURSE_101 } as const)[style] ?? type;
    case Type.OPEN_COURSE:
      return style === 1 ? Type.OPEN_COURSE_102 : type;
    case Type.CLASSES:
      // The other way round than for open courses: here style 1 keeps the type, and any other
      // style changes it.
      return style === 1 ? type : Type.CLASSES_103;
    // Floors of these numbers hold courses as well.
    case Type.STUDY_CALENDAR:
    case Type.INTEGRAL_MALL:
      return Type.COURSE_1;
    default:
      return isCard(type) ? type : undefined;
  }
}

/** Neither empty floors nor books and clock-ins have one. */
export function hasTab({ channel_info, list }: HomeFloorBean): boolean {
  const type = channel_info.type;
  if (type === Type.BOOK || type === Type.CLOCK_IN) return false;
  // Has to agree with rowsOf: a floor that passes here also gets a row with its channel id, or its
  // tab would lead nowhere. An advert gets one even with an empty list.
  return list.length > 0 || type === Type.ADVERTISING;
}
