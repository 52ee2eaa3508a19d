/*
 * Wraps the school's homework endpoints: the reading calls turn a reply into beans, a page of
 * beans, a card or a question, and the writing calls pass their request through `refusalOf`. The
 * object keeps no state of its own between calls, so sharing a request is up to the caller.
 */
import { type Id, pageOf, plainToClass, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { refusalOf } from "../../core/http/Refusal";
import { readCard } from "../../school/practise/cardBeans";
import type { SavedAnswer } from "../../school/practise/PractiseApi";
import { readFirstQuestion } from "../../school/practise/questionBeans";
import { HomeworkBean, HomeworkCountBean, HomeworkReportBean } from "./homeworkBeans";

/**
 * Some reads are POST requests too. They go through `postToRead`, while calls that store something
 * go through `postToChange`.
 */
export const HomeworkApi = {
  /** `class_id` is 0 for homework of all classes. */
  listNum: async (class_id: Id) =>
    plainToClass(HomeworkCountBean, await Http.get("api/app/user/homework/listNum", { class_id })),
  getHomeworkByStatus: async (page: number, status: number, class_id: Id) =>
    pageOf(HomeworkBean, await Http.get("api/app/user/homework/list", { status, page, class_id })),
  // The same endpoint as the list by state, but a search sends neither a state nor a class.
  getHomeworkByTitle: async (page: number, title: string) =>
    pageOf(HomeworkBean, await Http.get("api/app/user/homework/list", { title, page })),
  getDetail: async (id: Id) =>
    recordOf(HomeworkBean, await Http.get("api/app/user/homework/detail", { id }), { id }),

  // Answering. The answer card and the report are read from the same reply.

  scantran: async (report_id: Id) =>
    readCard(await Http.postToRead("api/app/user/homework/scantron", { report_id })),
  // Sends the same request as `scantran` and reads the reply as a report instead of a card, so a
  // change to the endpoint or its parameters concerns both.
  homworkReport: async (report_id: Id) =>
    recordOf(
      HomeworkReportBean,
      await Http.postToRead("api/app/user/homework/scantron", { report_id }),
      { id: report_id },
    ),
  /** `page` is the question's number on the card. */
  question: async (page: number, report_id: Id, options?: HttpOptions) =>
    readFirstQuestion(
      await Http.postToRead("/api/app/user/homework/question", { page, report_id }, {}, options),
    ),
  // The request isn't awaited here: its promise goes to `refusalOf`, and the caller gets what that
  // makes of it.
  singleSubmit: (answer: SavedAnswer) =>
    refusalOf(Http.postToChange("/api/app/user/homework/storeQuestion", answer)),
  answerSubmit: (report: { answer_time: number; report_id: Id }) =>
    refusalOf(Http.postToChange("/api/app/user/homework/storeReport", report)),
};
