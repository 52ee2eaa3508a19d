import { formatInBeijing } from "../../../core/dates/format";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { isPublicCourse } from "../../../school/course/courseLabels";

const until = (time: number) => `${formatInBeijing(time)}截止`;

/** How long the course may be studied. Learners who have bought it read until when. */
export function headValidityText(course: CourseInfoBean): string {
  const { valid_time, valid_end_time } = course;
  if (isPublicCourse(course.course_type) || course.isValidForever()) return "长期有效";
  // For some learners the server sends no end.
  if (course.isBuy() && valid_end_time > 0) return until(valid_end_time);
  return course.isValidByDays() ? `${valid_time}天` : until(valid_time);
}
