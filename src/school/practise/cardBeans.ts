import { action, makeObservable, observable } from "mobx";
import {
  beanList,
  isRecord,
  listOf,
  noId,
  type PlainRecord,
  plainToClass,
  toRecord,
} from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";
import { ISDONE, PracticeModeKeyENUM } from "./practiseVocabulary";

/** The answer card: a number for each question of a report. */

export class CardItemBean {
  /** The question's number on the card, from 1. */
  sort = 0;
  question_id = noId();
  /** `ISDONE` while answering; once graded `ANSWERSTATUS`, or for homework `HOMEWORKANSWERSTATUS`. */
  status: number = ISDONE.NODONE;
  /** 1 when the learner has marked it. */
  is_sign: number = YesOrNoEnum.NO;
  is_review: number = YesOrNoEnum.NO;
  question_type = 0;

  constructor() {
    makeObservable(this, {
      status: observable,
      is_sign: observable,
      setStatus: action,
      setSign: action,
    });
  }

  setStatus(status: number): void {
    this.status = status;
  }

  setSign(is_sign: number): void {
    this.is_sign = is_sign;
  }
}

export class CardSectionBean {
  name = "";
  introduce = "";
  child = beanList(CardItemBean);
}

export class CardBean {
  title = "";
  mode: number = PracticeModeKeyENUM.EXAM;
  /** The modes that the learner may switch between: "1", "2" or "1,2". */
  practise_module = "";
  /** A flat card is one section without a name. */
  sections = beanList(CardSectionBean);

  // Homework
  hw_name = "";
  /** One of `HWSTATUS`. */
  hw_status = 0;
  /** The deadline, Unix seconds. */
  end_time = 0;
  /** `NoOrYesEnum`: the questions give scores. */
  is_set_score = 0;
  score = 0;

  /** A `TestStatusEnum` value, for exams. */
  test_status = 0;

  constructor() {
    makeObservable(this, { mode: observable, setMode: action });
  }

  setMode(mode: number): void {
    this.mode = mode;
  }

  get items(): CardItemBean[] {
    return this.sections.flatMap(({ child }) => child);
  }

  sectionOf(item: CardItemBean): CardSectionBean | undefined {
    return this.sections.find(({ child }) => child.includes(item));
  }
}

/** A list of questions, or of sections with questions. */
export function readSections(value: unknown): CardSectionBean[] {
  const list = Array.isArray(value) ? value.filter(isRecord) : [];
  if (list.length === 0) return [];
  // A question may have an empty list of its own.
  const isSection = ({ name, child }: PlainRecord) =>
    name || (Array.isArray(child) && child.length > 0);
  const sections = listOf(CardSectionBean, list.some(isSection) ? list : [{ child: list }]);
  countThrough(sections.flatMap(({ child }) => child).filter(({ sort }) => sort > 0));
  return sections;
}

/** Numbers the questions of a paper from its first to its last, where each part of it begins anew. */
export function countThrough(questions: { sort: number }[]): void {
  if (new Set(questions.map(({ sort }) => sort)).size === questions.length) return;
  for (const [index, question] of questions.entries()) question.sort = index + 1;
}

export function readCard(reply: unknown): CardBean {
  const record = toRecord(reply);
  const card = plainToClass(CardBean, record);
  card.sections = readSections(record.list);
  return card;
}
