/*
 * Declares what the practise feature adds to the app: its routes, tabs, cards and texts. Screens
 * are wrapped in `lazyScreen` around a dynamic import, so a screen's module is loaded when that
 * import is called and not together with this list. Wrappers that serve more than one entry are
 * made once above and shared by name; the others are written in place.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * One screen answers for several kinds of practice: papers, random, special, point and composed
 * ones. A change to it reaches all of those routes.
 */
const answering = lazyScreen(() => import("./answering/ReportQuestionScreen"));
/**
 * Shared by the questions of the mistake book and those of the collection.
 */
const ownQuestions = lazyScreen(() => import("./answering/OwnQuestionsScreen"));

/**
 * Used as a route and as a tab under the same path, so both entries show the same component.
 */
const home = lazyScreen(() => import("./home/PractiseScreen"));

/**
 * Like `home`, this is both a route and a tab, and its path is the same in both.
 */
const examList = lazyScreen(() => import("./exams/HomeExamListScreen"));

/**
 * The keys are the names that code navigates with, such as `routeTo("practisePaperDetail", …)`, so
 * renaming one means changing its callers. The path is a separate string and can't be worked out
 * from the key: `practiseCollectionQuestion` has the path "practise_collect_question". Titles
 * don't identify a route either, since several share one. `satisfies` checks the shape against
 * Feature but keeps the exact keys in the type, which a plain annotation could widen.
 */
export const practise = {
  routes: {
    practise: { path: "practise", title: "练习", screen: home },
    practisePaper: {
      path: "practise_paper",
      title: "真题套卷",
      screen: lazyScreen(() => import("./papers/PractisePaperScreen")),
    },
    practiseRank: {
      path: "practise_rank",
      title: "排名",
      screen: lazyScreen(() => import("./exams/RankScreen")),
    },
    practisePaperDetail: {
      path: "practise_paper_detail",
      title: "套卷详情",
      screen: lazyScreen(() => import("./papers/PractisePaperDetailScreen")),
    },
    practisePaperInfo: {
      path: "practise_paper_info",
      title: "试题详情",
      screen: lazyScreen(() => import("./papers/PractisePaperInfoScreen")),
    },
    practisePaperQuestion: {
      path: "practise_paper_question",
      title: "真题套卷",
      screen: answering,
    },
    practiseTestQuestion: {
      path: "practise_test_question",
      title: "我的考试",
      screen: lazyScreen(() => import("./exams/TestQuestionScreen")),
    },
    practiseRandom: { path: "practise_random", title: "AI刷题", screen: answering },
    practiseMistake: {
      path: "practise_mistake",
      title: "错题集",
      screen: lazyScreen(() => import("./overviews/PractiseMistakeScreen")),
    },
    practiseMistakeQuestion: {
      path: "Practise_mistake_question",
      title: "错题集",
      screen: ownQuestions,
    },
    practiseCollection: {
      path: "practise_collection",
      title: "收藏夹",
      screen: lazyScreen(() => import("./overviews/PractiseCollectionScreen")),
    },
    practiseCollectionQuestion: {
      path: "practise_collect_question",
      title: "收藏夹",
      screen: ownQuestions,
    },
    practiseRecord: {
      path: "practise_record",
      title: "练习记录",
      screen: lazyScreen(() => import("./records/PractiseRecordScreen")),
    },
    practiseReport: {
      path: "practise_report",
      title: "练习报告",
      screen: lazyScreen(() => import("./report/PractiseReportScreen")),
    },
    practiseSpecial: { path: "practise_special", title: "分阶刷题", screen: answering },
    practisePoint: { path: "practise_point", title: "专项刷题", screen: answering },
    practiseFreedom: {
      path: "practise_freedom",
      title: "AI组卷",
      screen: lazyScreen(() => import("./composing/PractiseFreedomScreen")),
    },
    practiseFreedomQuestion: {
      path: "practise_freedom_question",
      title: "AI组卷",
      screen: answering,
    },
    practiseExamMine: {
      path: "practise_exam_mine",
      title: "我的考试",
      screen: lazyScreen(() => import("./exams/ExamMineScreen")),
    },
    practiseExamDetail: {
      path: "practise_exam_detail",
      title: "考试详情",
      screen: lazyScreen(() => import("./exams/ExamDetailScreen")),
    },
    practiseExamReport: {
      path: "practise_exam_report",
      title: "考试报告",
      screen: lazyScreen(() => import("./exams/ExamReportScreen")),
    },
    practiseExamRecord: {
      path: "practise_exam_record",
      title: "考试记录",
      screen: lazyScreen(() => import("./exams/ExamRecordScreen")),
    },
    PractiseScanCode: {
      path: "practise_scancode",
      title: "题目详情",
      screen: lazyScreen(() => import("./scanned/PractiseScanCodeScreen")),
    },
    ExamScanCode: {
      path: "exam_scancode",
      title: "考试详情",
      screen: lazyScreen(() => import("./scanned/ExamScanCodeScreen")),
    },
    homeExamList: { path: "homeExamList", title: "考试列表", screen: examList },
    practiseEmpty: {
      path: "practise_empty",
      title: "考试列表",
      screen: lazyScreen(() => import("./exams/ExamEmptyScreen")),
    },
    point: {
      path: "point",
      title: "知识点",
      screen: lazyScreen(() => import("./scanned/PointScreen")),
    },
  },
  tabs: {
    practise: { path: "practise", screen: home },
    homeExamList: { path: "homeExamList", screen: examList },
  },
  cards: {
    exam_home_item: lazyCard(() => import("../../ui/cards/ExamHomeItemView")),
  },
  texts,
} satisfies Feature;
