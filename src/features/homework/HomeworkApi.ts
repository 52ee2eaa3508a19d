import { type Id, pageOf, plainToClass, toRecord } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { isEnvelope } from "../../core/http/HttpClient";
import { readCard } from "../../school/practise/cardBeans";
import type { SavedAnswer } from "../../school/practise/PractiseApi";
import { readQuestion } from "../../school/practise/questionBeans";
import { HomeworkBean, HomeworkCountBean, HomeworkReportBean } from "./homeworkBeans";

const refusal = async (reply: Promise<unknown>) => {
  const result = await reply;
  return isEnvelope(result) ? result : null;
};

export const HomeworkApi = {
  /** `class_id` is 0 for homework of all classes. */
  listNum: async (class_id: Id) =>
    plainToClass(HomeworkCountBean, await Http.get("api/app/user/homework/listNum", { class_id })),
  getHomeworkByStatus: async (page: number, status: number, class_id: Id) =>
    pageOf(HomeworkBean, await Http.get("api/app/user/homework/list", { status, page, class_id })),
  getHomeworkByTitle: async (page: number, title: string) =>
    pageOf(HomeworkBean, await Http.get("api/app/user/homework/list", { title, page })),
  getDetail: async (id: Id) =>
    plainToClass(HomeworkBean, await Http.get("api/app/user/homework/detail", { id })),

  // Answering; the card and the report are one reply.

  scantran: async (report_id: Id) =>
    readCard(await Http.post("api/app/user/homework/scantron", { report_id })),
  homworkReport: async (report_id: Id) =>
    plainToClass(
      HomeworkReportBean,
      await Http.post("api/app/user/homework/scantron", { report_id }),
    ),
  /** `page` is the question's number on the card. */
  async question(page: number, report_id: Id) {
    const reply = await Http.post("/api/app/user/homework/question", { page, report_id });
    const { list } = toRecord(reply);
    return readQuestion(Array.isArray(list) ? list[0] : undefined);
  },
  singleSubmit: (answer: SavedAnswer) =>
    refusal(Http.post("/api/app/user/homework/storeQuestion", answer)),
  answerSubmit: (report: { answer_time: number; report_id: Id }) =>
    refusal(Http.post("/api/app/user/homework/storeReport", report)),
};
