/*
 * Builds the articles of the school's news, their categories and their comment threads, as records
 * keyed by id. One helper stores an article and derives its picture, summary and time of day from
 * its id and text; a second stores a comment and dates it from its article. The articles therefore
 * have to be in place before the first comment is added. Comments are numbered in the order of the
 * calls, and a reply names the id that an earlier call returned. Likes start empty, and a new call
 * of `newsData` builds new records, so changes to one result don't reach another.
 */
import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

export interface Article {
  id: number;
  /**
   * A key of `articleClasses`, such as 2 for 学习方法.
   */
  title: string;
  classify_id: number;
  thumb_img: string;
  /**
   * The first line of the text, without a heading mark.
   */
  description: string;
  content: string;
  from: string;
  created_at: number;
  click_rate: number;
  like_sum: number;
}

export interface ArticleComment {
  id: number;
  article_id: number;
  learner_id: number;
  /** The comment or reply that it answers, or 0. */
  parent_id: number;
  content: string;
  is_top: boolean;
  /** The comment appears at this time. */
  created_at: number;
}

export function newsData(clock: Clock) {
  // The articles below name these keys as plain numbers, so a category that gets another id needs
  // the same change in its articles.
  const articleClasses: Record<string, { id: number; name: string }> = {
    1: { id: 1, name: "考试动态" },
    2: { id: 2, name: "学习方法" },
    3: { id: 3, name: "学员故事" },
    4: { id: 4, name: "学校公告" },
  };
  const articles: Record<string, Article> = {};
  // Stores an article under its id, so a second call with the same id would replace the first.
  const add = (
    id: number,
    classify_id: number,
    title: string,
    numbers: [daysAgo: number, views: number, likes: number],
    content: string,
  ) => {
    const [daysAgo, click_rate, like_sum] = numbers;
    // The text begins with a line break, so it is trimmed before its first line becomes the
    // description; otherwise that would be empty. The description doesn't pass through `richText`,
    // which is why a leading "# " is cut off here. The hour is 8 plus the remainder of the id
    // divided by 9, which keeps it between 8:30 and 16:30: 801 leaves 0 and gets 8:30, 809 leaves
    // 8 and gets 16:30.
    articles[id] = {
      id,
      title,
      classify_id,
      thumb_img: media(`news-${id}.jpg`),
      description: content.trim().split("\n")[0]?.replace(/^# /, "") ?? "",
      content: richText(content),
      from: "禾屿学堂",
      created_at: clock.at(-daysAgo, `${8 + (id % 9)}:30`),
      click_rate,
      like_sum,
    };
  };
  // The tuple reads as one day ago, 12840 views and 326 likes. Because the age is relative, the
  // article stays a day old whatever date the clock gives.
  add(
    801,
    1,
    "初级会计报名本月开始，这五件事先准备好",
    [1, 12840, 326],
    `
    一年一次的初级会计报名窗口只开放二十天左右。每年都有人因为照片不合格、学历信息没核验而错过，今天把要准备的东西一次说清。
    # 一、证件照
    白底、近三个月内拍摄、文件小于 30 KB。手机拍的照片也可以，但要先用官方审核工具处理一遍，别直接上传。
    # 二、学历信息
    2002 年以后的毕业证一般能在线核验。更早的证书需要人工审核，请至少提前一周提交。
    # 三、考试地点
    在校生选学籍所在地，在职人员选工作单位或户籍所在地。考点按报名先后分配，越早报越近。
    ! news-801.jpg
    # 四、缴费
    提交信息不等于报名成功，缴费后才算。付完款请截图保存。
    # 五、留一个常用手机号
    准考证打印、成绩查询都靠它。报名路上有任何问题，可以在“我的—在线客服”里找到我们。`,
  );
  add(
    802,
    2,
    "每天只有四十分钟，怎么学完一门课",
    [3, 9260, 512],
    `
    工作、通勤、家务之后，留给自己的时间常常只剩四十分钟。好消息是，四十分钟足够了，前提是把它用在对的地方。
    # 前五分钟：回忆
    不翻书，先写下昨天学了什么。写不出来的部分，就是今天要补的部分。
    # 中间二十五分钟：只学一节
    一节课看完就停，不要贪多。遇到听不懂的地方做个记号，先往下走。
    # 最后十分钟：做三道题
    三道就好，做错了把原因写成一句话。三个月后，你会有一本只属于自己的错题本。
    坚持不下去的时候，把目标降到十分钟。打开课本，就已经赢过昨天。`,
  );
  add(
    803,
    3,
    "从收银台到财务室：陈姐的四百天",
    [6, 15320, 1240],
    `
    陈姐今年四十三岁，在超市收银台站了十一年。去年冬天，她在下班路上报了初级会计。
    “一开始连资产和负债都分不清，”她笑着说，“沈老师说，你就当自己开了一家店。我收了十一年的钱，这个我懂。”
    # 凌晨四点半的灯
    她把学习时间放在早上。四点半起床，学到六点，做早饭，送孩子，上班。错题抄在过期的促销海报背面，攒了厚厚一沓。
    ! news-803.jpg
    # 第二次才通过
    第一年差了三分。她没有告诉家里人，第二天照常四点半起床。今年五月，两科都过了。
    现在她在同一家超市的财务室上班，窗户正对着从前的收银台。“偶尔忙不过来，我还会下去帮忙，手没生。”`,
  );
  add(
    804,
    4,
    "假期直播课调整通知",
    [9, 4310, 58],
    `
    各位同学：下周假期期间，直播课暂停七天，录播课程照常学习。
    # 补课安排
    停掉的直播顺延一周，有效期自动延长七天，不需要申请。
    # 答疑时间
    假期每天 10:00 至 18:00 有值班老师在线。祝大家假期愉快，也别忘了每天翻两页书。`,
  );
  add(
    805,
    2,
    "申论八十分的卷面长什么样",
    [12, 7640, 402],
    `
    我们征得三位学员同意，公开他们的作文原稿。三份卷面风格不同，却有四个共同点。
    # 第一眼：段落清楚
    五到六段，每段开头都有一句能独立成立的话。阅卷老师两分钟就能看完你的思路。
    # 第二眼：例子具体
    不说“某地大力推进”，而说“把办事窗口从二十一个减到三个”。
    # 第三眼：对策有主语
    谁来做，做什么，做到什么程度。
    # 第四眼：不涂改
    想好再写，比写得快更省时间。`,
  );
  add(
    806,
    3,
    "他用三十行代码，让全科室提前一小时下班",
    [15, 11090, 873],
    `
    小何在一家医院做行政。每周五，科室八个人要花一下午把三十多张排班表合并成一张。
    学到第二周的“读写文件”，他试着写了一个脚本。第一次运行，报错；第二次，把两个同名的医生合并成了一个人；第三次，成了。
    # 三十行代码
    脚本不长，加上注释三十行。他把代码贴在学习群里，顾老师帮忙改掉了两处隐患。
    现在每周五下午三点，全科室会准时听见他敲一下回车。`,
  );
  add(
    807,
    1,
    "省考公告出了：先看这四行，再决定报哪里",
    [18, 20418, 688],
    `
    公告有一百四十页，职位表有两千多行。别从第一行看起，先看下面四处。
    # 报名时间
    只有六天，最后一天下午常常登不上。请把第三天当成最后一天。
    # 专业要求
    以毕业证上的全称为准。差一个字，就打电话问，不要猜。
    # 服务年限
    “本县最低服务五年”写在备注栏的末尾，很多人到签字那天才看见。
    # 去年的分数
    看进面最低分，也看招几个人。招一个人的岗位，分数每年都在跳。`,
  );
  add(
    808,
    2,
    "一部手机，怎么拍好一节试讲课",
    [22, 6105, 230],
    `
    录下来，是练试讲最省钱的办法。先看一段示范，再看怎么做。
    ! lesson-12.mp4
    # 手机放在哪里
    放在第三排课桌上，用两本书夹住。高度和坐着的评委一样。
    # 看三遍
    第一遍关掉声音，只看手；第二遍不看画面，只听有没有“然后”；第三遍才完整地看。`,
  );
  add(
    809,
    4,
    "滨江校区搬家了，走路多三分钟，多一间自习室",
    [26, 3988, 97],
    `
    新教室在同一条路上，往东走三分钟。多出来的一间没有讲台，只有三十二盏台灯。
    # 开放时间
    每天 8:00 至 22:30，学员凭姓名进入，不用预约。
    # 怎么来
    地铁六号线江陵路站 C 口，出站左转，看见一棵很大的樟树就到了。`,
  );
  add(
    810,
    3,
    "夜班护士的早晨",
    [31, 8820, 561],
    `
    小鹿在急诊科上了四年夜班。早上八点下班，别人往地铁里挤，她往外走。
    “回家先不睡，学一个小时健康管理师。不是自律，是下了夜班的人，需要一件属于自己的事。”
    # 半年以后
    她现在在社区做慢病随访，白天上班。走的那天，同事们送了她一盏台灯。`,
  );
  add(
    811,
    2,
    "简历只留一页：删掉这七样，面试官会感谢你",
    [40, 9971, 377],
    `
    招聘的人看一份简历平均用八秒。
    # 可以删掉的
    身高体重、政治面貌（除非要求）、小学经历、“精通办公软件”、自我评价里的形容词、与岗位无关的兼职、第二页。
    # 应该留下的
    三件你做成的事，每件一句话，每句话一个数字。`,
  );

  const articleComments: Record<string, ArticleComment> = {};
  /** Gives the comment's id, which an answer names. */
  const say = (article_id: number, learner_id: number, content: string, parent_id = 0) => {
    // Counting gives 1, 2, 3 and so on without gaps, as nothing is removed while the data is
    // built. The count runs across articles: 801 takes 1 to 10, so the first comment on 803 is 11.
    const id = Object.keys(articleComments).length + 1;
    // Adds 1260 for each id, so later calls get later times within an article, and a reply comes
    // after what it answers. Comment 2 on article 801 is dated 2520 after the article. An unknown
    // article would count as time 0.
    const created_at = (articles[article_id]?.created_at ?? 0) + id * 1260;
    const fresh = { is_top: false, created_at };
    articleComments[id] = { id, article_id, learner_id, parent_id, content, ...fresh };
    return id;
  };
  // The ids of comments that get answers are kept in variables, so that inserting a comment above
  // doesn't break the threads. A reply can itself be answered, as `tool` is.
  const photo = say(801, 6, "照片 30 KB 怎么压？我试了三个软件都糊了。");
  const tool = say(801, 4, "用官方的审核工具，它会自己压，别用修图软件。", photo);
  say(801, 6, "成功了！原来要先裁成白底。", tool);
  say(801, 9, "手机拍的也能过，我去年就是。", photo);
  say(801, 2, "在职的可以选户籍所在地吗？", photo);
  const place = say(801, 1, "老家和工作的城市不是一个省，选哪边领证方便？");
  say(801, 8, "选工作地，领证要本人去。", place);
  say(801, 7, "已缴费，截图保存，感谢提醒。");
  say(801, 5, "每年都有人错过，今年不能是我。");
  // `say` returns the id, with which the stored object is fetched again. Setting `is_top` on that
  // object changes the record itself; the check is there because a lookup by key may give
  // undefined.
  const pinned = articleComments[say(801, 10, "学历核验真的要提前，我的等了六天。")];
  if (pinned) pinned.is_top = true;
  const chen = say(
    803,
    6,
    "谢谢大家。其实第三天就想放弃，是超市的同事把我的书从垃圾桶里捡了回来。",
  );
  say(803, 8, "陈姐！你是我坚持下去的理由。", chen);
  say(803, 1, "“我收了十一年的钱，这个我懂。”这句话我记住了。", chen);
  say(803, 3, "四十三岁也可以，那我三十九算什么。");
  say(802, 2, "十分钟版本救了我，今天又打开了课本。");
  say(806, 4, "被写进文章了，有点害羞。代码在圈子“代码与咖啡”里。");
  return {
    articles,
    articleComments,
    articleClasses,
    articleLikes: {} as Record<string, { learner_id: number; article_id: number }>,
  };
}
