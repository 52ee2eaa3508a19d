import { drills } from "./drills.ts";
import { media } from "./media.ts";
import { accounting } from "./questionTexts/accounting.ts";
import { civil } from "./questionTexts/civil.ts";
import { teaching } from "./questionTexts/teaching.ts";

export interface Question {
  id: number;
  /** 1 single, 2 judgment, 3 multiple, 4 indefinite, 5 short answer, 6 material, 7 fill-in. */
  ques_type: number;
  /** HTML. */
  ques_stem: string;
  ques_option: { id: number; content: string }[];
  /** Ids of the right options. */
  right_ids: number[];
  /** The texts that each blank accepts. */
  blanks: string[][];
  /** Answers a short question, HTML. */
  reference: string;
  ques_analysis: string;
  /** 1 the hardest, 5 the easiest. */
  facility_value: number;
  /** The material that it belongs to, 0 for none. */
  parent_id: number;
  attr_val_id: number;
  /** 31 from a past exam, 32 by a teacher of the school. */
  source_id: number;
  point_id: number;
  special_id: number;
  micro_ids: number[];
  /** How often all learners have answered it, and how often rightly. */
  answered: number;
  right: number;
}

/** A knowledge point, or a stage of special practice. */
export interface QuestionNode {
  id: number;
  tree: "point" | "special";
  parent_id: number;
  attr_val_id: number;
  name: string;
}

const KINDS: Record<string, number> = {
  单选: 1,
  判断: 2,
  多选: 3,
  不定项: 4,
  简答: 5,
  材料: 6,
  填空: 7,
};
const [JUDGMENT, SHORT, MATERIAL, BLANK] = [2, 5, 6, 7];

/**
 * Questions as the school's editors write them. "# point | stage" stands above those that belong to it; "+" begins a
 * right answer, "-" a wrong one, "=" the analysis, "!" a picture, "*" a micro-lesson, and ">" a question to the material
 * before it.
 */
export function questionData() {
  const questions: Record<string, Question> = {};
  const questionNodes: Record<string, QuestionNode> = {};

  const nodeId = (tree: QuestionNode["tree"], attr_val_id: number, path: string): number =>
    path.split("/").reduce((parent_id, name) => {
      const known = Object.values(questionNodes).find(
        (node) =>
          node.tree === tree &&
          node.attr_val_id === attr_val_id &&
          node.parent_id === parent_id &&
          node.name === name,
      );
      const id = known?.id ?? 13001 + Object.keys(questionNodes).length;
      questionNodes[id] = { id, tree, parent_id, attr_val_id, name };
      return id;
    }, 0);

  const add = (firstId: number, attr_val_id: number, text: string) => {
    let id = firstId;
    let point_id = 0;
    let special_id = 0;
    let material = 0;
    for (const block of text.trim().split("\n\n")) {
      const lines = block.split("\n");
      if (lines[0]?.startsWith("# ")) {
        const [point = "", special = ""] = (lines.shift() ?? "").slice(2).split(" | ");
        point_id = nodeId("point", attr_val_id, point);
        special_id = nodeId("special", attr_val_id, special);
      }
      const isPart = lines[0]?.startsWith("> ") ?? false;
      const question = readQuestion(id, lines);
      const parent_id = isPart ? material : 0;
      if (question.ques_type === MATERIAL) material = id;
      questions[id] = { ...question, parent_id, attr_val_id, point_id, special_id };
      id++;
    }
  };
  add(12001, 11, accounting);
  add(12101, 12, teaching);
  add(12201, 13, civil);
  add(12301, 13, drills);
  return { questions, questionNodes };
}

type Text = Omit<Question, "parent_id" | "attr_val_id" | "point_id" | "special_id">;

function readQuestion(id: number, lines: string[]): Text {
  const [first = "", ...rest] = lines;
  const [kind = "", ...stem] = first.replace(/^> /, "").split(" ");
  const ques_type = KINDS[kind] ?? 1;
  const of = (sign: string) =>
    rest.filter((line) => line.startsWith(sign)).map((line) => line.slice(2));
  const answers = rest.filter((line) => /^[+-] /.test(line));
  const isChoice = ![JUDGMENT, SHORT, MATERIAL, BLANK].includes(ques_type);
  const options = isChoice ? answers.map((line) => line.slice(2)) : [];
  if (ques_type === JUDGMENT) options.push("正确", "错误");
  const rightIds = () =>
    ques_type === JUDGMENT
      ? [of("+")[0] === "对" ? 1 : 2]
      : answers.flatMap((line, index) => (line.startsWith("+") ? index + 1 : []));
  const answered = 180 + ((id * 37) % 900);
  return {
    id,
    ques_type,
    ques_stem: [paragraph(stem.join(" ")), ...of("!").map(picture)].join(""),
    ques_option: options.map((content, index) => ({ id: index + 1, content: html(content) })),
    right_ids: options.length > 0 ? rightIds() : [],
    blanks: ques_type === BLANK ? of("+").map((line) => line.split(" / ")) : [],
    reference: ques_type === SHORT ? paragraph(of("+")[0] ?? "") : "",
    ques_analysis: of("=").map(paragraph).join(""),
    facility_value: 1 + ((id * 3) % 5),
    source_id: id % 3 === 0 ? 32 : 31,
    micro_ids: of("*").map(Number),
    answered,
    right: Math.round((answered * (45 + ((id * 13) % 50))) / 100),
  };
}

/** The place of an answer stays in one line. */
const paragraph = (text: string) => `<p>${text.replace(/（[ 　]）/g, "（&nbsp;&nbsp;）")}</p>`;
const picture = (file: string) => `<p><img src="${media(file)}" alt=""></p>`;
const html = (text: string) => (text.startsWith("! ") ? picture(text.slice(2)) : paragraph(text));
