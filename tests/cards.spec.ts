/*
 * Walks through the app's lists in one session, presses one card on each and expects the page of
 * that very thing. The table drives a single test, so the app isn't loaded anew between rows, and
 * pages visited earlier may still be in the document when the next card is looked for.
 */
import { expect, follow, test } from "./school";

/** Where cards stand, what one of them names, and what the page of that thing tells unless it is the same. */
const CARDS = [
  ["/", "两小时看懂新版初级会计大纲"],
  ["/", "初级会计实务·零基础精讲班"],
  ["/", "初级会计全科无忧班"],
  ["/", "林若溪"],
  ["/", "三分钟学会 VLOOKUP"],
  ["/", "财务新人上岗包"],
  ["/", "申论写作批改营"],
  ["/", "教资试讲面授班课·八课时"],
  ["/", "省考行测全真模拟卷"],
  ["/", "奶茶店里的会计学"],
  ["/", "护眼学习台灯"],
  ["/", "每天只有四十分钟，怎么学完一门课"],
  ["/home/study", "教学技能综合课", "一节好课长什么样"],
  ["/home/practise", "进入第二阶段 会核算", "第二阶段 会核算"],
  ["/h5/home_floor_detail?id=1", "出纳岗位实操：从凭证到报表"],
  ["/h5/courseList", "经济法基础·考点串讲"],
  ["/h5/courseList?course_type=3", "资料分析速算五法"],
  ["/h5/coursePackage", "自学起步包：Python 与时间管理"],
  ["/h5/periods", "申论面批一对一·六课时"],
  ["/h5/classes", "教资笔面通关班"],
  ["/h5/teacher", "顾北辰"],
  ["/h5/goods", "硬笔练字套装"],
  ["/h5/ebook", "试讲二十课"],
  ["/h5/news", "夜班护士的早晨"],
  ["/h5/smallVideo", "借和贷，一张图看懂"],
  ["/h5/homeExamList", "会计基础结业测试"],
  ["/h5/group", "健康管理师（三级）全程班"],
  ["/h5/clockin", "早起背书十四天"],
  ["/h5/community", "教资互助站"],
  ["/h5/community", "发帖之前，请先看这三条"],
  ["/h5/vip", "Excel 数据处理实战"],
  ["/h5/integral_mall", "人人都能写好的硬笔书法"],
  ["/h5/coupon_goods?type=1&id=1001", "行测提速 30 天训练营"],
  ["/h5/distribute_goods", "省考上岸特训营"],
  ["/h5/period_appointment", "许念安"],
  ["/h5/consulting_center?id=1", "可以用计算器吗"],
  ["/h5/my_classes", "新教师试讲陪练班"],
  ["/h5/homework", "写一篇教学设计"],
  ["/h5/practise_paper", "教师资格模拟卷"],
  ["/h5/message_list", "林若溪老师给您留言了"],
] as const;

test("a card opens the thing that it names, wherever it stands", async ({ page, school }) => {
  await school.signIn(page);
  // The clock has to be installed before the app loads, or the app's timers would run on real time
  // and fastForward wouldn't move them.
  await page.clock.install();
  await page.goto("/");
  // Matches what has no inert ancestor, which leaves out the content of pages that are covered and
  // can't be pressed.
  const onTop = page.locator(":not([inert] *)");
  for (const [address, name, told = name] of CARDS) {
    await follow(page, address);
    const card = page.getByRole("button", { name }).and(onTop).first();
    await expect(card).toBeVisible();
    // The app takes a press in a page's first second for a slip.
    await page.clock.fastForward(1000);
    const list = page.url();
    await card.click();
    // Most cards are checked by their own name, which the list shows too. Without a changed
    // address, the next check could pass on the list itself.
    await expect(page).not.toHaveURL(list);
    await expect(page.getByText(told).and(onTop).first()).toBeVisible();
  }
});
