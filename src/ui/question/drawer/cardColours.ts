/*
 * Decides how a question's number looks on an answer card, and which words and signs explain it.
 * `cardModeOf` comes first: `colourOf` and `legendOf` both ask it whether to show grades or just
 * what is answered. The colour then serves as a key, by which `signs` finds a sign and `nameOf` a
 * meaning. The values in `cardColours` must therefore differ from each other.
 */
import { globalColors, readable } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { TestStatusEnum } from "../../../school/exam/examVocabulary";
import type { CardBean, CardItemBean } from "../../../school/practise/cardBeans";
import {
  ANSWERSTATUS,
  HOMEWORKANSWERSTATUS,
  HWSTATUS,
  ISDONE,
  PracticeType,
} from "../../../school/practise/practiseVocabulary";
import type { Options } from "../QuesApi";
import { CARDMODE } from "../questionVocabulary";

/** What the colours of an answer card mean. */
export const cardColours = {
  answered: globalColors.mainColor,
  right: readable("#13cc59", "#237A36"),
  wrong: readable("#ff2d28", "#C41919"),
  waiting: "#ffd042",
  reviewed: "#158eff",
  reviewedShort: "#00ceb5",
  short: readable("#EF811E", "#8A4B08"),
} as const;

/**
 * `undefined` counts as a value of its own: the legend has an entry for it, so that a number
 * without a colour can still be explained.
 */
type Colour = string | undefined;

/** Stand beside the colours, for learners who can't tell them apart. */
export const signs: Record<string, string> = {
  [cardColours.right]: "✓",
  [cardColours.wrong]: "✕",
  [cardColours.waiting]: "待",
  [cardColours.reviewed]: "阅",
  [cardColours.reviewedShort]: "阅",
  [cardColours.short]: "简",
};

type Legend = readonly (readonly [meaning: string, colour: Colour])[];

/** The name of a question's number: "第4题，错误". */
export function nameOf(number: number, colour: Colour, legend: Legend): string {
  // The first entry with this colour gives the meaning. A colour that the legend lacks leaves the
  // bare number, as in "第4题".
  const meaning = legend.find(([, own]) => own === colour)?.[0];
  return meaning ? `第${number}题，${meaning}` : `第${number}题`;
}

/** Whether the card says how questions were graded, or only which are answered. */
export function cardModeOf({ type, isAnalysis }: Options, { hw_status }: CardBean): number {
  // Expired homework keeps the plain card even in analysis. The learner's own lists show grades
  // whether or not `isAnalysis` is set.
  const isExpired = type === PracticeType.HOMEWORK && hw_status === HWSTATUS.EXPIRED;
  const isOwnList = type === PracticeType.ERROR || type === PracticeType.COLLECTION;
  return isOwnList || (isAnalysis && !isExpired) ? CARDMODE.SPECIAL : CARDMODE.COMMON;
}

/** The colour of a question's number; none without an answer. */
export function colourOf(item: CardItemBean, options: Options, card: CardBean): Colour {
  if (cardModeOf(options, card) === CARDMODE.SPECIAL) return gradeColour(item, options, card);
  const isOfficial = options.type === PracticeType.HOMEWORK || options.type === PracticeType.TEST;
  const { status } = item;
  // In homework and tests every status but `NODONE` counts as answered, so a grade doesn't show
  // through. Elsewhere it takes `RIGHT` or `DONE`.
  const isAnswered = isOfficial
    ? status !== ISDONE.NODONE
    : status === ANSWERSTATUS.RIGHT || status === ISDONE.DONE;
  return isAnswered ? cardColours.answered : undefined;
}

/** The colour of a grade where no teacher marks the answers. */
export function practiceColour(status: number): Colour {
  if (status === ANSWERSTATUS.RIGHT) return cardColours.right;
  if (status === ANSWERSTATUS.ERROR) return cardColours.wrong;
  // What is neither right, wrong nor undone takes the colour of short answers, a status unknown
  // here included.
  return status === ANSWERSTATUS.NODONE ? undefined : cardColours.short;
}

/** The colours on the card of a homework, by `HOMEWORKANSWERSTATUS`. */
export const homeworkColours: Record<number, Colour> = {
  [HOMEWORKANSWERSTATUS.RIGHT]: cardColours.right,
  [HOMEWORKANSWERSTATUS.ERROR]: cardColours.wrong,
  [HOMEWORKANSWERSTATUS.NOREVIEW]: cardColours.waiting,
  [HOMEWORKANSWERSTATUS.REVIEW]: cardColours.reviewed,
};

function gradeColour(
  { status, is_review }: CardItemBean,
  { type }: Options,
  card: CardBean,
): Colour {
  // Homework has a vocabulary of its own for statuses, so it must branch off before the number is
  // read as an `ANSWERSTATUS`. A status outside the table gives no colour.
  if (type === PracticeType.HOMEWORK) return homeworkColours[status];
  if (status === ANSWERSTATUS.RIGHT || status === ANSWERSTATUS.ERROR) return practiceColour(status);
  // Past this line there are just answers that the app can't grade itself.
  if (status !== ANSWERSTATUS.NOSUPORT) return undefined;
  if (type !== PracticeType.TEST) return practiceColour(status);
  // The order matters. In a submitted test this colour wins even over `is_review`. While a test
  // waits for review, an item already reviewed shows `reviewedShort` and the others `waiting`.
  if (card.test_status === TestStatusEnum.HasSubmit) return cardColours.reviewed;
  if (is_review === YesOrNoEnum.YES) return cardColours.reviewedShort;
  return card.test_status === TestStatusEnum.WaitingReview ? cardColours.waiting : undefined;
}

/** The colours that a card may show, each with its meaning. */
export function legendOf(options: Options, card: CardBean): [string, Colour][] {
  const open: [string, Colour] = [itn("didNotAnswer"), undefined];
  if (cardModeOf(options, card) === CARDMODE.COMMON) return [["已答", cardColours.answered], open];
  const isHomework = options.type === PracticeType.HOMEWORK;
  const isTest = options.type === PracticeType.TEST;
  // Each row starts with its condition, and the rows stand in the order in which the legend shows
  // them. A list of errors, for one, keeps right, wrong and unanswered.
  const entries: [isShown: boolean, ...entry: [string, Colour]][] = [
    [true, itn("right"), cardColours.right],
    [true, itn("error"), cardColours.wrong],
    [isHomework && card.hw_status === HWSTATUS.NOREVIEW, "待批改", cardColours.waiting],
    [isHomework && card.hw_status === HWSTATUS.ISREVIEW, "已批改", cardColours.reviewed],
    [isTest && card.test_status === TestStatusEnum.WaitingReview, "待批阅", cardColours.waiting],
    [isTest && card.test_status === TestStatusEnum.HasReview, "已批阅", cardColours.reviewedShort],
    [isTest && card.test_status === TestStatusEnum.HasSubmit, "主观题", cardColours.reviewed],
    [true, ...open],
    [
      !isHomework && !isTest && options.type !== PracticeType.ERROR,
      "简答题作答",
      cardColours.short,
    ],
  ];
  // Cuts off the condition. The pair is wrapped in a list because `flatMap` takes away one level,
  // which would otherwise split it.
  return entries.flatMap(([isShown, ...entry]) => (isShown ? [entry] : []));
}
