/*
 * Builds the messages that learner 1 has received and the feedback that this learner has sent. A
 * helper numbers the messages in the order of the calls and derives the hour and the read state
 * from the number and the day, unless a call sets them itself. Some messages repeat data that is
 * kept elsewhere: the reply to the first feedback stands in both maps, with its text and times,
 * and has to be changed in both.
 */
import type { Clock } from "../clock.ts";
import { ANSWERED_COMMENT } from "./courses.ts";
import { media } from "./media.ts";

export interface Message {
  id: number;
  learner_id: number;
  message_classify: string;
  content: string;
  created_at: number;
  /** 0 until read. */
  read_at: number;
  template_id: string;
  course_id: number;
  order_id: number;
  teacher_id: number;
  message_link_title: string;
  /** 1 course, 2 goods, 3 news, 4 address, 5 library. */
  message_link_type: number;
  message_link_content: string;
  /** Replies only: when the learner wrote the text that is answered, and its id. */
  message_link_created_at: number;
  message_link_content_id: number;
  related_content_id: number;
}

/**
 * `reply` is an empty string until somebody has answered, and an object afterwards, so test it
 * before reading its time.
 */
export interface Feedback {
  id: number;
  learner_id: number;
  content: string;
  content_images: string[];
  created_at: number;
  reply: { reply: string; reply_at: number } | "";
}

/** What happened in the first learner's courses. */
const COURSE_NEWS: [days: number, news: string][] = [
  [-20, "您已学完“时间管理：一张清单过一周”的全部课时，记得给老师留下评价。"],
  [-24, "“初级会计实务·零基础精讲班”上传了第二章的讲义。"],
  [-33, "您已学完“Python 零基础入门”的全部课时，记得给老师留下评价。"],
  [-45, "“健康管理师（三级）全程班”报名成功，祝学习顺利！"],
  [-62, "“初级会计实务·零基础精讲班”报名成功，祝学习顺利！"],
  [-69, "“手机摄影入门（2023 版）”已停止更新，学过的课时仍可回看。"],
  [-83, "“Python 零基础入门”新增三段代码示例，可以在课程资料里下载。"],
  [-97, "您已连续学习三十天，获得 200 积分。"],
];

export function messageData(clock: Clock) {
  const messages: Record<string, Message> = {};
  const add = (
    message_classify: string,
    days: number,
    content: string,
    fields: Partial<Message> = {},
  ) => {
    const id = Object.keys(messages).length + 1;
    // The number spreads the messages over the day, from 9:05 to 19:05: message 1 comes at 10:05,
    // message 10 at 19:05, message 11 at 9:05 again.
    const created_at = clock.at(days, `${9 + (id % 11)}:05`);
    // Messages older than four days count as read one hour after they came; those of the last four
    // days are unread. `read_at` uses the derived `created_at`, so a call that sets its own date
    // does not move it and has to pass `read_at` too if it matters.
    messages[id] = {
      id,
      learner_id: 1,
      message_classify,
      content,
      created_at,
      read_at: days < -4 ? created_at + 3600 : 0,
      template_id: "",
      course_id: 0,
      order_id: 0,
      teacher_id: 0,
      message_link_title: "",
      message_link_type: 0,
      message_link_content: "",
      message_link_created_at: 0,
      message_link_content_id: 0,
      related_content_id: 0,
      ...fields,
    };
  };
  add(
    "course",
    -1,
    "您的课程“小学教师资格证·笔试全程班”后天 19:30 直播，记得提前五分钟进入教室。",
    {
      template_id: "live_open_course",
      course_id: 104,
      message_link_title: "查看课程",
      message_link_type: 1,
      message_link_content: "104",
    },
  );
  add("course", -1, "“资料分析速算五法”的回放已上传，可以随时观看。", {
    message_link_title: "去看回放",
    message_link_type: 1,
    message_link_content: "121",
  });
  add("course", -12, "您已连续学习七天，获得 50 积分。");
  // All of these are older than four days and so come out as read. They take ids 4 to 11.
  for (const [days, news] of COURSE_NEWS) add("course", days, news);
  add("contractSchedule", -2, "林若溪老师已确认您的试讲安排，上课地点为线上教室。", {
    teacher_id: 3,
  });
  add("system", -1, "初级会计报名本月开始，报名材料清单已为您整理好。", {
    message_link_title: "初级会计报名前要准备的五件事",
    message_link_type: 3,
    message_link_content: "801",
  });
  add("system", -9, "假期直播课暂停七天，课程有效期自动顺延。", {
    message_link_title: "查看公告",
    message_link_type: 3,
    message_link_content: "804",
  });
  add("system", -2, "新的学习资料已上架，教资与会计的思维导图可以免费下载。", {
    message_link_title: "去资料库看看",
    message_link_type: 5,
  });
  add("system", -6, "学习顾问换到了新的服务台，报考和选课的问题可以直接问。", {
    message_link_title: "联系学习顾问",
    message_link_type: 4,
    message_link_content: media("service.html"),
  });
  // Counted from now instead of a fixed hour, so the order is five minutes into its wait for
  // payment whenever the data is built. The -1 only keeps the message unread.
  add("order", -1, "您有一笔订单还没有付款，再过一会儿就要自动关闭了。", {
    template_id: "order_no_pay",
    order_id: 1,
    created_at: clock.now - 300,
  });
  // Two days back would leave it unread; the explicit time makes it a recent message that has been
  // read.
  add("order", -2, "您购买的“禾屿错题本 活页款”已发货，预计两天后送达。", {
    created_at: clock.at(-2, "16:20"),
    read_at: clock.at(-2, "18:05"),
    message_link_title: "查看商品",
    message_link_type: 2,
    message_link_content: "602",
  });
  add("order", -21, "“小学教师资格证·笔试全程班”报名成功，祝学习顺利！", { course_id: 104 });
  add("oto", -1, "您预约的“试讲一对一”将在三天后 19:00 开始，请准备好教案。", {
    template_id: "oto_before_start",
  });
  add("oto", -1, "林若溪老师给您留言了，点击查看沟通记录。", {
    created_at: clock.at(-1, "21:35"),
    template_id: "oto_connect_new_msg",
    course_id: 1,
    teacher_id: 3,
  });
  add("oto", -6, "下周的约课已开放，热门时段先到先得。", { template_id: "oto_open_next_week" });
  // Answers feedback 1: `related_content_id` is its id, and the linked text and time are those of
  // the feedback. As message 23 it falls on 10:05, the same moment as `reply_at` below, so a
  // message added before it would pull the two apart.
  add("messageComment", -2, "已经修好啦，更新后重新进入课程就能看到目录，谢谢你的反馈！", {
    message_link_content: "用平板看课的时候，课程目录挡住了字幕。",
    message_link_created_at: clock.at(-4, "21:12"),
    related_content_id: 1,
  });
  // `message_link_content_id` is the id of the learner's comment that was answered, shared as a
  // constant with the course data.
  add("courseComment", -5, "能把例子用到自己的工作里，比考高分更让我高兴。继续加油！", {
    message_link_content: "三百个文件名，以前改一下午，现在敲一行就好了。",
    message_link_created_at: clock.at(-7, "22:40"),
    message_link_content_id: ANSWERED_COMMENT,
  });

  // The comment behind this reply is gone, so the id is 0, while the learner's text is still kept
  // in the message.
  add("courseComment", -16, "该评价已被删除", {
    message_link_content: "讲得很细，就是第二章的音量有点小。",
    message_link_created_at: clock.at(-18, "20:15"),
    message_link_content_id: 0,
  });

  const feedbacks: Record<string, Feedback> = {
    1: {
      id: 1,
      learner_id: 1,
      content: "用平板看课的时候，课程目录挡住了字幕。",
      content_images: [media("feedback-1.jpg")],
      created_at: clock.at(-4, "21:12"),
      reply: {
        reply: "已经修好啦，更新后重新进入课程就能看到目录，谢谢你的反馈！",
        reply_at: clock.at(-2, "10:05"),
      },
    },
    2: {
      id: 2,
      learner_id: 1,
      content: "希望离线下载能选清晰度，通勤路上省点流量。",
      content_images: [],
      created_at: clock.at(-1, "08:26"),
      reply: "",
    },
  };
  return { messages, feedbacks };
}
