import { media, richText } from "./media.ts";

/** A field of a form; how its answer looks depends on the kind. */
export interface QuestionnaireField {
  id: number;
  /** 1 line, 2 lines, 3 one, 4 several, 5 and 6 the same folded, 7 stars, 8 name, 9 mobile, 10 mail, 11 address, 12 ID, 13 date, 14 paragraph. */
  component_type: number;
  question_title: string;
  tips: string;
  sort: number;
  is_required: number;
  /** A list, or its JSON text. */
  options: unknown;
  user_answer: string;
}

export interface Questionnaire {
  id: number;
  /** Stands in its link. */
  code: string;
  /** 0 open, 1 refused with a message, 2 not yet open, 3 over, 4 paused. */
  error_status: number;
  msg: string;
  title: string;
  name: string;
  abstract: string;
  cover_img: string;
  is_show_num: number;
  submit: string;
  component: QuestionnaireField[];
  /** 1 shows `finish_content`, 2 goes to the address that it is. */
  finish_page_type: number;
  finish_content: string;
}

export interface QuestionnaireAnswer {
  id: number;
  questionnaire_id: number;
  list: unknown[];
  created_at: number;
}

const PARAGRAPH = 14;

const options = (texts: string) => [
  ...texts.split(" ").map((content, index) => ({ id: index + 1, content })),
  { id: 0, content: "其他" },
];

type Field = [kind: number, title: string, more?: Partial<QuestionnaireField>];

const FIELDS: Field[] = [
  [PARAGRAPH, "关于你", { tips: "只用来安排学习计划，不会给别人看。" }],
  [8, "怎么称呼你？", { is_required: 1 }],
  [9, "手机号", { is_required: 1 }],
  [10, "邮箱"],
  [12, "身份证号", { tips: "只有需要代报名时才填。" }],
  [13, "你的生日"],
  [11, "教材寄到哪里？"],
  [3, "你现在的状态是？", { is_required: 1, options: options("在校学生 在职 待业") }],
  [4, "你想拿下哪些证书？", { options: JSON.stringify(options("初级会计 教师资格 公务员")) }],
  [5, "每天能学多久？", { options: options("半小时 一小时 两小时以上"), is_required: 1 }],
  [6, "你从哪里知道禾屿？", { options: options("朋友 搜索 短视频") }],
  [7, "给上一节课打个分", { is_required: 1 }],
  [1, "一句话目标"],
  [2, "还想对老师说什么？"],
];

export function questionnaireData() {
  const questionnaires: Record<string, Questionnaire> = {};
  const add = (code: string, name: string, fields: Field[], more: Partial<Questionnaire> = {}) => {
    const id = 18001 + Object.keys(questionnaires).length;
    let number = 0;
    questionnaires[id] = {
      id,
      code,
      error_status: 0,
      msg: "",
      title: name,
      name,
      abstract: richText("花两分钟告诉我们你的情况，老师会据此给你排一份学习计划。"),
      cover_img: media("banner-1.jpg"),
      is_show_num: 1,
      submit: "提交",
      component: fields.map(([component_type, question_title, field], index) => ({
        id: id * 100 + index,
        component_type,
        question_title,
        tips: "",
        sort: component_type === PARAGRAPH ? 0 : ++number,
        is_required: 0,
        options: [],
        user_answer: "",
        ...field,
      })),
      finish_page_type: 1,
      finish_content: "谢谢你！学习计划会在两个工作日内发到你的消息里。",
      ...more,
    };
  };
  add("plan", "新同学学习问卷", FIELDS);
  add("class", "课后小调查", [[7, "这节课讲得清楚吗？", { is_required: 1 }]], {
    is_show_num: 0,
    finish_page_type: 2,
    finish_content: "/home/index",
  });
  add("soon", "期中回访", [], { error_status: 2 });
  add("over", "开学回访", [], { error_status: 3 });
  add("paused", "教材满意度", [], { error_status: 4 });
  add("refused", "老师专用问卷", [], { error_status: 1, msg: "这份问卷只发给了部分同学" });
  return { questionnaires, questionnaireAnswers: {} as Record<string, QuestionnaireAnswer> };
}
