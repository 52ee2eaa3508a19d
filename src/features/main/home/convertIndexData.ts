import type { PlainRecord } from "../../../core/beans";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { HomeFloorBean } from "../../../school/main/mainBeans";
import { RouterTypeEnum as Type } from "../../../school/main/mainVocabulary";

/** Turns the school's floors into the rows of the home page, from top to bottom. */

/** What a row's card draws: the fields of the floor itself, or those of one of its records. */
interface Row extends PlainRecord {
  /** A `RouterTypeEnum` value, which picks the card. */
  dataType: number;
  /** On the first row of a floor: what its tab leads to. */
  sectionId?: number;
}

export type HomeRow = Row & { index: number };

/** Floors that have no tab. */
const BOOK_ID = 30300;
const CLOCK_IN_ID = 31313;

const MOST = 6;

export const convertIndexData = (floors: readonly HomeFloorBean[]): HomeRow[] =>
  floors.flatMap(rowsOf).map((row, index) => ({ ...row, index }));

function rowsOf({ channel_info: channel, list }: HomeFloorBean): Row[] {
  const { id } = channel;
  const type = Number(channel.type);
  const title = { ...channel, dataType: Type.CHANNEL, sectionId: id };

  if (type === Type.ADVERTISING) {
    const content = { ...channel, dataType: type };
    return channel.is_first_show === YesOrNoEnum.YES
      ? [{ ...title, show_more: YesOrNoEnum.NO }, content]
      : [{ ...content, sectionId: id }];
  }
  if (type === Type.CLOCK_IN) {
    return [{ ...channel, dataType: type, id: CLOCK_IN_ID, sectionId: CLOCK_IN_ID }];
  }
  if (list.length === 0) return [];
  if (type === Type.BOOK) {
    return [{ ...channel, dataType: type, id: BOOK_ID, sectionId: BOOK_ID, floor: list }];
  }

  const shown = list.slice(0, MOST);
  const dataType = rowTypeOf(type, channel.style_type);
  if (HOLDS_ALL.has(dataType)) return [title, { dataType, list: shown }];
  const last = shown.length - 1;
  const marks = (index: number) => ({ isFirstItem: index === 0, isLastItem: index === last });
  return [title, ...shown.map((item, index) => ({ ...item, ...marks(index), dataType }))];
}

/** Cards that draw a whole floor. */
const HOLDS_ALL = new Set<number>([
  Type.OPEN_COURSE,
  Type.OPEN_COURSE_102,
  Type.COURSE_101,
  Type.LESSON,
]);

function rowTypeOf(type: number, style: number): number {
  switch (type) {
    case Type.COURSE_1:
      return { 2: Type.COURSE_100, 3: Type.COURSE_101 }[style] ?? type;
    case Type.OPEN_COURSE:
      return style === 1 ? Type.OPEN_COURSE_102 : type;
    case Type.CLASSES:
      return style === 1 ? type : Type.CLASSES_103;
    // Floors of these numbers hold courses as well.
    case Type.STUDY_CALENDAR:
    case Type.INTEGRAL_MALL:
      return Type.COURSE_1;
    default:
      return type;
  }
}
