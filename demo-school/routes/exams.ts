/*
 * Takes a learner through exams: finding and applying for one, checking entry, and reading the
 * report, paper, ranking and certificate afterwards. Cards, prices, conditions and marks are
 * worked out by shared helpers, and these routes choose what to combine and when to refuse. Report
 * routes start from a report id and reach the exam through it, whereas the others start from the
 * exam. Drafts, meaning attempts not yet handed in, are kept out of results and counts.
 */
import { examCard, existing, hasApplied } from "../cards.ts";
import { earnedWith } from "../certificates.ts";
import type { PracticeReport } from "../data/practice.ts";
import {
  apply,
  attemptsOf,
  buttonOf,
  checkEntry,
  isDraft,
  isOwn,
  isPublic,
  MARKED,
  mineCard,
  prices,
  requirementsOf,
  resultOf,
  TO_BE_MARKED,
} from "../exams.ts";
import { analysis } from "../practice/bank.ts";
import { examPaper } from "../practice/examPaper.ts";
import { rankingOf } from "../practice/ranking.ts";
import { entriesOf, reportOf } from "../practice/reports.ts";
import { type Call, find, get, int, paged, refuse, signedIn } from "../router.ts";

/**
 * No is 2 and not 0, so both answers are truthy and have to be compared by value.
 */
const yesOrNo = (is: boolean) => (is ? 1 : 2);

/** The tabs of the learner's exams: all, to be sat, to be marked, done, over. */
function isIn(tab: number, { test_status, has_expired }: ReturnType<typeof mineCard>): boolean {
  // An exam below MARKED is in tab 1 or tab 4, depending on whether it has expired, and never in
  // both. A tab number outside 1 to 4 lets everything through.
  const isOpen = test_status < MARKED;
  if (tab === 1) return isOpen && has_expired !== 1;
  if (tab === 2) return test_status === TO_BE_MARKED;
  if (tab === 3) return test_status === MARKED || test_status > TO_BE_MARKED;
  return tab === 4 ? isOpen && has_expired === 1 : true;
}

function mine(call: Call, wantsPublic: boolean) {
  signedIn(call);
  // With is_hidden set to 1, only exams whose requirements are all met remain. An exam without
  // requirements stays, since every() is true for an empty list.
  const isReady = int(call.query.is_hidden) === 1;
  const cards = Object.values(call.data.exams)
    .filter((exam) => isPublic(exam) === wantsPublic && isOwn(call, exam))
    .filter((exam) => !isReady || requirementsOf(call, exam).every(({ isMet }) => isMet))
    .map((exam) => mineCard(call, exam));
  // The tab is applied before paging, so pages are cut from the exams of that tab.
  return paged(
    cards.filter((card) => isIn(int(call.query.status), card)),
    call.query,
    15,
  );
}

const examOf = ({ data }: Call, id: unknown) => find(data.exams, id, "考试");

function attemptOf(call: Call, id: unknown) {
  const report = reportOf(call, id);
  // Reports of ordinary practice carry no test_id and are treated as if there were no exam record.
  if (!report.test_id) refuse("考试记录不存在");
  return { report, exam: examOf(call, report.test_id) };
}

/** Short films that explain what went wrong. */
function videosFor(call: Call, report: PracticeReport) {
  const videos = entriesOf(call, report)
    .filter(({ status }) => status !== 1)
    .flatMap(({ question }) => analysis(call, question).small_course);
  // The map keeps one entry per video id in order of first appearance: ids 5, 7, 5, 9 leave 5, 7,
  // 9, and the first two are sent.
  return [...new Map(videos.map((video) => [video.id, video])).values()].slice(0, 2);
}

export const examRoutes = [
  get("api/app/test/testPublicList", (call) => {
    const { data, query } = call;
    const floor = data.floors[int(query.recommend)];
    // An unknown floor number falls back to all exams. Either way the filters below still remove
    // exams that are not public, not open or already over; an end_time of 0 means no end.
    const exams = floor ? existing(data.exams, floor.item_ids) : Object.values(data.exams);
    return paged(
      exams
        .filter((exam) => isPublic(exam) && exam.status === 1)
        .filter(({ end_time }) => !end_time || end_time > call.now)
        .map((exam) => ({ ...examCard(call, exam), ...prices(call, exam) })),
      query,
    );
  }),

  get("api/app/test/userTest", (call) => mine(call, false)),
  get("api/app/test/userPublicTest", (call) => mine(call, true)),

  get("api/app/test/testPublicInfo/:id", (call) => {
    const exam = examOf(call, call.params.id);
    const { id, test_title: name, remark, time, total_ques_num, score, sections } = exam;
    const { start_time, end_time, access_end_time, group_name, apply_num, view_exam } = exam;
    const kinds = new Map<number, { count: number; score: number }>();
    for (const section of sections) {
      for (const question_id of section.question_ids) {
        // A question that is missing from the table counts as type 1, so the counts still add up
        // to the number of question ids.
        const type = call.data.questions[question_id]?.ques_type ?? 1;
        const known = kinds.get(type) ?? { count: 0, score: 0 };
        // The section's score is per question. A section of 10 questions of one type at 2 points
        // adds 10 to the count and 20 to the score.
        kinds.set(type, { count: known.count + 1, score: known.score + section.score });
      }
    }
    // Visitors may open this page too, so the learner is tested before ownership is asked for.
    // Without ownership there is no report and the button is 0.
    const isMine = call.learner !== null && isOwn(call, exam);
    const report = isMine ? attemptsOf(call, exam).find((one) => !isDraft(one)) : undefined;
    return {
      ...{ id, name, remark, time, total_ques_num, score, apply_num, view_exam },
      ...{ start_time, end_time, access_start_time: start_time, access_end_time },
      ...prices(call, exam),
      ...(isMine ? buttonOf(call, exam) : { exam_button: 0, exam_title: "" }),
      status: exam.status,
      report_title: report ? `${name}成绩单` : "",
      ques_num: total_ques_num,
      info: [...kinds].map(([type, sum]) => ({ type, ...sum })),
      in_offline_test: yesOrNo(
        Object.values(call.data.examPlaces).some(({ exam_id }) => exam_id === id),
      ),
      is_public: exam.is_public,
      is_apply: yesOrNo(isMine),
      test_time_type: start_time ? 1 : 2,
      is_show_group: yesOrNo(group_name !== ""),
      group_name,
      group_type: 2,
      group_url: "https://work.weixin.qq.com/ca/heyu-mokao",
      last_report_id: report?.id ?? 0,
    };
  }),

  get("api/app/test/doTest/:exam/:course", (call) => {
    signedIn(call);
    const exam = examOf(call, call.params.exam);
    // Entry is checked for the course named in the path, while the details list every requirement
    // with its progress, so the learner can see what is still to be done.
    return {
      isFinishCondition: checkEntry(call, exam, int(call.params.course)),
      conditionType: 1,
      conditionDetail: requirementsOf(call, exam).map(({ course, rate }) => ({
        course_id: course.id,
        title: course.title,
        course_type: course.course_type,
        rate,
        isCanBuy: yesOrNo(course.status === 1),
      })),
      testTitle: exam.test_title,
    };
  }),

  get("api/app/test/applyPublicTest/:id", (call) => {
    const learner = signedIn(call);
    const exam = examOf(call, call.params.id);
    const { price, vip_price, is_vip } = prices(call, exam);
    // These refusals come before anything is written, so a failed application leaves no trace.
    if (!isPublic(exam) || exam.status !== 1) refuse("该考试不开放报名");
    if (exam.end_time && exam.end_time < call.now) refuse("考试已结束");
    // Members are judged by vip_price: with a price of 50 and a vip_price of 0 a member can apply
    // here, while anyone else has to pay first.
    if ((is_vip === 1 ? vip_price : price) > 0) refuse("请先支付报名费");
    if (hasApplied(call, exam.id)) refuse("您已经报名了");
    apply(call, exam.id, learner.id);
  }),

  get("api/app/test/entranceTest/:id", (call) => {
    signedIn(call);
    return { access_end_time: examOf(call, call.params.id).access_end_time };
  }),

  get("api/app/getTestConfig/:id", (call) => ({
    show_answer_rule: examOf(call, call.params.id).show_answer_rule,
  })),

  get("api/app/testDetail/getTestReport", (call) => {
    const { report, exam } = attemptOf(call, call.query.report_id);
    // The total is sent as both score and test_score; user_score holds the objective part alone.
    // The audit setting is passed on only if the paper has short answers, and is 0 otherwise.
    const { count, objective, subjective, total, test_status } = resultOf(call, exam, report);
    // Drafts are left out, so user_answer_count grows when a paper is handed in and not when it is
    // opened.
    const attempts = attemptsOf(call, exam).filter((one) => !isDraft(one));
    return {
      id: report.id,
      test_id: exam.id,
      name: exam.test_title,
      test_status,
      audit: count.short > 0 ? exam.audit : 0,
      score: total,
      test_score: total,
      user_score: objective,
      subjective_score: subjective,
      right_count: count.right,
      wrong_count: count.wrong,
      not_answer_count: count.open,
      short_answer_count: count.short,
      objective_answer_count: count.objective,
      submit_time: report.submit_time,
      answer_time: report.answer_time,
      user_answer_count: attempts.length,
      times: exam.times,
      end_time: exam.end_time,
      is_submit_show: 1,
      is_show_group: yesOrNo(exam.group_name !== ""),
      group_name: exam.group_name,
      group_type: 2,
      group_url: "https://work.weixin.qq.com/ca/heyu-mokao",
      small_course: videosFor(call, report),
      publish_time: exam.publish_time,
      ...rankingOf(call, exam, report.learner_id, { objective, subjective }).summary,
    };
  }),

  get("api/app/testDetail/getTestReportRecord", (call) =>
    attemptsOf(call, examOf(call, call.query.test_id))
      .filter((report) => !isDraft(report))
      .map(({ id, submit_time, answer_time }) => ({ id, submit_time, answer_time })),
  ),

  get("api/app/testDetail/report/:id", (call) => {
    const { report, exam } = attemptOf(call, call.params.id);
    // Checked ahead of the answer rule, so an unfinished attempt gets this message even when the
    // exam publishes no answers.
    if (isDraft(report)) refuse("交卷后才能查看试卷");
    if (exam.show_answer_rule !== 1) refuse("本次考试不公布答案");
    return examPaper(call, exam, report);
  }),

  get("api/app/testDetail/testScoreRanking", (call) => {
    const { report, exam } = attemptOf(call, call.query.report_id);
    // The ranking is built around the learner who wrote the report, using the marks of this
    // attempt.
    const ranking = rankingOf(call, exam, report.learner_id, resultOf(call, exam, report));
    const { all_bank, my_bank } = ranking.of(int(call.query.type));
    return { all_bank, my_bank };
  }),

  get("api/app/test/cert/:id", (call) => {
    const exam = examOf(call, call.params.id);
    signedIn(call);
    // Asks for certificates that name this exam among their conditions.
    return {
      cert: earnedWith(call, ({ exams }) => exams.some(({ exam_id }) => exam_id === exam.id)),
    };
  }),
];
