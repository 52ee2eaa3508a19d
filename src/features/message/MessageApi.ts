import { noId, pageOf } from "../../core/beans";
import { Http } from "../../core/http/Http";

export const MessageClassifyEnum = {
  COURSE: "course",
  SCHEDULE: "contractSchedule",
  SYSTEM: "system",
  ORDER: "order",
  OTO: "oto",
  COURSE_COMMENT: "courseComment",
  MESSAGE_COMMENT: "messageComment",
} as const;

export const MessageClassify: Record<string, string | undefined> = {
  [MessageClassifyEnum.COURSE]: "课程通知",
  [MessageClassifyEnum.SCHEDULE]: "排课通知",
  [MessageClassifyEnum.SYSTEM]: "系统通知",
  [MessageClassifyEnum.ORDER]: "订单通知",
  [MessageClassifyEnum.OTO]: "约课通知",
  [MessageClassifyEnum.COURSE_COMMENT]: "评价回复",
  [MessageClassifyEnum.MESSAGE_COMMENT]: "消息回复",
};

/** What the link under a notice opens. */
export const MessageLinkTypeEnum = {
  COURSE_DETAIL: 1,
  GOODS_DETAIL: 2,
  NEWS_DETAIL: 3,
  CUSTOM: 4,
  LIBRARY: 5,
} as const;

/** A notice, or the answer to something that the learner wrote. */
export class MessageBean {
  id = noId();
  /** A `MessageClassifyEnum` value. */
  message_classify = "";
  content = "";
  created_at = 0;

  // Notices

  /** The `template_type` of the push message that came with it. */
  template_id = "";
  course_id = noId();
  teacher_id = noId();
  message_link_title = "";
  /** A `MessageLinkTypeEnum` value. */
  message_link_type = 0;
  /** The id or address behind the link; of an answer, what the learner wrote. */
  message_link_content = "";

  // Answers

  message_link_created_at = 0;
  /** The learner's rating of a course. */
  message_link_content_id = noId();
  /** The learner's feedback. */
  related_content_id = noId();
}

export const MessageApi = {
  clearRead: () => Http.postToChange("api/app/message/mark/read"),

  getDetail: async (message_classify: string, page: number) =>
    pageOf(
      MessageBean,
      await Http.postToRead("api/app/message/getMessage", { page, message_classify }),
    ),
};
