/** Sums that the school makes by the hundred for its daily drill. */

interface Drill {
  point: string;
  stem: string;
  right: number;
  wrong: number[];
  analysis: string;
}

/**
 * `YEARS` and `TEA` share their index, and the question sends the learner to a picture, so both
 * have to match that chart.
 */
const YEARS = [2019, 2020, 2021, 2022, 2023];
const TEA = [20, 24, 27, 30, 36];

/**
 * Each function has to give three wrong answers that differ from each other and from `right`. They
 * can use `series`, declared further down, because they are first called in `drills`, after it is
 * set.
 */
const kinds: ((n: number) => Drill)[] = [
  (n) => {
    const [start, step] = [(n % 7) + 2, (n % 5) + 3];
    // For n = 5 this gives 7, 10, 13, 16 and then 19, with 18, 22 and 21 as wrong answers. A step
    // of 2 would make two of those equal.
    const [a, b, c, d, right = 0] = series(5, (place) => start + step * place);
    return {
      point: "数量关系/数字推理",
      stem: `${a}，${b}，${c}，${d}，（　）`,
      right,
      wrong: [right - 1, right + step, right + 2],
      analysis: `相邻两项都差 ${step}，下一项是 ${d}＋${step}＝${right}。`,
    };
  },
  (n) => {
    const extra = (n % 6) + 1;
    // The analysis spells out 6×6 for the fifth term, so the offset 2 and the length 5 can't
    // change alone. n = 1 gives 6, 11, 18, 27 and 38.
    const [a, b, c, d, right = 0] = series(5, (place) => (place + 2) ** 2 + extra);
    return {
      point: "数量关系/数字推理",
      stem: `${a}，${b}，${c}，${d}，（　）`,
      right,
      wrong: [right - 2, right + 3, right + 11],
      analysis: `每一项都是平方数加 ${extra}：6×6＋${extra}＝${right}。`,
    };
  },
  (n) => {
    const price = 40 + (n % 12) * 10;
    const right = (price * 8) / 10;
    return {
      point: "数量关系/经济利润",
      stem: `一件标价 ${price} 元的卫衣打八折出售，售价是（　）元。`,
      right,
      wrong: [right - 4, right + 4, right + 12],
      analysis: `${price}×80%＝${right}（元）。`,
    };
  },
  (n) => {
    const [speed, hours] = [50 + (n % 6) * 10, (n % 3) + 2];
    const right = speed * hours;
    return {
      point: "数量关系/行程问题",
      stem: `汽车以每小时 ${speed} 千米的速度行驶 ${hours} 小时，共行驶（　）千米。`,
      right,
      wrong: [right - 20, right + 10, right + speed],
      analysis: `${speed}×${hours}＝${right}（千米）。`,
    };
  },
  (n) => {
    // Stays within 1 to 4, as index 0 is the year compared with: n = 4 gives 24 - 20 = 4.
    const year = 1 + (n % 4);
    const right = (TEA[year] ?? 0) - (TEA[0] ?? 0);
    return {
      point: "资料分析/增长量",
      stem: `看图回答：${YEARS[year]} 年的茶叶产量比 2019 年多（　）千吨。\n! question-chart.png`,
      right,
      wrong: [right + 1, right + 3, right + 6],
      analysis: `${TEA[year]}－${TEA[0]}＝${right}（千吨）。`,
    };
  },
];

const series = (length: number, term: (place: number) => number) =>
  Array.from({ length }, (_, place) => term(place));

/** In the form in which the school's editors write questions. */
export const drills = Array.from({ length: 200 }, (_, n) => {
  const drill = (kinds[n % kinds.length] as (typeof kinds)[number])(n);
  const options = drill.wrong.map((wrong) => `- ${wrong}`);
  // The right answer takes places 0, 3, 2, 1 for n = 0 to 3 and then starts again; + marks it, -
  // the others.
  options.splice((n * 7) % 4, 0, `+ ${drill.right}`);
  return `# ${drill.point} | 第二阶段 练速度/每日一练
单选 ${drill.stem}
${options.join("\n")}
= ${drill.analysis}`;
}).join("\n\n");
