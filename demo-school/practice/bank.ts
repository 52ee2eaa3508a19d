import { isMember, memberMode, microLessonCard, owns, VIDEO_PRIVILEGE } from "../cards.ts";
import type { Learner } from "../data/account.ts";
import type { StoredAnswer } from "../data/practice.ts";
import type { Question, QuestionNode } from "../data/questions.ts";
import { type Call, ownedBy } from "../router.ts";

/** How the app sees a question, and how the school grades an answer. */

const RIGHT = 1;
const WRONG = 2;
const OPEN = 3;
const UNGRADED = 4;

const SHORT = 5;
export const MATERIAL = 6;
const BLANK = 7;

/** Whether a question has a cell on the answer card: a material has none, but its questions do. */
export const answerable = ({ ques_type }: Question) => ques_type !== MATERIAL;

export function isAnswered(stored?: StoredAnswer): boolean {
  return Boolean(stored && (stored.user_answer.replaceAll("@@", "") || stored.attachments));
}

const blanksOf = (stored?: StoredAnswer) => stored?.user_answer.split("@@") ?? [];

/** 1 right, 2 wrong, 3 not answered, 4 for a teacher to mark. */
export function grade(question: Question, stored?: StoredAnswer): number {
  if (!stored || !isAnswered(stored)) return OPEN;
  if (question.ques_type === SHORT) return UNGRADED;
  if (question.ques_type === BLANK) {
    const texts = blanksOf(stored);
    return question.blanks.every((accepted, index) => accepted.includes(texts[index] ?? ""))
      ? RIGHT
      : WRONG;
  }
  const chosen = stored.user_answer.split(",").map(Number).sort();
  return chosen.join() === [...question.right_ids].sort().join() ? RIGHT : WRONG;
}

/** A question to answer: it doesn't give its answer away. */
export function openQuestion(call: Call, question: Question) {
  const { data, learner } = call;
  const { id, ques_type, ques_stem, ques_option, parent_id, blanks } = question;
  const favourite =
    learner &&
    ownedBy(learner, data.favourites).find(({ ques_id, type }) => ques_id === id && type === 3);
  return {
    question_id: id,
    ques_type,
    ques_stem,
    ques_option,
    parent_ques_stem: data.questions[parent_id]?.ques_stem ?? "",
    collect_id: favourite?.id ?? 0,
    is_collect: favourite ? 1 : 2,
    // As many as there are blanks.
    ...(ques_type === BLANK ? { right_answer: blanks.map(() => "") } : {}),
  };
}

/** The right answer and all that explains it. */
export function analysis(call: Call, question: Question, stored?: StoredAnswer, score = 0) {
  const { data } = call;
  const { ques_type, right_ids, blanks, reference, ques_analysis, facility_value } = question;
  const texts = blanksOf(stored);
  const paths = pathOf(data.questionNodes, question.point_id);
  return {
    right_answer:
      ques_type === BLANK
        ? blanks
        : ques_type === SHORT
          ? reference
          : question.ques_option.filter(({ id }) => right_ids.includes(id)),
    ques_analysis,
    detail: blanks.map((accepted, index) => {
      const isRight = accepted.includes(texts[index] ?? "");
      return { is_right: isRight ? 1 : 2, score: score / blanks.length };
    }),
    points: [{ point_name: paths.join("/") }],
    point_name: paths.join("/"),
    facility_value,
    accuracy: `${Math.round((question.right / question.answered) * 100)}%`,
    datum: [],
    small_course: question.micro_ids.flatMap((id) => {
      const lesson = data.microLessons[id];
      return lesson ? [videoOf(call, lesson)] : [];
    }),
  };
}

type MicroLesson = Call["data"]["microLessons"][string];

function videoOf(call: Call, lesson: MicroLesson) {
  const card = microLessonCard(call, lesson);
  return {
    ...card,
    is_vip: lesson.price > 0 ? 1 : 2,
    is_play: canWatch(call, lesson) ? 1 : 0,
    surplus_count: call.learner ? freeViews(call, call.learner) : 0,
  };
}

/** Whether the learner may watch a micro-lesson without paying for it. */
export const canWatch = (call: Call, lesson: MicroLesson) =>
  lesson.price === 0 ||
  owns(call, "micro", lesson.id) ||
  (isMember(call) && lesson.switch === 1 && memberMode(call, VIDEO_PRIVILEGE) === 1);

/** Members-only videos that a learner may still see without being one. */
export const freeViews = ({ data }: Call, learner: Learner) =>
  data.freeAnswers[`${learner.id}-video`]?.left ?? 1;

export function pathOf(
  nodes: Record<string, { name: string; parent_id: number }>,
  id: number,
): string[] {
  const node = nodes[id];
  return node ? [...pathOf(nodes, node.parent_id), node.name] : [];
}

/** Whether a question stands under a node, at whatever depth. */
export function isUnder({ data }: Call, question: Question, node: QuestionNode): boolean {
  let id = node.tree === "point" ? question.point_id : question.special_id;
  while (id && id !== node.id) id = data.questionNodes[id]?.parent_id ?? 0;
  return id === node.id;
}

/** The nodes of a tree with something under them; `fields` adds to each what the caller shows. */
export function treeOf<T extends object>(
  call: Call,
  tree: QuestionNode["tree"],
  questions: Question[],
  childKey: string,
  fields: (node: QuestionNode, questions: Question[]) => T,
  parentId = 0,
): object[] {
  return Object.values(call.data.questionNodes).flatMap((node) => {
    if (node.tree !== tree || node.parent_id !== parentId) return [];
    const own = questions.filter((question) => isUnder(call, question, node));
    if (own.length === 0) return [];
    const children = treeOf(call, tree, own, childKey, fields, node.id);
    return [{ id: node.id, name: node.name, ...fields(node, own), [childKey]: children }];
  });
}
