/*
 * Builds the sample questions that learners put to teachers, keyed by id, with dates relative to
 * the given clock. Inside `consultationData`, `ask` stores one question and `answer` makes the
 * fragment that marks it as answered; the fragment is either passed whole as the last argument or
 * spread into a larger one.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

/** A learner's question to a teacher, for everybody to read. */
export interface Consultation {
  id: number;
  teacher_id: number;
  learner_id: number;
  title: string;
  details: string;
  is_top: boolean;
  created_at: number;
  /**
   * Null until a teacher has replied.
   */
  answer: Answer | null;
  upvoters: number[];
}

interface Answer {
  content: string;
  /** Addresses: a list, its JSON text, or divided by commas, as the versions of the school's back office left them. */
  image: string[] | string;
  created_at: number;
}

export function consultationData(clock: Clock) {
  const consultations: Record<string, Consultation> = {};
  const ask = (
    teacher_id: number,
    learner_id: number,
    days: number,
    title: string,
    details: string,
    more: Partial<Consultation> = {},
  ) => {
    // The next id is the number of stored questions plus one, so the seven calls below give 1 to
    // 7. A call put in between renumbers those after it; a new one belongs at the end.
    const id = Object.keys(consultations).length + 1;
    const created_at = clock.at(days, "21:08");
    // Made anew in each call, so that no two questions share one default `upvoters` array. `more`
    // is spread after it and replaces these values.
    const fresh = { is_top: false, answer: null, upvoters: [] };
    consultations[id] = {
      id,
      teacher_id,
      learner_id,
      title,
      details,
      created_at,
      ...fresh,
      ...more,
    };
  };
  // Wraps the reply in a key `answer`, ready to replace the null from `fresh`. Without pictures
  // `image` is an empty string, not an empty list.
  const answer = (days: number, content: string, image: string[] | string = "") => ({
    answer: { content, image, created_at: clock.at(days, "09:30") },
  });

  ask(
    1,
    4,
    -40,
    "零基础应该先看哪门课",
    "完全没接触过会计，工作日每天只有一小时，先学实务还是先学经济法？",
    {
      ...answer(
        -39,
        "先学实务。经济法靠记，放得越早忘得越多；实务懂了，经济法里的例子也就看得懂了。图里是我给上班族排的十周计划，照着走就好。",
        [
          media("question-chart.png"),
          media("question-account.png"),
          media("detail-accounting.jpg"),
        ],
      ),
      is_top: true,
      upvoters: [1, 2, 3, 5, 6, 7, 8],
    },
  );
  // The pictures are one text divided by a comma here, while the first question has a list.
  ask(
    1,
    1,
    -6,
    "固定资产清理为什么不直接进损益",
    "处置设备时先转到“固定资产清理”，最后才结转，多绕这一步有什么用？",
    {
      ...answer(
        -5,
        "它像一只临时的篮子：残值、清理费、税都先放进去，放齐了再看是赚是亏。",
        `${media("question-account.png")},${media("question-chart.png")}`,
      ),
      upvoters: [2, 9],
    },
  );
  ask(
    1,
    1,
    -1,
    "课后练习第三题没看懂",
    "分录的借方为什么有两行？我照着讲义写了三遍，还是只写出一行，是不是漏掉了进项税额？另外想问一下，考试时如果只写对一行，会不会给一半的分数？",
  );
  ask(1, 6, -2, "可以用计算器吗", "考场的电脑上带计算器吗？需要提前练习吗？", { upvoters: [1] });
  // Here the pictures are the JSON text of a list with four entries, each from the same file,
  // since the callback ignores the name it is given.
  ask(1, 8, -12, "错过报名还能补吗", "我们省的报名昨天截止了，还有补报的机会吗？", {
    ...answer(
      -12,
      "少数省份有补报，通常只开一两天，请每天看一次考试院的公告。",
      JSON.stringify(
        ["calendar", "essay", "figure", "figure-a"].map(() => media("question-figure.png")),
      ),
    ),
  });
  ask(
    3,
    1,
    -20,
    "试讲时一直看教案怎么办",
    "一紧张就低头，评委会扣分吗？",
    answer(-19, "把教案缩成三个词写在手心大的卡片上，只许看词，不许看句子。"),
  );
  ask(
    2,
    3,
    -9,
    "资料分析总是做不完",
    "二十道题要用三十分钟，该先练哪一类？",
    answer(-8, "先练增长率，它占一半。"),
  );
  return { consultations };
}
