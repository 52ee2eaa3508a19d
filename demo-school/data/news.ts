import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

export interface Article {
  id: number;
  title: string;
  classify_id: number;
  thumb_img: string;
  description: string;
  content: string;
  from: string;
  created_at: number;
  click_rate: number;
  like_sum: number;
  comment_num: number;
}

export function newsData(clock: Clock) {
  const articleClasses: Record<string, { id: number; name: string }> = {
    1: { id: 1, name: "考试动态" },
    2: { id: 2, name: "学习方法" },
    3: { id: 3, name: "学员故事" },
    4: { id: 4, name: "学校公告" },
  };
  const articles: Record<string, Article> = {};
  const add = (
    id: number,
    classify_id: number,
    title: string,
    numbers: [daysAgo: number, views: number, likes: number, comments: number],
    content: string,
  ) => {
    const [daysAgo, click_rate, like_sum, comment_num] = numbers;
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
      comment_num,
    };
  };
  add(
    801,
    1,
    "初级会计报名本月开始，这五件事先准备好",
    [1, 12840, 326, 0],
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
    [3, 9260, 512, 0],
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
    [6, 15320, 1240, 0],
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
    [9, 4310, 58, 0],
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
    [12, 7640, 402, 0],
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
    [15, 11090, 873, 0],
    `
    小赵在一家医院做行政。每周五，科室八个人要花一下午把三十多张排班表合并成一张。
    学到第二周的“读写文件”，他试着写了一个脚本。第一次运行，报错；第二次，把两个同名的医生合并成了一个人；第三次，成了。
    # 三十行代码
    脚本不长，加上注释三十行。他把代码贴在学习群里，顾老师帮忙改掉了两处隐患。
    现在每周五下午三点，全科室会准时听见他敲一下回车。`,
  );
  return {
    articles,
    articleClasses,
    articleLikes: {} as Record<string, { learner_id: number; article_id: number }>,
  };
}
