import {
  beanList,
  isRecord,
  listFrom,
  noFile,
  noId,
  numberOrNone,
  type PlainRecord,
  plainToClass,
  readFile,
  textsOf,
  toRecord,
} from "../../core/beans";
import { YesOrNoEnum, YesOrNoExEnum } from "../common/constants";
import { QuestionTypeKey } from "./practiseVocabulary";

/** A question with everything that the school tells of it, and the file records that go with it. */

export class QuestionOptionBean {
  /** From 1; gives the letter. */
  id = 1;
  /** HTML. */
  content = "";
}

export class QuestionDatum {
  file_url = noFile();
  file_name = "";
}

/** A short video that explains a question. Prices are in fen. */
export class QuestionCourse {
  id = noId();
  title = "";
  cover_img = noFile();
  is_buy: number = YesOrNoExEnum.NO;
  is_play: number = YesOrNoExEnum.NO;
  is_vip = 0;
  /** With `is_vip` it is for members only. */
  switch: number = YesOrNoEnum.YES;
  price = 0;
  vip_price = 0;
  /** Free views left. */
  surplus_count = 0;
}

/** How one blank was graded. */
export class BlankResultBean {
  is_right: number = YesOrNoEnum.NO;
  score = 0;
}

/** A file that a learner or a teacher has added to an answer. */
export class AttachmentBean {
  name = "";
  filename = "";
  url = "";
  path = "";

  /** Where it can be read. The rest goes back to the school as it came. */
  get address(): string {
    return readFile(this.path);
  }
}

export class QuestionBean {
  question_id = noId();
  /** Homework names its questions by it. */
  ques_id = noId();
  ques_type: number = QuestionTypeKey.SINGLECHOICE;
  /** The kind as exam reports carry it. */
  question_type = 0;
  sort = 0;
  ques_stem = "";
  /** The text that a question belongs to. */
  parent_ques_stem = "";
  ques_option = beanList(QuestionOptionBean);
  score = 0;
  /** What the question counts within a homework. */
  ques_score = 0;

  /** As stored: `Answer` reads it. */
  user_answer: unknown = null;
  attachments: unknown = null;
  is_confirm = 0;
  /** The favourite's id, 0 for none. */
  collect_id = noId();

  /** Seconds for the whole paper, 0 for no limit, and those used already. */
  limit_time = 0;
  answer_time = 0;

  /** Options, accepted texts or HTML, by kind: see the getters. */
  right_answer: unknown = null;
  ques_analysis = "";
  detail = beanList(BlankResultBean);
  datum = beanList(QuestionDatum);
  small_course = beanList(QuestionCourse);
  points: unknown = null;
  point_name = "";
  /** 1 to 5, the hardest first; 0 when nobody has said. */
  facility_value = 0;
  accuracy = "";
  aver_rate = "";

  /** What a teacher says to a short answer. The school has two names for some of it. */
  is_review: number = YesOrNoEnum.NO;
  user_score = numberOrNone();
  get_score = numberOrNone();
  review_file_url = noFile();
  review_file_name = "";
  review_attachments: unknown = null;
  review_comment = "";
  remark = "";

  /** Behind a scanned code: 2 when it takes an exchange code to see it. */
  is_exchange = 0;
  is_done = false;
  /** The questions of a material, under the name that practice and that exams use. */
  child: QuestionBean[] = [];
  children: QuestionBean[] = [];

  /** The ids of the right options. */
  get rightIds(): number[] {
    return listFrom(this.right_answer).flatMap((option) =>
      isRecord(option) ? Number(option.id) || [] : [],
    );
  }

  /** The texts that each blank accepts. */
  get rightBlanks(): string[][] {
    const { right_answer } = this;
    const list = listFrom(right_answer);
    // "[-1,1]" is an interval, though it reads like a list.
    const isList =
      Array.isArray(right_answer) ||
      list.some((blank) => typeof blank === "string" || Array.isArray(blank));
    const blanks = isList ? list : splitBlanks(right_answer);
    return blanks.map((blank) => (Array.isArray(blank) ? blank.map(String) : [String(blank)]));
  }

  /** The reference for a short answer, HTML. */
  get reference(): string {
    return textsOf([this.right_answer]).join("");
  }
}

export const BETWEEN_BLANKS = "@@";

/** The blanks that are written into one text, or into one number. */
export const splitBlanks = (sent: unknown): string[] =>
  textsOf([sent])
    .filter(Boolean)
    .flatMap((text) => text.split(BETWEEN_BLANKS));

export const readAttachments = (value: unknown): AttachmentBean[] =>
  listFrom(value)
    .filter(isRecord)
    .map((file) => {
      const address = file.url || file.path;
      return plainToClass(AttachmentBean, { ...file, url: address, path: address });
    });

export function readQuestion(reply: unknown): QuestionBean {
  const record: PlainRecord = toRecord(reply);
  const question = plainToClass(QuestionBean, {
    ...record,
    ques_option: listFrom(record.ques_option),
  });
  question.child = listFrom(record.child).map(readQuestion);
  question.children = listFrom(record.children).map(readQuestion);
  return question;
}

/** Answering pages get each question as the only one of a list. */
export function readFirstQuestion(reply: unknown): QuestionBean {
  const { list } = toRecord(reply);
  return readQuestion(Array.isArray(list) ? list[0] : undefined);
}

/** The questions of a material, each with its text. */
export function partsOf({ ques_stem, child, children }: QuestionBean): QuestionBean[] {
  const parts = [...child, ...children];
  for (const part of parts) part.parent_ques_stem = ques_stem;
  return parts;
}
