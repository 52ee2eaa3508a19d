/*
 * Composes practice papers from the question bank and bundles them into packages for sale. A paper
 * picks its questions with a test of its own, and a shared table then sorts them into sections by
 * kind. Packages refer to papers by id, and nothing checks that such a paper exists. The questions
 * must be complete before `paperData` is called, since the papers keep lists of ids made at that
 * moment.
 */
import type { Question } from "./questions.ts";

export interface PaperSection {
  name: string;
  introduce: string;
  /** Of each question. */
  score: number;
  question_ids: number[];
}

/** A paper to practise, such as that of a past exam. */
export interface Paper {
  id: number;
  name: string;
  introduce: string;
  /** Seconds, 0 for no limit. */
  limit_time: number;
  sections: PaperSection[];
  practice_num: number;
}

/** Papers that are sold together. */
export interface PaperPackage {
  id: number;
  name: string;
  description: string;
  attr_val_id: number;
  price: number;
  /** What members with a discount pay, 0 when nobody has one. */
  vip_price: number;
  /** Announced, but not to be had yet. */
  is_closed: boolean;
  /**
   * Keys of `papers`. A paper may be in several packages, as 14002 is in 1102 and 1104.
   */
  paper_ids: number[];
}

/**
 * The order here is the order of sections in a paper. The tests don't overlap: a question with a
 * parent goes to 材料分析题 whatever its type, and the others accept only questions without one. A
 * question that passes no test is silently left out of the paper.
 */
const SECTIONS: [name: string, introduce: string, score: number, has: (q: Question) => boolean][] =
  [
    [
      "单项选择题",
      "每题只有一个正确答案，多选、错选、不选均不得分。",
      2,
      (q) => q.ques_type === 1 && !q.parent_id,
    ],
    [
      "多项选择题",
      "每题有两个或两个以上正确答案，少选、多选、错选均不得分。",
      3,
      (q) => (q.ques_type === 3 || q.ques_type === 4) && !q.parent_id,
    ],
    ["判断题", "判断下列说法是否正确。", 1, (q) => q.ques_type === 2 && !q.parent_id],
    ["填空题", "填写要准确，不写错别字。", 2, (q) => q.ques_type === 7 && !q.parent_id],
    ["材料分析题", "先读材料，再回答后面的问题。", 4, (q) => q.parent_id > 0],
    ["简答题", "条理清楚，言之有据。", 10, (q) => q.ques_type === 5 && !q.parent_id],
  ];

export function paperData(questions: Record<string, Question>) {
  const all = Object.values(questions);
  const papers: Record<string, Paper> = {};
  const paper = (
    id: number,
    name: string,
    minutes: number,
    introduce: string,
    has: (question: Question) => boolean,
  ) => {
    // Type 6 is dropped before the paper's own test runs, so those tests need not exclude it.
    const chosen = all.filter((question) => question.ques_type !== 6 && has(question));
    // Sections without questions are removed, so a paper shows just the kinds it has, and one that
    // matches nothing ends up with an empty list.
    const sections = SECTIONS.map(([section, about, score, belongs]) => ({
      name: section,
      introduce: about,
      score,
      question_ids: chosen.filter(belongs).map((question) => question.id),
    })).filter((section) => section.question_ids.length > 0);
    // A made-up but steady figure from 300 to 4299. For 14001 the product is 994071, the remainder
    // 2071 and the result 2371.
    const practice_num = 300 + ((id * 71) % 4000);
    papers[id] = { id, name, introduce, limit_time: minutes * 60, sections, practice_num };
  };
  // Splits subject 13 between two papers: 14004 takes ids up to 12300 and 14005 those above. It
  // must be defined before these calls, which run the tests at once.
  const isDrill = (question: Question) => question.id > 12300;
  paper(
    14001,
    "初级会计实务·真题还原（一）",
    60,
    "按考场顺序还原，覆盖会计基础、资产核算和经济法。",
    (question) => question.attr_val_id === 11,
  );
  paper(
    14002,
    "初级会计实务·考前十题",
    0,
    "十分钟热身，不限时。",
    (question) => question.id < 12011,
  );
  paper(
    14003,
    "教师资格·教育知识与能力模拟卷",
    90,
    "题量是考场的一半，适合晚上做。",
    (question) => question.attr_val_id === 12,
  );
  paper(
    14004,
    "省考行测真题精编",
    45,
    "言语、判断、数量、资料、常识各取几题，先练准，再练快。",
    (question) => question.attr_val_id === 13 && !isDrill(question),
  );
  paper(14005, "数量资料两百题", 120, "一口气练完两百道，看看自己的速度。", isDrill);

  const paperPackages: Record<string, PaperPackage> = {};
  // Both prices are typed in, not calculated. Where a member price is set, it is 85% of the price,
  // rounded down: 990 gives 841.5 and so 841. A new price needs a new member price by hand.
  const pack = (
    id: number,
    attr_val_id: number,
    name: string,
    description: string,
    price: number,
    vip_price: number,
    paper_ids: number[],
    is_closed = false,
  ) => {
    paperPackages[id] = {
      id,
      attr_val_id,
      name,
      description,
      price,
      vip_price,
      is_closed,
      paper_ids,
    };
  };
  pack(
    1101,
    13,
    "省考行测五年真题",
    "近五年行测真题，每题附解析和用时参考。",
    3900,
    3315,
    [14004, 14005],
  );
  pack(1102, 11, "初级会计真题精选", "真题免费练，考前心里有底。", 0, 0, [14001, 14002]);
  pack(1103, 12, "教师资格模拟卷", "出题老师逐题录了解析。", 1990, 0, [14003]);
  pack(1104, 11, "初级会计考前热身", "每晚十题，一周过一遍。", 990, 841, [14002]);
  pack(1105, 13, "明年省考押题卷", "考前一个月开放。", 5900, 5015, [14004], true);
  return { papers, paperPackages };
}
