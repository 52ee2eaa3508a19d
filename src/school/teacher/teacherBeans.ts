import {
  beanList,
  beanOrNull,
  type Id,
  noFile,
  noId,
  type Page,
  pageOf,
  parseJson,
  plainToClass,
  readId,
  textsOf,
  toRecord,
} from "../../core/beans";
import { CommentBean } from "../common/CommentBean";

/** A teacher as the top of a page shows one. */
export class TeacherInfoBean {
  id = noId();
  teacher_id = noId();
  avatar = noFile();
  real_name = "";
  teacher_name = "";
  /** The level of a teacher who gives paid one-to-one lessons. */
  level_name = "";
  /** 0 man, anything else woman. */
  sex = 0;
  age = 0;
  teach_age = 0;
  /** 1 when learners may consult the teacher. */
  is_consult = 0;
  tag_content: unknown = null;

  tags(): string[] {
    return textsIn(this.tag_content);
  }
}

/** The texts of a list, of its JSON text, or of one text that commas divide. */
export function textsIn(sent: unknown): string[] {
  const isText = typeof sent === "string" && !Array.isArray(parseJson(sent));
  const texts = isText ? sent.split(",") : textsOf(sent);
  return texts.map((text) => text.trim()).filter(Boolean);
}

export class TeacherHead {
  teacher = beanOrNull(TeacherInfoBean);
  /** The same teacher as one who can be booked with lesson hours; null for who can't. */
  inviteTeacher = beanOrNull(TeacherInfoBean);
}

/** `id` is the one by which the teacher was asked for. */
export function readHead(reply: unknown, id: Id): TeacherHead {
  const { teacher, inviteTeacher } = plainToClass(TeacherHead, reply);
  if (teacher) teacher.id ||= readId(id);
  if (!teacher || !inviteTeacher) return { teacher, inviteTeacher };
  const { level_name, tag_content, is_consult } = teacher;
  const sent = toRecord(toRecord(reply).inviteTeacher);
  const bookable = { ...sent, level_name, tag_content, is_consult };
  return { teacher, inviteTeacher: plainToClass(TeacherInfoBean, bookable, teacher) };
}

class AttributeValueBean {
  attr_value_name = "";
}

export class TeacherAttributeBean {
  attr_name = "";
  attr_value = beanList(AttributeValueBean);
}

export class TeacherDetailBean {
  attr = beanList(TeacherAttributeBean);
  intro = "";
}

class ReviewTagBean {
  title = "";
  count = 0;
}

/** What a learner says of a lesson that was booked with lesson hours. */
export class BookingReviewBean {
  avatar = noFile();
  nickname = "";
  /** Unix seconds, or their text. */
  s_created_at = 0;
  s_remark = "";
  /** When the lesson was, in words. */
  course_time = "";
  /** Grade, classification and subject of the lesson. */
  name = "";
  classify_name = "";
  sub_name = "";
}

class ReviewsReply {
  tag = beanList(ReviewTagBean);
}

export interface TeacherReviews extends ReviewsReply {
  /** What learners say of paid one-to-one lessons. */
  comment: Page<CommentBean>;
  inviteComment: Page<BookingReviewBean>;
}

export function readReviews(reply: unknown): TeacherReviews {
  const { comment, inviteComment } = toRecord(reply);
  return {
    tag: plainToClass(ReviewsReply, reply).tag,
    comment: pageOf(CommentBean, comment),
    inviteComment: pageOf(BookingReviewBean, inviteComment),
  };
}
