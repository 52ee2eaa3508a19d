/*
 * Builds the circles with their boards, the staff, and the posts with their comments and
 * collections. Circles, posts and comments get their ids from the order of the calls, while boards
 * and staff have fixed ones, and posts refer to all of these by number. So the order of the calls
 * is part of the data: a new circle or post belongs at the end, or the numbers written elsewhere
 * point to something else. Comments are given inside their post and stored in a table of their
 * own.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

/** The circles of the school, what is written in them, and what others say about it. */

export interface Circle {
  id: number;
  name: string;
  image: string;
  introduction: string;
  announcement: string;
  /** Stands in the strip of the front page. */
  is_hot: boolean;
  /**
   * Ids of the boards that are open here. It may be empty, as for the eighth circle.
   */
  plate_ids: number[];
  /**
   * Learners with an id of their own; `others` counts people beyond them, so the two have to be
   * added for the full number.
   */
  member_ids: number[];
  /** How many more have joined. */
  others: number;
}

/** A board. Those of the classes are the same for every class. */
export interface Plate {
  id: number;
  name: string;
  /**
   * Set by `plate` from the id: above 10 it is a board of the classes.
   */
  is_class: boolean;
  who_can_post: string[];
  who_can_reply_post: string[];
  who_can_reply_comment: string[];
}

/** Somebody who works for the school and writes there. */
export interface Staff {
  id: number;
  nickname: string;
  avatar: string;
  /** 2 a teacher, 3 an assistant, 4 the school itself, 5 a head teacher. */
  user_type: number;
}

export interface Post {
  id: number;
  /** A circle, or the class whose circle it is. */
  group_id: number;
  /**
   * One of the boards of the circle, or 0 where the circle has none.
   */
  plate_id: number;
  /** A learner or one of the staff. */
  user_id: number;
  /**
   * May be empty, as in the class posts; then `content` is all there is to show.
   */
  title: string;
  content: string;
  /** Paths of pictures, or of one film. */
  resources: string[];
  /**
   * 1 for pictures, 2 for a film. A post without either has 1 as well, so `resources` must be
   * checked for being empty.
   */
  resource_type: number;
  is_top: boolean;
  is_fine: boolean;
  click_num: number;
  liker_ids: number[];
  created_at: number;
}

export interface PostComment {
  id: number;
  post_id: number;
  user_id: number;
  /** The comment that it answers, or 0. */
  reply_id: number;
  content: string;
  /** The comment appears at this time. */
  created_at: number;
}

const PICTURES = 1;
const FILM = 2;

/**
 * Staff ids start at 901, far from the learners' 1 to 10, because `user_id` holds either kind and
 * nothing else in a post tells which it is.
 */
const OFFICIAL = 901;
const SHEN = 902;
const ZHOU = 903;
const ASSISTANT = 904;
const HEAD_TEACHER = 905;

/**
 * What a post may have besides its text. `write` turns these short names into the fields of `Post`
 * and fills in what is left out.
 */
interface More {
  pictures?: string[];
  film?: string;
  top?: boolean;
  fine?: boolean;
  views?: number;
  likes?: number[];
  /** Who says what, and perhaps in answer to which of these comments, from 1 on. */
  comments?: [user: number, content: string, answers?: number][];
}

export function communityData(clock: Clock) {
  const circles: Record<string, Circle> = {};
  // Ids and pictures are left out of the type because both follow from the count: the first call
  // gives circle 1 with `circle-1.jpg`. The posts below name their circle by this number.
  const circle = (fields: Omit<Circle, "id" | "image">) => {
    const id = Object.keys(circles).length + 1;
    circles[id] = { id, image: media(`circle-${id}.jpg`), ...fields };
  };
  circle({
    name: "初级会计上岸小组",
    introduction:
      "一起备考初级会计的人都在这里。\n每天一道分录题，每周一次串讲，不懂就问，懂了就教。我们不比谁学得快，只比谁没有停下来。",
    announcement: "本周六晚八点，沈老师在圈子里答疑，请提前把题目贴在“答疑互助”。",
    is_hot: true,
    plate_ids: [1, 2, 3, 4],
    member_ids: [1, 2, 4, 5, 6, 8],
    others: 12840,
  });
  circle({
    name: "教资互助站",
    introduction: "笔试、面试、试讲，把你的教案放上来，大家帮你听。",
    announcement: "面试报名还有九天截止。",
    is_hot: true,
    plate_ids: [1, 2, 5],
    member_ids: [1, 3, 7, 10],
    others: 5320,
  });
  circle({
    name: "公考晨读会",
    introduction: "每天早上六点半，一篇评论，一段摘抄，一句自己的话。",
    announcement: "",
    is_hot: true,
    plate_ids: [1, 3],
    member_ids: [2, 5, 9],
    others: 2207,
  });
  circle({
    name: "早起打卡联盟",
    introduction: "把闹钟调早一刻钟。",
    announcement: "连续七天打卡的同学，可以找小禾领一张书签。",
    is_hot: true,
    plate_ids: [3],
    member_ids: [1, 4, 6, 9, 10],
    others: 874,
  });
  circle({
    name: "代码与咖啡",
    introduction: "写给不是程序员的人：用几行代码，把重复的活儿交给电脑。",
    announcement: "发代码请截图或贴文字，不要发压缩包。",
    is_hot: true,
    plate_ids: [1, 2],
    member_ids: [4, 7],
    others: 1466,
  });
  circle({
    name: "手机拍日常",
    introduction: "不聊器材，只聊光。",
    announcement: "",
    is_hot: false,
    plate_ids: [1],
    member_ids: [2, 8, 10],
    others: 391,
  });
  circle({
    name: "考研夜航（英语一与政治，欢迎二战同学）",
    introduction: "晚上十点到十二点，开着灯，各学各的。",
    announcement: "请不要在圈子里买卖资料。",
    is_hot: false,
    plate_ids: [1, 2, 5],
    member_ids: [5, 6],
    others: 3018,
  });
  // The bare case: no introduction, announcement or boards, and a single member.
  circle({
    name: "小城备考人",
    introduction: "",
    announcement: "",
    is_hot: false,
    plate_ids: [],
    member_ids: [3],
    others: 0,
  });

  const all = ["admin", "teacher", "student"];
  // Everybody may do everything unless `fields` narrows it. Boards without limits share the one
  // array `all`, so a change in place would reach each of them.
  const plate = (id: number, name: string, fields: Partial<Plate> = {}): Plate => ({
    ...{ id, name, is_class: id > 10 },
    ...{ who_can_post: all, who_can_reply_post: all, who_can_reply_comment: all },
    ...fields,
  });
  const staffOnly = ["admin", "teacher"];
  // The keys repeat the ids given to `plate`. The limits are separate: on board 5 everybody may
  // post and answer a post, but only staff may answer a comment.
  const plates: Record<string, Plate> = {
    1: plate(1, "经验分享"),
    2: plate(2, "答疑互助"),
    3: plate(3, "打卡日记"),
    4: plate(4, "官方通知", {
      who_can_post: staffOnly,
      who_can_reply_post: staffOnly,
      who_can_reply_comment: staffOnly,
    }),
    5: plate(5, "资料交换", { who_can_reply_comment: staffOnly }),
    11: plate(11, "课堂笔记"),
    12: plate(12, "作业讨论"),
    13: plate(13, "班主任说", { who_can_post: staffOnly }),
  };

  const person = (id: number, nickname: string, picture: string, user_type: number): Staff => ({
    ...{ id, nickname, avatar: media(picture), user_type },
  });
  const staff: Record<string, Staff> = {
    [OFFICIAL]: person(OFFICIAL, "禾屿学堂", "logo.png", 4),
    [SHEN]: person(SHEN, "沈知秋", "teacher-1-avatar.jpg", 2),
    [ZHOU]: person(ZHOU, "周砚", "teacher-2-avatar.jpg", 2),
    [ASSISTANT]: person(ASSISTANT, "小禾助教", "teacher-4-avatar.jpg", 3),
    [HEAD_TEACHER]: person(HEAD_TEACHER, "周晓棠", "head-teacher-avatar.jpg", 5),
  };

  const posts: Record<string, Post> = {};
  const postComments: Record<string, PostComment> = {};
  // Stores one post and its comments. The first two tuples say where and by whom, then when, with
  // days counted from today. The rest is optional, with 120 views and no likes as defaults.
  const write = (
    [group_id, plate_id, user_id]: [group: number, plate: number, user: number],
    [days, time]: [days: number, time: string],
    title: string,
    content: string,
    { pictures = [], film, views = 120, likes = [], comments = [], ...more }: More = {},
  ) => {
    const id = Object.keys(posts).length + 1;
    const created_at = clock.past(days, time);
    // A film wins over pictures: if both were given, the pictures would be dropped. Either way
    // each file name goes through `media`.
    posts[id] = {
      ...{ id, group_id, plate_id, user_id, title, content, created_at },
      resources: (film ? [film] : pictures).map(media),
      resource_type: film ? FILM : PICTURES,
      is_top: Boolean(more.top),
      is_fine: Boolean(more.fine),
      click_num: views,
      liker_ids: likes,
    };
    // How many comments there are before this post. It is read before the loop, since the loop
    // adds to the table and the base must stay the same for the whole post.
    const first = Object.keys(postComments).length;
    // Comments follow the post at even steps of 840, so the third comes 2520 after it. None is set
    // later than `clock.now`; under a very recent post several may therefore share that time.
    for (const [index, [author, text, answers]] of comments.entries()) {
      // Turns the numbering inside a post into ids for the whole table. The fifth post starts with
      // `first` at 7, so its comments become 8 and 9, and the second, which answers 1, gets
      // `reply_id` 7 + 1 = 8. Without `answers` it is 0.
      postComments[first + index + 1] = {
        id: first + index + 1,
        post_id: id,
        user_id: author,
        reply_id: answers ? first + answers : 0,
        content: text,
        created_at: Math.min(created_at + (index + 1) * 840, clock.now),
      };
    }
  };

  write(
    [1, 4, OFFICIAL],
    [-2, "09:00"],
    "发帖之前，请先看这三条",
    "一、提问时把题目和你的想法一起贴出来，只有题目的帖子很难得到回答。\n二、别人的经验帖请点赞再收藏，作者会看见。\n三、不要留手机号，也不要买卖资料。圈子里所有的老师都只在这里答疑，不会私下收费。",
    { top: true, views: 20391, likes: [1, 2, 4, 5, 6, 8, 9, 10] },
  );
  // The third comment answers the second. As the post before has no comments, the numbers here
  // happen to be the same as the final ids.
  write(
    [1, 1, 5],
    [-1, "22:16"],
    "从 38 分到 91 分，我只改了一个习惯",
    "第一次模考 38 分，我把错题整本抄了一遍，第二次 41 分。\n后来沈老师说：别抄题，抄“我当时以为”。于是错题本变成了三栏：我当时以为、其实是、下次看到什么就想起来。\n写了四十天，昨天 91 分。照片是其中一页，字丑别笑。",
    {
      pictures: ["snap-notes.jpg"],
      fine: true,
      views: 8642,
      likes: [1, 2, 4, 6, 7, 8],
      comments: [
        [SHEN, "“我当时以为”这一栏，比答案值钱。"],
        [2, "求问四十天是每天都写吗，还是只写错的那天？"],
        [5, "只写错的那天，不过基本每天都错……", 2],
        [1, "已经画好三栏了，明天开始。"],
      ],
    },
  );
  write(
    [4, 3, 6],
    [0, "00:20"],
    "早起第 21 天",
    "今天的光是从窗帘缝里进来的。背了两页经济法，煮了一个鸡蛋。",
    {
      pictures: ["snap-lamp.jpg", "snap-tea.jpg", "snap-books.jpg", "snap-brush.jpg"],
      views: 316,
      likes: [1, 9],
      comments: [[10, "鸡蛋也算打卡内容，认可。"]],
    },
  );
  write(
    [2, 1, 7],
    [-1, "19:42"],
    "试讲只有十分钟，我是这样分的",
    "导入一分半，新授六分钟，练习一分半，小结一分钟。最重要的是：新授的六分钟里，至少让“学生”说三次话。\n视频是我第三遍练习，忘词的地方请忽略。",
    {
      film: "lesson-12.mp4",
      fine: true,
      views: 4310,
      likes: [3, 10],
      comments: [
        [HEAD_TEACHER, "手势很自然。小结可以再慢一点，让评委有时间点头。"],
        [10, "请问板书是提前写好一部分吗？"],
      ],
    },
  );
  write(
    [5, 1, 4],
    [-2, "12:08"],
    "用二十行代码，把三十张排班表合成了一张",
    "以前每周五下午都在复制粘贴。现在：打开文件夹，敲一下回车，喝口咖啡。\n代码在图里，不懂编程也能照着改：把第三行换成你自己的文件夹就行。",
    {
      pictures: ["snap-code.jpg"],
      views: 5127,
      likes: [7, 1, 2],
      comments: [
        [7, "第 12 行如果遇到同名的人怎么办？"],
        [4, "加工号。我也是合并错了才发现的。", 1],
      ],
    },
  );
  write(
    [1, 2, 2],
    [0, "00:05"],
    "固定资产折旧，当月买的当月要不要提？",
    "教材说当月增加的当月不提，下月开始提。那如果是一号买的呢？也不提吗？感觉白用了一个月。",
    {
      views: 88,
      comments: [
        [SHEN, "一号买的也不提。反过来，当月减少的当月照提，正好扯平。"],
        [2, "懂了！像坐公交，上车那站不算，下车那站算。", 1],
      ],
    },
  );
  write(
    [3, 3, 9],
    [-1, "06:31"],
    "晨读摘抄｜把小事做到让人放心",
    "今天的评论讲基层治理，我抄了一句：“把小事做到让人放心，就是大事。”\n我自己的话：考试也是，先把会的题做到让自己放心。",
    { views: 402, likes: [2, 5] },
  );
  write(
    [3, 1, ZHOU],
    [-3, "20:00"],
    "资料分析：先看选项，再动笔",
    "选项差得远，估算；选项差得近，才精算。图里是最近十年省考的选项差距，你会发现一大半的题根本不用算完。\n明晚我带大家练二十道，计时。",
    {
      pictures: ["question-chart.png", "snap-essay.jpg", "snap-table.jpg"],
      fine: true,
      views: 9204,
      likes: [2, 5, 9, 1],
      comments: [[9, "原来我一直在做不用做的计算。"]],
    },
  );
  write(
    [6, 1, 8],
    [-4, "17:55"],
    "傍晚六点的桌子",
    "没有滤镜。把手机贴在玻璃上，等一辆车开过去。",
    {
      pictures: ["snap-desk.jpg"],
      views: 733,
      likes: [10, 2],
    },
  );
  write(
    [2, 5, 10],
    [-5, "21:30"],
    "面试结构化 120 题，我整理成了卡片",
    "正面是题，背面只写三个关键词。九张样张放在图里，想要全部的在下面说一声，我传到资料库。",
    {
      pictures: [
        "snap-board.jpg",
        "snap-notes.jpg",
        "snap-books.jpg",
        "snap-brush.jpg",
        "snap-lamp.jpg",
        "snap-table.jpg",
        "snap-essay.jpg",
        "snap-desk.jpg",
        "snap-tea.jpg",
      ],
      views: 2980,
      likes: [1, 3, 7],
      comments: [
        [1, "想要！谢谢学姐。"],
        [3, "同求。"],
      ],
    },
  );
  write([7, 1, 5], [-6, "23:48"], "", "灯还亮着的举手。", {
    views: 156,
    likes: [6],
    comments: [[6, "🙋"]],
  });
  write(
    [1, 3, 1],
    [-3, "22:02"],
    "第 12 天：终于分清了资产和费用",
    "奶茶店买封口机是资产，买吸管是费用。写下来就不会忘了。",
    {
      pictures: ["snap-tea.jpg", "question-account.png"],
      views: 207,
      likes: [5, 6, 2],
      comments: [
        [ASSISTANT, "例子举得真好，明天的分录题就用它了。"],
        [1, "哈哈哈荣幸", 1],
      ],
    },
  );
  write(
    [4, 3, 10],
    [-7, "06:05"],
    "闹钟放在厨房，是我今年最好的决定",
    "走过去关掉它，顺手把水烧上，人就醒了。",
    { views: 611, likes: [1, 4, 6, 9] },
  );
  // The board is 0 because circle 8 has none.
  write(
    [8, 0, 3],
    [-20, "20:20"],
    "县城没有自习室，你们都在哪里学？",
    "图书馆五点半关门，家里有两个孩子。我现在在单位的楼梯间，灯是声控的，每隔一分钟要拍一下手。",
    {
      views: 1893,
      likes: [1, 2, 4, 5, 6, 7, 8, 9, 10],
      comments: [
        [6, "可以买一个磁吸的小灯，贴在扶手上。"],
        [8, "快递站晚上没人，老板让我用他的桌子。"],
      ],
    },
  );
  // More than a year old, so its date falls in an earlier year than today's or close to it.
  write(
    [1, 1, 6],
    [-400, "10:10"],
    "在收银台站了十一年，今天报了初级会计",
    "现在连借和贷都分不清。先把这一天记在这里，明年再回来看。\n谢谢每一个愿意回答我的人。",
    { pictures: ["news-803.jpg"], views: 15320, likes: [1, 2, 4, 5, 8] },
  );

  // From here on the group is a class: 205 and 204 are ids from `bundles.ts`, and the boards are
  // those from 11 to 13.
  write(
    [205, 13, HEAD_TEACHER],
    [-1, "18:10"],
    "",
    "试讲日上台的同学：九点抽题，二十分钟备课，上台十分钟。没有轮到的同学也请来，听别人讲比自己讲学得更多。",
    { top: true, views: 64, likes: [1, 7], comments: [[7, "收到！"]] },
  );
  write(
    [205, 11, 7],
    [-1, "21:15"],
    "",
    "“板书的四种布局”的笔记。宋老师说板书只留三样东西：课题、线索、学生说的话。",
    { pictures: ["snap-board.jpg", "snap-notes.jpg"], views: 41, likes: [1] },
  );
  write(
    [205, 12, 1],
    [-2, "20:40"],
    "",
    "《背影》的导入我写了两版，一版放照片，一版直接读一句话。大家觉得哪一版好？",
    {
      views: 38,
      comments: [
        [10, "读一句话那版，安静下来的那一秒很有力量。"],
        [HEAD_TEACHER, "试讲日两版都试试，让全班投票。"],
      ],
    },
  );
  write([204, 12, 4], [-8, "19:00"], "", "透视表那题有人做出来了吗？", { views: 12 });

  // `post_id` counts the calls of `write`: 5 is the post about the twenty lines of code, 8 the one
  // about data analysis. Each is collected within an hour of being written, so moving those posts
  // in time or order means changing these entries too.
  const collections = {
    1: { id: 1, learner_id: 1, post_id: 5, created_at: clock.at(-2, "13:00") },
    2: { id: 2, learner_id: 1, post_id: 8, created_at: clock.at(-3, "21:00") },
  } as Record<string, { id: number; learner_id: number; post_id: number; created_at: number }>;
  return {
    circles,
    plates,
    staff,
    posts,
    postComments,
    collections,
  };
}
