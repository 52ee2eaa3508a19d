/*
 * Builds what the app shows on its home page and in its navigation: floors, banners, tabs,
 * entrances, mini programs and the cards of the book floor. Each kind has a local helper that
 * completes a short call into a whole record and stores it in a map by id. Floors are given their
 * ids; the other helpers count the records already stored, so the order of calls decides the ids
 * and, for several kinds, the picture names too. Floors refer to other records by id alone, and
 * nothing here checks that those exist.
 */
import { media, richText } from "./media.ts";

/** A floor of the home page; its items are records of the kind that `type` names. */
export interface Floor {
  id: number;
  type: number;
  name: string;
  subheading: string;
  icon: string;
  style_type: number;
  show_more: number;
  /** 1 opens the floor's own selection, 2 everything of the kind. */
  show_more_url: number;
  is_first_show: number;
  details: string;
  item_ids: number[];
}

export interface Banner {
  id: number;
  /** 1 home page, 2 exam home. */
  type: number;
  banner_img: string;
  /** 0 none, 1 address, 2 course, 3 news, 4 goods, 5 library, 6 e-book, 7 class. */
  link_type: number;
  link_content: string;
  /** Campuses that show it; none for all. */
  campus_ids: number[];
}

/**
 * An entry has one picture for its normal state and one for when it is chosen.
 */
export interface Tab {
  id: number;
  name: string;
  url: string;
  is_outer: number;
  nav_img: string;
  nav_img_checked: string;
}

export interface Entrance {
  id: number;
  name: string;
  url: string;
  is_outer: number;
  nav_img: string;
  value: string;
}

export interface MiniProgram {
  id: number;
  wechat_name: string;
  wechat_abstract: string;
  wechat_img: string;
  user_count: number;
  wechat_user_name: string;
  wechat_path: string;
}

/** A card of the book floor leads to books, and to what goes with them. */
export interface BookFloor {
  id: number;
  title: string;
  card_wap_img: string;
  banners: string[];
  /** Questions are answered at `tiny_link`. */
  is_answer: number;
  tiny_link: string;
  /** Studying together in a mini program: its account, and the page. */
  is_applet: number;
  app_id: string;
  app_secret: string;
  /** The goods sold with them. */
  is_good: number;
  goods_ids: number[];
  /** Over the courses. */
  floor_name: string;
  course_ids: number[];
}

export function homeData() {
  const floors: Record<string, Floor> = {};
  const floor = (
    id: number,
    type: number,
    name: string,
    subheading: string,
    fields: Partial<Floor>,
  ) => {
    // The defaults describe a floor that leads on to everything of its kind and has no items.
    // `fields` is spread last and wins, so a floor that should open its own selection passes
    // `show_more_url: 1`, as floors 2 and 13 do.
    floors[id] = {
      id,
      type,
      name,
      subheading,
      icon: "",
      style_type: 0,
      show_more: 1,
      show_more_url: 2,
      is_first_show: 2,
      details: "",
      item_ids: [],
      ...fields,
    };
  };
  floor(1, 5, "公开课", "免费听，名师直播", { item_ids: [119, 120, 122, 121] });
  // Floor 8 has the same `type` as this one; the two differ in `style_type`, 0 here and 2 there.
  floor(2, 1, "大家都在学", "本周报名最多", {
    show_more_url: 1,
    item_ids: [101, 106, 110, 113, 115, 116, 112, 114],
  });
  floor(3, 10, "跟班学习", "有班主任陪着", { style_type: 1, item_ids: [201, 202, 203, 204] });
  floor(4, 19, "领券中心", "", { item_ids: [1001, 1002, 1003] });
  floor(5, 3, "名师团队", "", { item_ids: [1, 3, 2, 6] });
  floor(6, 21, "三分钟微课", "一次学会一件小事", { item_ids: [501, 502, 503, 504, 505, 506] });
  floor(7, 9, "课程礼包", "组合更划算", { item_ids: [301, 302, 303] });
  floor(8, 1, "冲刺特训", "考前最后一公里", { style_type: 2, item_ids: [104, 107, 109] });
  floor(9, 8, "一对一与小组课", "", { item_ids: [401, 402, 403] });
  floor(10, 20, "模拟考试", "先考一次，再决定怎么学", { item_ids: [901, 902, 903] });
  floor(11, 30, "主题书单", "按兴趣挑一门", { item_ids: [1, 2, 3, 4, 5, 6] });
  floor(12, 17, "电子书", "", { item_ids: [701, 702, 703] });
  floor(13, 7, "学习好物", "", { show_more_url: 1, item_ids: [601, 602, 603] });
  floor(14, 6, "资讯", "", { item_ids: [801, 802, 803, 805] });
  // The text has to keep its line break: `richText` splits there and drops the indent, which
  // yields one paragraph and then the picture, since the second line begins with "! ". Joined into
  // one line, the picture's name would appear as plain text.
  floor(15, 18, "为什么选禾屿", "", {
    is_first_show: 1,
    details: richText(`把课讲明白，把人陪到底。十二年里，四十二万名学员在这里重新开始。
      ! promise.jpg`),
  });
  // Has no items of its own; the picture in `icon` is all that it adds to the defaults.
  floor(16, 31, "小程序", "", { icon: media("mini-program-entry.jpg") });

  const banners: Record<string, Banner> = {};
  const banner = (
    type: number,
    link_type: number,
    link_content: string,
    campus_ids: number[] = [],
  ) => {
    // Ids run from 1 without gaps, and the id is also part of the picture's name, so the third
    // call shows `banner-3.jpg`. A banner put in between moves the ids and pictures of those after
    // it.
    const id = Object.keys(banners).length + 1;
    banners[id] = {
      id,
      type,
      banner_img: media(`banner-${id}.jpg`),
      link_type,
      link_content,
      campus_ids,
    };
  };
  // `link_content` is text even where it holds an id: link type 2 with "101" leads to course 101.
  banner(1, 2, "101");
  banner(1, 7, "202");
  banner(1, 2, "113", [1, 2]);
  banner(1, 2, "115", [4, 5]);
  // The one banner of the exam home; it leads to news 801.
  banner(2, 3, "801");

  const tabs: Record<string, Tab> = {};
  // One `icon` word gives both pictures: "home" becomes `tab-home.png` and `tab-home-on.png`.
  const tab = (name: string, url: string, icon: string) => {
    const id = Object.keys(tabs).length + 1;
    const nav_img = media(`tab-${icon}.png`);
    tabs[id] = {
      id,
      name,
      url,
      is_outer: 2,
      nav_img,
      nav_img_checked: media(`tab-${icon}-on.png`),
    };
  };
  tab("首页", "Index", "home");
  tab("选课", "CourseClassify", "course");
  tab("学习", "MyCourse", "study");
  tab("题库", "Practise", "practice");
  tab("我的", "Person", "me");
  /** With text under every icon; the three other styles of the app's tab bar are not chosen. */
  const tabStyles = { 1: { check: 1 }, 2: { check: 0 }, 3: { check: 0 }, 4: { check: 0 } };

  const entrances: Record<string, Entrance> = {};
  const entrance = (name: string, url: string, icon: string) => {
    const id = Object.keys(entrances).length + 1;
    // `value` repeats the id as text, so the first entrance has id 1 and value "1".
    entrances[id] = {
      id,
      name,
      url,
      is_outer: 2,
      nav_img: media(`nav-${icon}.png`),
      value: String(id),
    };
  };
  entrance("全部课程", "Course", "course");
  entrance("拼团", "Group", "group");
  entrance("跟班学", "Classes", "class");
  entrance("名师", "ShowTeachers", "teacher");
  entrance("圈子", "Community", "circle");
  entrance("模考", "Test", "exam");
  entrance("文库", "Library", "library");
  entrance("好物", "GoodsList", "goods");
  entrance("签到", "Sign", "sign");
  entrance("会员", "Vip", "vip");

  const miniPrograms: Record<string, MiniProgram> = {};
  const program = (
    wechat_name: string,
    wechat_abstract: string,
    user_count: number,
    wechat_path: string,
  ) => {
    const id = Object.keys(miniPrograms).length + 1;
    const wechat_img = media(`mini-${id}.png`);
    // All mini programs share this account; what tells them apart for opening is `wechat_path`.
    const wechat_user_name = "gh_5d3e0b7c91af";
    miniPrograms[id] = {
      id,
      wechat_name,
      wechat_abstract,
      wechat_img,
      user_count,
      wechat_user_name,
      wechat_path,
    };
  };
  program("禾屿每日一题", "每天早上八点一道题，三分钟做完就去上班。", 48210, "pages/daily/index");
  program("禾屿背单词", "考研英语核心词，按遗忘曲线安排复习。", 31560, "pages/words/index");
  program("错题拍拍", "拍下错题，自动归到对应的知识点。", 12740, "pages/mistake/index");
  program("考试日历", "报名、缴费、打印准考证，到点提醒你。", 86305, "pages/calendar/index");

  const bookFloors: Record<string, BookFloor> = {};
  // `floor_name` serves as the card's title as well. The banner list holds one picture named after
  // the id unless `fields` brings another list, which then replaces it whole.
  const books = (floor_name: string, course_ids: number[], fields: Partial<BookFloor> = {}) => {
    const id = Object.keys(bookFloors).length + 1;
    bookFloors[id] = {
      id,
      title: floor_name,
      card_wap_img: media(`book-${id}.jpg`),
      banners: [media(`book-floor-${id}.jpg`)],
      is_answer: 0,
      tiny_link: "",
      is_applet: 0,
      app_id: "",
      app_secret: "",
      is_good: 0,
      floor_name,
      course_ids,
      goods_ids: [],
      ...fields,
    };
  };
  // These three are building blocks to be spread into a card. Each sets a switch together with the
  // fields that belong to it, so a card cannot get `is_good: 1` without its goods.
  const answers = { is_answer: 1, tiny_link: media("service.html") };
  // `app_secret` carries the path of a page here, the same one as the first mini program has, and
  // `app_id` carries the account.
  const checkIns = { is_applet: 1, app_id: "gh_5d3e0b7c91af", app_secret: "pages/daily/index" };
  const goods = (...goods_ids: number[]) => ({ is_good: 1, goods_ids });
  // The card with everything: answers, studying together, goods and three banners. Its parts touch
  // different fields, so their order does not matter.
  books("会计入门", [101, 102, 103, 119], {
    ...answers,
    ...checkIns,
    ...goods(601, 602, 604),
    banners: ["1", "1-2", "1-3"].map((name) => media(`book-floor-${name}.jpg`)),
  });
  books("上岸计划", [106, 107, 121], { ...answers, ...goods(602, 603) });
  books("少加点班", [110, 111, 122], answers);
  books("站上讲台", [104, 105, 117, 120], goods(602));
  books("照顾家人", [116]);
  // The bare case, with neither courses nor banners. Six calls make ids 1 to 6, the numbers that
  // floor 11 lists.
  books("考研路上", [], { banners: [] });

  return { floors, banners, tabs, tabStyles, entrances, miniPrograms, bookFloors };
}
