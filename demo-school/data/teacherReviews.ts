/*
 * Builds sample opinions about teachers in two tables, one for one-to-one lessons and one for
 * bookings. Each table has a small helper that numbers its entries from 1 and derives their time
 * from that number, so the order of the calls decides both id and age. The texts point to teachers
 * and learners by id alone.
 */
import type { Clock } from "../clock.ts";

/** What a learner says of a teacher after one-to-one lessons. */
export interface TeacherReview {
  id: number;
  teacher_id: number;
  learner_id: number;
  grade: number;
  /**
   * Split from one text at single spaces, so a tag can't contain a space itself.
   */
  tags: string[];
  content: string;
  created_at: number;
}

/** What a learner says of a lesson that was booked against a lesson-hour package. */
export interface BookingReview {
  id: number;
  teacher_id: number;
  learner_id: number;
  s_remark: string;
  /**
   * A weekday with hours, as text to show; `s_created_at` is not worked out from it.
   */
  course_time: string;
  /** Grade, classification and subject of the booking. */
  name: string;
  classify_name: string;
  sub_name: string;
  s_created_at: number;
}

export function teacherReviewData(clock: Clock) {
  const teacherReviews: Record<string, TeacherReview> = {};
  const review = (
    teacher_id: number,
    learner_id: number,
    grade: number,
    tags: string,
    content: string,
  ) => {
    const id = Object.keys(teacherReviews).length + 1;
    // Later calls give older reviews: the first is 4 days back, the fifth 20. A review inserted in
    // the middle shifts the ids and dates of those after it.
    const created_at = clock.at(-4 * id, "20:15");
    teacherReviews[id] = {
      id,
      teacher_id,
      learner_id,
      grade,
      tags: tags.split(" "),
      content,
      created_at,
    };
  };
  review(1, 2, 5, "思路清晰 例子接地气", "一节课就把我卡了两周的长期股权投资讲通了。");
  review(1, 5, 5, "答疑很快 思路清晰 准时 有耐心", "课后还帮我看了三道错题，很用心。");
  review(1, 9, 4, "例子接地气 课件清楚 会抓重点 准时", "内容很好，时间过得有点快。");
  review(2, 3, 5, "方法实用 重点突出", "先看选项再动笔，真的快了。");
  review(2, 7, 4, "节奏紧凑", "节奏快，建议先预习。");

  const bookingReviews: Record<string, BookingReview> = {};
  const booking = (
    teacher_id: number,
    learner_id: number,
    s_remark: string,
    course_time: string,
    [name, classify_name, sub_name]: [string, string, string],
  ) => {
    const id = Object.keys(bookingReviews).length + 1;
    const s_created_at = clock.at(-3 * id, "21:40");
    const about = { course_time, name, classify_name, sub_name };
    bookingReviews[id] = { id, teacher_id, learner_id, s_remark, ...about, s_created_at };
  };
  booking(1, 4, "老师提前十分钟就在教室里等我，讲得很细。", "周三 19:00-20:00", [
    "成人",
    "财会",
    "会计实务",
  ]);
  booking(1, 8, "作业批得很认真，每一步都写了评语。", "周六 10:00-11:00", [
    "成人",
    "财会",
    "经济法",
  ]);
  booking(8, 6, "一小时改完了我的分镜，思路一下子清楚了。", "周日 15:00-16:00", [
    "成人",
    "职业技能",
    "短视频",
  ]);
  return { teacherReviews, bookingReviews };
}
