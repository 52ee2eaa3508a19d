/*
 * Fetches the reasons for reporting a comment and sends the report, in two pairs of calls between
 * which TipStore chooses.
 */
import { type Id, listOf, noId } from "../../core/beans";
import { Http } from "../../core/http/Http";

class ReportReasonBean {
  tag = 0;
  name = "";
}

class CommentReportReasonBean {
  id = noId();
  report_type = "";
}

/** Reports of comments. Those on news have endpoints of their own. */
export const TipApi = {
  TipList: async () => listOf(ReportReasonBean, await Http.get("/api/app/complaint/tags")),
  TipSubmit: (report: { type: Id; type_id: Id; tag: Id; reason: string }) =>
    Http.post("/api/app/complaint", report),

  TipVideoList: async () =>
    listOf(CommentReportReasonBean, await Http.get("/api/app/information/getReportType")),
  // Here type_id is the chosen reason; in TipSubmit it is the comment, and the reason goes into
  // tag.
  TipVideoSubmit: (report: { comment_id: Id; type_id: Id; explain: string }) =>
    Http.post("/api/app/information/commentReport", report),
};
