/*
 * Ranks a learner's own result against results computed for the others, by whole score, by the
 * teacher's part and by the rest. rankingOf adds up what the work can yield, gives each learner a
 * place, and returns both a function that builds the ranking of a type and a summary drawn from
 * all three.
 */
import type { PaperSection } from "../data/papers.ts";
import type { Call } from "../router.ts";

/** How a learner stands among the others, who have all sat every exam and done every homework. */

interface Place {
  id: number;
  user_id: number;
  nickname: string;
  avatar: string;
  objective: number;
  subjective: number;
}

type Score = (place: Place) => number;

const total: Score = ({ objective, subjective }) => objective + subjective;
/** 1 the whole score, 2 what a teacher marks, 3 the rest. */
const SCORES: Record<number, Score> = {
  1: total,
  2: ({ subjective }) => subjective,
  3: ({ objective }) => objective,
};

const SHORT = 5;

interface Work {
  id: number;
  sections: PaperSection[];
}

/** What a learner has reached. */
interface Result {
  objective: number;
  subjective: number;
}

export function rankingOf({ data }: Call, work: Work, learner_id: number, own: Result) {
  const most = { objective: 0, subjective: 0 };
  for (const { question_ids, score } of work.sections) {
    for (const id of question_ids)
      most[data.questions[id]?.ques_type === SHORT ? "subjective" : "objective"] += score;
  }
  const places: Place[] = Object.values(data.learners).map(({ id, nickname, avatar }) => {
    // Between 0.35 and 0.94, and derived from the ids alone, so the others keep their scores from
    // call to call. Learner 2 in work 5 with seed 1: 5 * 6 * 7 % 60 is 30, which makes 0.65.
    const share = (seed: number) => 0.35 + (((id + 3) * (work.id + seed) * 7) % 60) / 100;
    const isOwn = id === learner_id;
    const { objective, subjective } = isOwn
      ? own
      : {
          objective: Math.round(most.objective * share(1)),
          subjective: Math.round(most.subjective * share(2)),
        };
    return { id, user_id: id, nickname, avatar, objective, subjective };
  });

  const of = (type: number) => {
    const scoreOf = SCORES[type] ?? total;
    // Equal scores still get different numbers, in the order of places, because the sort is
    // stable.
    const all_bank = places
      .map(({ objective, subjective, ...person }) => ({
        ...person,
        score: scoreOf({ ...person, objective, subjective }),
        integral: 0,
      }))
      .sort((left, right) => right.score - left.score)
      .map((place, index) => ({ ...place, rowno: index + 1 }));
    const my_bank = all_bank.find(({ id }) => id === learner_id);
    // A learner who isn't in the list counts as last and has beaten nobody.
    const rowno = my_bank?.rowno ?? places.length;
    // The share ranked below, in whole percent: first of 4 gives 75, last gives 0.
    const beaten = Math.floor(((places.length - rowno) / places.length) * 100);
    return { all_bank, my_bank, rowno, beaten };
  };

  const totals = places.map(total);
  const sum = totals.reduce((before, score) => before + score, 0);
  const [whole, subjective, objective] = [of(1), of(2), of(3)];
  const summary = {
    exam_count: places.length,
    max_score: Math.max(...totals),
    avg_score: Math.round((sum / places.length) * 10) / 10,
    test_score_bank: whole.rowno,
    user_score_bank: objective.rowno,
    subjective_score_bank: subjective.rowno,
    test_defeat_proportion: whole.beaten,
    user_defeat_proportion: objective.beaten,
    subjective_defeat_proportion: subjective.beaten,
  };
  return { of, summary };
}
