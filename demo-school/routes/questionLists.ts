/*
 * Shows and clears the questions a learner got wrong or saved. Records hold only a ques_id, so
 * both lists go through questionsOf to get the questions, and then through groups for a tree or
 * cells for an answer card. Mistakes can also be grouped by paper, which papersOf does from the
 * exam_id of each mistake. Removing deletes the records and leaves the questions in the bank.
 */
import type { Question } from "../data/questions.ts";
import { analysis, isUnder, openQuestion, treeOf } from "../practice/bank.ts";
import { mistakesOf } from "../practice/reports.ts";
import { type Call, find, forLearners, get, int, ownedBy, post, signedIn } from "../router.ts";

/** The learner's mistakes and favourites. */

const [BY_POINT, BY_PAPER, BY_STAGE] = [1, 2, 3];
/**
 * Favourites of other types are neither shown nor cleared here.
 */
const FROM_PRACTICE = 3;

/**
 * Keeps the order of the records and drops those whose question is no longer in the bank.
 */
const questionsOf = ({ data }: Call, records: { ques_id: number }[]) =>
  records.flatMap(({ ques_id }) => data.questions[ques_id] ?? []);

const favouritesOf = (call: Call) =>
  ownedBy(signedIn(call), call.data.favourites).filter(({ type }) => type === FROM_PRACTICE);

/**
 * Numbers the cells from `first`. Status and mark are the same for each cell, as no report stands
 * behind these lists.
 */
const cells = (questions: Question[], first = 1) =>
  questions.map(({ id, ques_type }, index) => ({
    sort: first + index,
    question_id: id,
    question_type: ques_type,
    status: 3,
    is_sign: 2,
    child: [],
  }));

/**
 * Each node of the tree gets the number of questions that treeOf hands over for it.
 */
const groups = (call: Call, tree: "point" | "special", questions: Question[]) =>
  treeOf(call, tree, questions, "child", (_, own) => ({ ques_num: own.length }));

/** The papers in which mistakes were made, each with them. */
function papersOf(call: Call) {
  const mistakes = mistakesOf(call);
  return Object.values(call.data.papers).flatMap(({ id, name }) => {
    const questions = questionsOf(
      call,
      mistakes.filter(({ exam_id }) => exam_id === id),
    );
    // Papers without mistakes are left out, and mistakes whose exam_id belongs to no paper do not
    // show up at all.
    return questions.length > 0 ? [{ id, name, questions }] : [];
  });
}

export const questionListRoutes = forLearners([
  post("api/app/myExam/errorRecord", (call) => {
    const questions = questionsOf(call, mistakesOf(call));
    const type = int(call.body.type);
    const byPaper = () =>
      papersOf(call).map(({ id, name, questions: own }) => ({
        id,
        name,
        ques_num: own.length,
        child: [],
      }));
    const question_list =
      type === BY_PAPER
        ? byPaper()
        : groups(call, type === BY_STAGE ? "special" : "point", questions);
    // The number covers the whole list of mistakes, also when grouped by paper, so it can be
    // higher than the papers' numbers added up.
    return { question_num: questions.length, question_list };
  }),

  post("api/app/myExam/errorCard", (call) => {
    const { type, point_id, practise_id, exam_id } = call.body;
    const title = "错题集";
    if (int(type) === BY_PAPER) {
      // Leaves one paper or none; an unknown exam_id gives an empty list.
      const papers = papersOf(call).filter(({ id }) => id === int(exam_id));
      const list = papers.map(({ name, questions }) => ({ name, child: cells(questions) }));
      return { title, list };
    }
    const all = questionsOf(call, mistakesOf(call));
    // Points and stages are nodes of the same table; the type only decides which id is read.
    const node = call.data.questionNodes[int(int(type) === BY_POINT ? point_id : practise_id)];
    // Without a known node the whole list is shown under the general title.
    const questions = node ? all.filter((question) => isUnder(call, question, node)) : all;
    return { title: node?.name ?? title, list: cells(questions) };
  }),

  post("api/app/myExam/quesDetail", (call) => {
    const question = find(call.data.questions, call.body.ques_id, "题目");
    return { ...openQuestion(call, question), ...analysis(call, question) };
  }),

  post("api/app/myExam/quesRemove", (call) => {
    const id = int(call.body.ques_id);
    for (const mistake of mistakesOf(call)) {
      // Records are deleted by their own id, as the question's id is not the key. The loop does
      // not stop at the first match, so further records of the same question go as well.
      if (mistake.ques_id === id) delete call.data.mistakes[mistake.id];
    }
  }),

  get(
    "api/app/myExam/rightRemove",
    (call) => call.data.mistakeSettings[signedIn(call).id] ?? { auto_remove_qb_wrong: 1 },
  ),

  post("api/app/myExam/rightRemove", (call) => {
    // Anything but 2 is stored as 1, which is also the answer for a learner who has not chosen
    // yet.
    const auto_remove_qb_wrong = int(call.body.auto_remove_qb_wrong) === 2 ? 2 : 1;
    call.data.mistakeSettings[signedIn(call).id] = { auto_remove_qb_wrong };
  }),

  get("api/app/collect/quesByPoint", (call) => {
    const questions = questionsOf(call, favouritesOf(call));
    return { all_ques_num: questions.length, point_list: groups(call, "point", questions) };
  }),

  get("api/app/collect/quesCard", (call) => {
    const node = call.data.questionNodes[int(call.query.type_id)];
    const all = questionsOf(call, favouritesOf(call));
    // As with mistakes, a missing or unknown node shows all favourites.
    const questions = node ? all.filter((question) => isUnder(call, question, node)) : all;
    return { title: node?.name ?? "收藏夹", list: cells(questions) };
  }),

  post("api/app/collect/quesClear", (call) => {
    // Goes through favouritesOf, so only the learner's own records of type FROM_PRACTICE are
    // deleted.
    for (const { id } of favouritesOf(call)) delete call.data.favourites[id];
  }),
]);
