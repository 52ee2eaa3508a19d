/*
 * Checks that pages show their main content while one of their requests is still unanswered, and
 * that each kind of practice lists its own records. The first part runs from a table of routes,
 * the second walks through the kinds on one page.
 */
import { screen } from "@testing-library/react-native";
import type { RouteName, RouteParams } from "../../core/router/routes";
import { openStores, signIn } from "../../school/testStores";
import { openAsLearner, openScreen, press, wait } from "../../shell/testApp";

/**
 * Each row names a page, its parameters, the request to hold back, and a text that must appear
 * without it.
 */
const cases: [RouteName, RouteParams, path: string, text: string][] = [
  ["practiseExamReport", { id: 15102 }, "test/cert/903", "查看试卷"],
  ["practiseExamReport", { id: 15104 }, "getTestConfig/909", "教资冲刺班·入班测验"],
  ["practiseExamDetail", { id: 915 }, "vip/getVipType/3", "立即报名"],
  ["practiseMistake", {}, "myExam/rightRemove", "巩固错题"],
  ["practisePaper", {}, "vip/getVipType/1", "省考行测五年真题"],
  ["practiseReport", { id: 15002 }, "practice/recommend/15002", "初级会计实务·考前十题"],
  ["homeExamList", {}, "banner", "行测二十分钟热身"],
  ["practisePoint", { id: 13001 }, "practice/getOneAnalysis", "会计主体"],
];

test.each(cases)("%s %j stands while %s is on its way", async (name, params, path, text) => {
  const { school } = openStores();
  await signIn(school);
  // The answer takes 9000 ms and the check comes after about 1000, so the request is still open
  // then. `times` lets repeated requests wait as well.
  await school.answer({ path: `/api/app/${path}`, delay: 9000, times: 9 });
  await openScreen(name, params);
  await wait(1000);
  expect(screen.getByText(text)).toBeTruthy();
});

test("each kind of practice has records of its own", async () => {
  await openAsLearner("practiseRecord");
  // The last kind has no records, so its empty text shows that those of the kind before are gone.
  for (const [kind, record] of [
    ["真题套卷", "初级会计实务·考前十题"],
    ["分阶刷题", "第一阶段 教育知识"],
    ["AI组卷", "暂无数据"],
  ] as const) {
    await press(kind);
    expect(screen.getByText(record, { exact: false })).toBeTruthy();
  }
});
