/*
 * Puts the numbers of learners and courses of a class into words for its cards.
 */
import { toFixPrice } from "../../core/text/price";
import type { ClassesBean } from "../../school/classes/classBeans";

/** "9999人已报名", "1.23万人+已报名" */
export const learnersText = ({ student_num }: ClassesBean): string =>
  student_num > 9999
    ? `${toFixPrice(student_num / 10000, -1)}万人+已报名`
    : `${student_num}人已报名`;

/**
 * A `courses_count` of 0 is kept; `course_num` serves only when it is null or undefined.
 */
export const courseCountText = ({ courses_count, course_num }: ClassesBean): string =>
  `${courses_count ?? course_num}门课程`;
