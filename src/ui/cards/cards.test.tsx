/*
 * Draws the cards with small records and compares what a learner would read on them with one line
 * of text. Plain records are turned into beans first, `shown` renders the card, and `read`
 * flattens the rendered tree, so the order of the pieces and the absence of a piece are checked
 * along with the words. The account and the settings live in a global store that the tests share,
 * so they are set back before each test. The last table presses cards and checks the route and its
 * parameters instead of the text.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType, ReactElement } from "react";
import { type BeanClass, plainToClass } from "../../core/beans";
import { installTestHost } from "../../core/host/testHost";
import { globalRouter } from "../../core/router/RouterManager";
import { ClassesBean } from "../../school/classes/classBeans";
import {
  ClassPackageBean,
  CourseItemBean,
  CoursePackageBean,
  CoursesBean,
  MicroLessonBean,
  MicroLessonsBean,
  OpenClassesBean,
} from "../../school/course/courseBeans";
import { ExamHomeBean } from "../../school/exam/ExamHomeBean";
import { globalStore } from "../../school/globalStore";
import { NewsItemBean } from "../../school/news/NewsItemBean";
import { EbookBean, GoodsBean } from "../../school/shop/shopBeans";
import { OtoTeacherBean, TeacherItemBean } from "../../school/teacher/TeacherItemBean";
import { startUp } from "../../shell/startUp";
import AppointmentItem from "./AppointmentItem";
import ClassesItem from "./ClassesItem";
import ClassesTwoItem from "./ClassesTwoItem";
import ClassPackageView from "./ClassPackageView";
import CourseItemView from "./CourseItemView";
import CoursePackageView from "./CoursePackageView";
import CourseThreeListView from "./CourseThreeListView";
import CourseTwoItemView from "./CourseTwoItemView";
import EbookItem from "./EbookItem";
import ExamHomeItemView from "./ExamHomeItemView";
import GoodsItem from "./GoodsItem";
import HomeLessonListView from "./HomeLessonListView";
import { liveStateOf } from "./liveState";
import NewsItemView from "./NewsItemView";
import OpenClassListView from "./OpenClassListView";
import OpenClassTwoListView from "./OpenClassTwoListView";
import SmallLessonsComponent from "./SmallLessonsComponent";
import TeacherItem from "./TeacherItem";

beforeAll(() => {
  installTestHost();
  startUp();
});

// Every test begins as a visitor in a school with members. Without this a sign-in or a setting
// would leak into the next test and change the prices and tags expected there.
beforeEach(() => {
  globalStore.accountStore.setLoginStatus(false);
  globalStore.configStore.setConfigs({ common_setting: { vip_switch_state: 1 } });
});

/**
 * The cards observe the store, so the change is wrapped in `act`: they are drawn again before the
 * next expectation looks at them.
 */
const signIn = () => act(async () => globalStore.accountStore.setLoginStatus(true));

/** The records that each card draws. */
const BEANS = new Map<unknown, BeanClass<object>>([
  [CourseItemView, CourseItemBean],
  [CourseTwoItemView, CourseItemBean],
  [ClassesItem, ClassesBean],
  [ClassesTwoItem, ClassesBean],
  [ClassPackageView, ClassPackageBean],
  [CoursePackageView, CoursePackageBean],
  [EbookItem, EbookBean],
  [GoodsItem, GoodsBean],
  [ExamHomeItemView, ExamHomeBean],
  [NewsItemView, NewsItemBean],
  [TeacherItem, TeacherItemBean],
  [AppointmentItem, OtoTeacherBean],
  [OpenClassListView, OpenClassesBean],
  [OpenClassTwoListView, OpenClassesBean],
  [CourseThreeListView, CoursesBean],
  [HomeLessonListView, MicroLessonsBean],
]);

// biome-ignore lint/suspicious/noExplicitAny: every card has a record of its own
const draw = (Card: ComponentType<any>, record: object) => (
  <Card data={plainToClass(BEANS.get(Card) ?? Object, record)} />
);

/**
 * `toJSON` gives null when nothing was drawn, which `read` takes apart from this type; the strings
 * are the texts inside an element.
 */
type Node = NonNullable<ReturnType<typeof screen.toJSON>> | string;

/** What a learner reads, from top to bottom; the app's own pictures by their names in brackets. */
function read(node: Node | null = screen.toJSON()): string {
  if (node === null) return "";
  if (typeof node === "string") return node;
  // Only the app's own pictures carry a `testUri`; a picture loaded by its address adds nothing to
  // the text.
  const file = (node.props.source as { testUri?: string } | undefined)?.testUri;
  // Drops all up to the module's name and the ending: "module_course_ic_tag_coupon.png" reads
  // "[ic_tag_coupon]".
  if (file) return ` [${file.replace(/.*module_[a-z]+_|\.png$/g, "")}] `;
  const inner = (node.children ?? []).map((child) => read(child as Node));
  // The space keeps neighbouring texts apart; without it a title and a count would run together.
  // `shown` takes out the surplus.
  return node.type === "Text" ? `${inner.join("")} ` : inner.join("");
}

async function shown(card: ReactElement): Promise<string> {
  await render(card);
  // Runs of white space shrink to one space first, because the next step removes just a single
  // space after the currency sign: "¥ 599" becomes "¥599". Both forms of the sign occur in the
  // expected texts.
  return read()
    .replace(/\s+/g, " ")
    .replace(/([¥￥]) /g, "$1")
    .trim();
}

describe("a course", () => {
  // Prices are in hundredths: 39900 reads ¥399 and 59900 reads ¥599.
  const course = { title: "会计", price: 39900, underlined_price: 59900, sales_num: 128 };
  // The flash sale price of 29990 takes the place of 39900, so these read ¥299.90 with ¥599 as the
  // former price.
  const offers = {
    ...course,
    is_has_coupon: 1,
    is_discount: 1,
    is_join_spell: 1,
    is_has_cert: 1,
    is_limit_time: 1,
    limit_time_price: 29990,
    is_show_discount: 1,
    discount: "7.5",
    is_vip: 1,
  };
  // The flash sale is missing here because `CourseItemView` tells of it with "[icon_limit_time]"
  // ahead of these tags, unless asked to put it in the title.
  const TAGS = "[ic_tag_coupon] [ic_tag_discount] [ic_tag_assemble] [certificate]";

  // 12345 sign-ups read 1.2万人+. A public course adds its base to its views, 300 + 50 = 350, and
  // without views falls back on the 128 sign-ups. The empty record shows that missing numbers
  // count as 0.
  test.each([
    ["its prices", course, "会计 ¥599 128人报名 ¥399"],
    ["free", { ...course, price: 0, underlined_price: 0 }, "会计 128人报名 免费"],
    [
      "all its offers",
      offers,
      `[icon_limit_time] ${TAGS} 会计 7.5折优惠 会员免费 ¥599 128人报名 ¥299.90`,
    ],
    ["many sign-ups", { ...course, sales_num: 12345 }, "会计 ¥599 1.2万人+报名 ¥399"],
    [
      "the views of a public one",
      { ...course, course_type: 4, browse_num: 300, browse_base: 50 },
      "会计 ¥599 350人次浏览 ¥399",
    ],
    ["sign-ups in place of no views", { ...course, course_type: 4 }, "会计 ¥599 128人次浏览 ¥399"],
    ["nothing of it", {}, "0人报名 免费"],
  ])("shows %s", async (_, data, text) => {
    expect(await shown(<CourseItemView data={plainToClass(CourseItemBean, data)} />)).toBe(text);
  });

  test("shows its owner no offers, but a visitor all of them", async () => {
    // `has_buy` isn't set, so `packageCourseStatus` alone has to make the course an owned one.
    const own = { ...offers, packageCourseStatus: 1 };
    expect(await shown(<CourseItemView data={plainToClass(CourseItemBean, own)} />)).toContain(
      TAGS,
    );
    // The record stays the same; from here on only the sign-in makes the difference.
    await signIn();
    // The whole text is compared, which proves that tags, discount and both prices are gone, not
    // just that "已报名" has come.
    expect(await shown(<CourseItemView data={plainToClass(CourseItemBean, own)} />)).toBe(
      "会计 128人报名 已报名",
    );
    expect(await shown(<CourseTwoItemView data={plainToClass(CourseItemBean, own)} />)).toBe(
      "会计 128人报名 已报名",
    );
  });

  test("names the flash sale in its title where there is no picture, or when asked to", async () => {
    expect(
      await shown(
        <CourseItemView data={plainToClass(CourseItemBean, offers)} isShowTimeDiscount />,
      ),
    ).toContain(`${TAGS} [ic_tag_time_discount] 会计`);
    // This card must name the flash sale in its title without being asked.
    expect(await shown(<CourseTwoItemView data={plainToClass(CourseItemBean, offers)} />)).toBe(
      `${TAGS} [ic_tag_time_discount] 会计 7.5折优惠 128人报名 会员免费 ¥599 ¥299.90`,
    );
  });

  test("speaks of members only where the school has them", async () => {
    // Overrides the setting made before each test. The course still has `is_vip` 1, so the
    // school's switch alone must hide the words.
    globalStore.configStore.setConfigs({ common_setting: { vip_switch_state: 0 } });
    expect(
      await shown(<CourseItemView data={plainToClass(CourseItemBean, offers)} />),
    ).not.toContain("会员");
  });

  test("counts the viewers of an open class, and nobody when there are none", async () => {
    // An open class is counted by `brows_num`, not by the `browse_num` of a public course: 20000
    // reads 2万人+.
    const open = { title: "会计", price: 100, brows_num: 20000 };
    expect(
      await shown(<CourseItemView data={plainToClass(CourseItemBean, open)} isOpenClass />),
    ).toBe("会计 2万人+观看 ¥1");
    // With 0 viewers the count is left out altogether, where sign-ups would read "0人报名".
    expect(
      await shown(
        <CourseItemView
          data={plainToClass(CourseItemBean, { ...open, brows_num: 0 })}
          isOpenClass
        />,
      ),
    ).toBe("会计 ¥1");
  });

  // Three is the largest number shown in full; the fourth teacher turns the third place into "更多".
  test.each([
    [1, "甲"],
    [3, "甲 乙 丙"],
    [4, "甲 乙 [icon_teacher_more] 更多"],
  ])("with %d teachers names %s", async (count, names) => {
    // Spreading the string gives one name for each character, so a count of 3 takes 甲, 乙 and 丙.
    const teachers_list = [..."甲乙丙丁"].slice(0, count).map((teacher_name) => ({ teacher_name }));
    const text = await shown(
      <CourseTwoItemView data={plainToClass(CourseItemBean, { title: "会计", teachers_list })} />,
    );
    // These teachers have no portrait and get the default picture, which is taken out so that just
    // the names are compared.
    expect(text.replaceAll("[ic_head_default] ", "")).toBe(`会计 ${names} 0人报名 免费`);
  });
});

// `sale_money` is the former price here: 99700 reads ¥997, but nothing is expected for it where it
// equals the price. The sales of a class package add up with their base, 9 + 1 = 10, and a package
// without a price reads 免费.
test.each([
  [
    CoursePackageView,
    { package_name: "礼包", course_total: 3, price: 69900, sale_money: 99700, sales_num: 9 },
    "礼包 包含3门课程 ¥997 9人报名 ¥699",
  ],
  [
    CoursePackageView,
    { package_name: "礼包", course_total: 3, price: 100, sale_money: 100, has_buy: 1 },
    "礼包 包含3门课程 0人报名 ¥1 [ic_sign_up]",
  ],
  [
    ClassPackageView,
    { name: "课时", sign_type: 2, original_price: 900, sales_base: 9, sales_num: 1 },
    "一对多 课时 ¥9 10人购买 免费",
  ],
  [ClassPackageView, { name: "课时", type: 3, sign_type: 1 }, "班课 课时 0人购买 免费"],
])("a package %#", async (Card, data, text) => {
  // `draw` finds the bean that belongs to the card in `BEANS`, so one table can mix cards with
  // different records.
  expect(await shown(draw(Card, data))).toBe(text);
});

describe("a class", () => {
  // 9999 is the last number of learners written out in full.
  const item = {
    name: "通关班",
    course_num: 5,
    price: 188000,
    underlined_price: 243900,
    student_num: 9999,
  };
  // `student_num` comes after the spread and replaces 9999. 12399 learners read 1.23万人+: the
  // number is cut, not rounded up to 1.24.
  const offers = {
    ...item,
    is_has_coupon: 1,
    is_join_spell: 1,
    is_limit_time: 1,
    limit_time_price: 158000,
    student_num: 12399,
  };

  // The second row gives both counts of courses: `courses_count` 0 must win over `course_num` 5,
  // so 0 may not be taken for a missing value.
  test.each([
    ["its prices", item, "5门课程 通关班 ¥2439 9999人已报名 ¥1880"],
    [
      "a count of courses that is 0",
      { ...item, courses_count: 0, price: 0 },
      "0门课程 通关班 9999人已报名 免费",
    ],
    [
      "its offers",
      offers,
      "[icon_limit_time] 5门课程 [ic_tag_coupon] [ic_tag_assemble] 通关班 ¥2439 1.23万人+已报名 ¥1580",
    ],
  ])("shows %s", async (_, data, text) => {
    expect(await shown(<ClassesItem data={plainToClass(ClassesBean, data)} />)).toBe(text);
  });

  test("follows a sign-in without being loaded again", async () => {
    // Owned from the start, yet drawn with tags and prices as long as nobody is signed in.
    const own = { ...offers, has_buy: 1, teachers: [{ real_name: "林" }] };
    expect(await shown(<ClassesTwoItem data={plainToClass(ClassesBean, own)} />)).toBe(
      "[ic_tag_coupon] [ic_tag_assemble] [ic_tag_time_discount] 通关班 [ic_head_default] 林 5门课程 1.23万人+已报名 ¥2439 ¥1580",
    );
    // Nothing is rendered anew here: the card already on the screen has to follow the store by
    // itself.
    await signIn();
    // `getByText` compares the whole text, so the number of learners, which merely ends in the
    // same words, doesn't match.
    expect(screen.getByText("已报名")).toBeTruthy();
    // Reads the same screen again to see that prices and tags have gone with the sign-in.
    expect(read()).not.toMatch(/¥|ic_tag/);
  });
});

describe("an open class", () => {
  // Months count from 0, so this is 5 March, 19:30 local time, in seconds as the records have it.
  const START = new Date(2025, 2, 5, 19, 30).getTime() / 1000;
  const lesson = {
    title: "公开课",
    browse_num: 12000,
    start_play_date: START,
    end_play_date: START + 60,
  };
  // Sets the clock to so many seconds after the start; `Date.now` gives milliseconds, hence the
  // factor of 1000.
  const at = (seconds: number) => jest.spyOn(Date, "now").mockReturnValue((START + seconds) * 1000);
  // Gives the real clock back, so that later tests don't run at a frozen time.
  afterEach(() => jest.restoreAllMocks());

  // The lesson lasts 60 seconds and its last moment still counts as live, so 60.001 is the first
  // case that is over. The time then changes from the start, 19:30, to the end, 19:31.
  test.each([
    [-1, "未开始", "03月05日 19:30开始直播", "03-05 19:30开始"],
    [0, "直播中", "03月05日 19:30正在直播", "[ic_live_inprogress] 直播中"],
    [60, "直播中", "03月05日 19:30正在直播", "[ic_live_inprogress] 直播中"],
    [60.001, "已结束", "03月05日 19:31结束直播", "已结束"],
  ])("%d seconds after its start reads %s", async (seconds, state, time, pill) => {
    at(seconds);
    const data = { list: [{ ...lesson, teachers_list: [{ teacher_name: "沈" }] }] };
    // The picture differs with the state, so the pattern leaves the end of its name open and fixes
    // all the rest.
    expect(await shown(<OpenClassListView data={plainToClass(OpenClassesBean, data)} />)).toMatch(
      new RegExp(`^公开课 沈 \\[ic_live_\\w+\\] ${state} ${time}$`),
    );
    // The number of viewers is written out here, 12000, and not shortened to 万 as on a course
    // card.
    expect(await shown(<OpenClassTwoListView data={plainToClass(OpenClassesBean, data)} />)).toBe(
      `${pill} 公开课 12000人观看`,
    );
  });

  test("without times has no state", () => {
    // One missing time is enough; an end of 0 must not make the lesson look over.
    expect(liveStateOf({ start_play_date: START, end_play_date: 0 })).toBeUndefined();
  });
});

describe("a micro-lesson", () => {
  // The member price counts where `switch` is 1 and the mode isn't 0; otherwise the lesson costs
  // 500, read as ¥5. A member price of 0 reads 免费 in mode 1 but ¥0 起 in mode 2. A lesson that is
  // free for everyone has no member picture in either mode.
  test.each([
    [1, { price: 500, vip_price: 0, switch: 1 }, "[vip_free] 9次播放 免费"],
    [2, { price: 500, vip_price: 0, switch: 1 }, "[ic_vip_discount_video] 9次播放 ¥0 起"],
    [1, { price: 500, vip_price: 250, switch: 1 }, "[vip_free] 9次播放 ¥2.50 起"],
    [2, { price: 500, vip_price: 250, switch: 0 }, "9次播放 ¥5"],
    [0, { price: 500, vip_price: 250, switch: 1 }, "9次播放 ¥5"],
    [1, { price: 0, vip_price: 0, switch: 1 }, "9次播放 免费"],
    [2, { price: 0, vip_price: 0, switch: 0 }, "9次播放 免费"],
  ])("with member mode %d and %p reads %s", async (vipType, fields, text) => {
    const item = plainToClass(MicroLessonBean, { title: "微课", play_num: 9, ...fields });
    expect(
      await shown(<SmallLessonsComponent {...{ item, vipType }} index={0} columnIndex={0} />),
    ).toBe(`微课 ${text}`);
  });

  test("tells only a learner that they own it", async () => {
    const item = plainToClass(MicroLessonBean, { title: "微课", is_buy: 1, price: 500 });
    // The same element is rendered twice, before and after the sign-in, so the account is all that
    // changes between the two expectations.
    const tile = <SmallLessonsComponent item={item} index={0} columnIndex={0} />;
    expect(await shown(tile)).toContain("¥5");
    await signIn();
    expect(await shown(tile)).toBe("微课 0次播放 已报名");
  });
});

describe("in the shop", () => {
  const book = {
    name: "书",
    author: "沈",
    brief: "好",
    is_has_coupon: 1,
    underlined_price: 2990,
    sales_num: 7,
  };
  // Nobody is signed in here, yet `is_buy` takes the coupon away and turns 免费 into 已购买, unlike the
  // flags of a course, which wait for a sign-in. A paid book keeps its prices when bought.
  test.each([
    [{ price: 1990 }, "[icon_coupon] 书 作者：沈 好 7人已购买 ¥29.90 ¥19.90"],
    [{ price: 1990, is_buy: 1 }, "书 作者：沈 好 7人已购买 ¥29.90 ¥19.90"],
    [{ price: 0 }, "书 作者：沈 好 7人已购买 免费"],
    [{ price: 0, is_buy: 1 }, "书 作者：沈 好 7人已购买 已购买"],
  ])("an e-book with %p reads %s", async (fields, text) => {
    expect(await shown(<EbookItem data={plainToClass(EbookBean, { ...book, ...fields })} />)).toBe(
      text,
    );
  });

  // `title` goes before `name`, which is shown when there is no title. Here the selling price
  // comes first and the former one after it.
  test.each([
    [
      {
        title: "台灯",
        name: "灯",
        instruction: "亮",
        price: 19900,
        underlined_price: 25900,
        is_join_spell: 1,
        // Goods don't tell of this.
        is_limit_time: 1,
      },
      "[ic_tag_assemble] 台灯 亮 ¥199 ¥259",
    ],
    [{ name: "灯", price: 0 }, "灯 免费"],
  ])("goods %#", async (data, text) => {
    expect(await shown(<GoodsItem data={plainToClass(GoodsBean, data)} />)).toBe(text);
  });
});

test("news tells likes, comments and when it was written, also when the time is a text", async () => {
  // The 59 seconds must be dropped and not rounded: 09:07:59 reads 09:07.
  const created_at = new Date(2025, 2, 5, 9, 7, 59).getTime() / 1000;
  const news = { title: "报名", like_sum: 12000, comment_num: 3, created_at };
  const text = "报名 [icon_news_un_like] 12000 [icon_news_comment] 3 2025/03/05 09:07";
  expect(await shown(<NewsItemView data={plainToClass(NewsItemBean, news)} />)).toBe(text);
  // `created_at` as a string has to give the same date as the number did. `is_lick` changes the
  // picture alone; the count stays 12000.
  const liked = { ...news, created_at: String(created_at), is_lick: 1 };
  expect(await shown(<NewsItemView data={plainToClass(NewsItemBean, liked)} />)).toBe(
    text.replace("un_like", "like"),
  );
});

describe("an exam", () => {
  // The exam has neither a period nor a time limit, which reads 长期 and 不限制; each row of the table
  // begins with these facts.
  const FACTS = "模考 考试时间：长期 答卷时长：不限制 30道题 100分";
  const exam = {
    test_title: "模考",
    total_ques_num: 30,
    score: 100,
    price: 1990,
    underlined_price: 3990,
    apply_num: 8,
  };
  // Member prices count where `switch` is 1. A member sees their own price, ¥9.90, while others
  // see the same price with 起 as what it could cost them. `type` 1 makes the exam free for
  // members, whatever `vip_price` is. `is_apply` replaces the price without a sign-in.
  test.each([
    ["signed up", { is_apply: 1 }, "8人报名 已报名"],
    ["free", { price: 0, switch: 1 }, "免费 8人报名 立即报名"],
    ["sold to all alike", {}, "¥19.90 ¥39.90 8人报名 立即报名"],
    [
      "seen by a member",
      { switch: 1, is_vip: 1, vip_price: 990 },
      "¥9.90 [icon_exam_list_vip] 8人报名 立即报名",
    ],
    ["free for the member", { switch: 1, is_vip: 1, type: 1 }, "免费 [vip_free] 8人报名 立即报名"],
    [
      "cheaper for members",
      { switch: 1, vip_price: 990 },
      "¥9.90 起 [icon_exam_list_vip] 8人报名 立即报名",
    ],
    ["free for members", { switch: 1, type: 1 }, "￥0.00 起 [vip_free] 8人报名 立即报名"],
  ])("%s", async (_, fields, text) => {
    expect(
      await shown(<ExamHomeItemView data={plainToClass(ExamHomeBean, { ...exam, ...fields })} />),
    ).toBe(`${FACTS} ${text}`);
  });

  test("tells its period and its time, not rounded", async () => {
    // 7200 seconds later is 11:00 on the same day, so the end is written without its date. A time
    // of 90 seconds must read 1.5 minutes and not 2.
    const start_time = new Date(2025, 2, 5, 9).getTime() / 1000;
    const data = { ...exam, start_time, end_time: start_time + 7200, time: 90 };
    expect(await shown(<ExamHomeItemView data={plainToClass(ExamHomeBean, data)} />)).toContain(
      "考试时间：2025年03月05日09:00 - 11:00 答卷时长：1.5分钟",
    );
  });
});

describe("a teacher", () => {
  // `level_name` serves where `level` is missing, and `real_name` goes before `teacher_name`. The
  // third row has the one-to-one badge by invitation, with the switch off and no level; the last
  // shows that the switch alone isn't enough without a level.
  test.each([
    [{ teacher_name: "沈", level_name: "金牌" }, 1, "[ic_oto] 沈 金牌"],
    [{ real_name: "林", teacher_name: "沈", level: "金牌" }, 0, "林 金牌"],
    [{ real_name: "林", is_invite_teacher: 1, is_consult: 1 }, 0, "[ic_oto] 咨询 林"],
    [{ real_name: "林" }, 1, "林"],
  ])("%p with one-to-one lessons %d reads %s", async (data, switch_oto_module, text) => {
    // This is the setting behind the "oto" switch that the card asks for.
    globalStore.configStore.setConfigs({ project_common_setting: { switch_oto_module } });
    expect(await shown(<TeacherItem data={plainToClass(TeacherItemBean, data)} />)).toBe(text);
  });

  // `sex` 1 reads 女, while 3 and a missing value add no word at all.
  test.each([
    [{ real_name: "林", sex: 1, teach_age: 8, is_collect: 1 }, "林 已关注 女 8年教龄 预约"],
    [{ real_name: "林", sex: 3, teach_age: 8 }, "林 8年教龄 预约"],
    [{ real_name: "林", teach_age: 8 }, "林 8年教龄 预约"],
  ])("to be booked, %p, reads %s", async (data, text) => {
    expect(await shown(<AppointmentItem data={plainToClass(OtoTeacherBean, data)} />)).toBe(
      `[ic_head_default] ${text}`,
    );
  });
});

// The ids differ within a record to show which one is passed on. A course card prefers
// `course_id`, then `course_basis_id`, then `id`, but the lists of open classes pass `id` even
// beside a `course_id`. A `teacher_id` of 0 counts as missing. A micro-lesson also hands on the
// `type` of its list as `vipType`.
test.each([
  ["courseDetail", { id: 3 }, CourseItemView, { id: 1, course_basis_id: 2, course_id: 3 }],
  ["courseDetail", { id: 2 }, CourseTwoItemView, { id: 1, course_basis_id: 2 }],
  ["courseDetail", { id: 1 }, CourseThreeListView, { list: [{ id: 1 }] }],
  ["courseDetail", { id: 1 }, OpenClassListView, { list: [{ id: 1, course_id: 3 }] }],
  ["courseDetail", { id: 1 }, OpenClassTwoListView, { list: [{ id: 1, course_id: 3 }] }],
  ["packageCourseDetail", { id: 1 }, CoursePackageView, { id: 1 }],
  ["classPackageDetail", { id: 1 }, ClassPackageView, { id: 1 }],
  ["classesDetail", { id: 1 }, ClassesItem, { id: 1 }],
  ["classesDetail", { id: 1 }, ClassesTwoItem, { id: 1 }],
  ["lessonDetail", { id: 1, vipType: 2 }, HomeLessonListView, { list: [{ id: 1, type: 2 }] }],
  ["eBooksDetail", { id: 1 }, EbookItem, { id: 1 }],
  ["goodsDetail", { id: 1 }, GoodsItem, { id: 1 }],
  ["newsDetail", { id: 1 }, NewsItemView, { id: 1 }],
  ["practiseExamDetail", { id: 1 }, ExamHomeItemView, { id: 1 }],
  ["teacherDetail", { id: 7 }, TeacherItem, { id: 1, teacher_id: 7 }],
  ["teacherDetail", { id: 1 }, TeacherItem, { id: 1, teacher_id: 0 }],
  ["appointment_plan", { id: 7 }, AppointmentItem, { teacher_id: 7 }],
])("a tap opens %s with %p", async (route, params, Card, data) => {
  // The router is replaced by a stub, so the tap is recorded and no page opens.
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  await render(draw(Card, data));
  // `getByRole` fails when it finds more than one button, so each of these cards must be a single
  // one.
  await fireEvent.press(screen.getByRole("button"));
  expect(push).toHaveBeenCalledWith(route, params);
  push.mockRestore();
});
