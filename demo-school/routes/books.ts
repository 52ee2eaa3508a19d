/*
 * Answers a book's code with the fields of the book it names and cards of the courses it lists.
 */
import { courseCard, existing } from "../cards.ts";
import { find, post } from "../router.ts";

export const bookRoutes = [
  post("api/app/bookCode", (call) => {
    const book = find(call.data.books, call.body.book_id, "图书");
    const list = existing(call.data.courses, book.course_ids);
    return { ...book, course_list: list.map((course) => courseCard(call, course)) };
  }),
];
