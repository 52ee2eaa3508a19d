/*
 * Takes reports about content and lets learners delete their own comments. Two routes list the
 * same reasons under different field names, and both posting routes end in one shared step that
 * checks the reason and stores the report.
 */
import { type Call, del, get, insert, int, post, refuse, signedIn, text } from "../router.ts";

const COMMENT_TYPES: Record<string, number> = { course: 1, oto: 2, goods: 3 };

function report(
  call: Call,
  subject: { type: string; type_id: number },
  reason: unknown,
  explanation: unknown,
) {
  const { data, now } = call;
  const learner = signedIn(call);
  const reason_id = int(reason);
  // The reason is checked by looking it up, so an unknown id is refused before a row is stored.
  if (!data.reportReasons[reason_id]) refuse("请选择举报原因");
  insert(data.reports, {
    learner_id: learner.id,
    ...subject,
    reason_id,
    text: text(explanation),
    created_at: now,
  });
}

export const reportRoutes = [
  get("api/app/complaint/tags", ({ data }) =>
    Object.values(data.reportReasons).map(({ id, name }) => ({ tag: id, name })),
  ),

  get("api/app/information/getReportType", ({ data }) =>
    Object.values(data.reportReasons).map(({ id, name }) => ({ id, report_type: name })),
  ),

  post("api/app/complaint", (call) => {
    const { type, type_id, tag, reason } = call.body;
    report(call, { type: text(type), type_id: int(type_id) }, tag, reason);
  }),

  post("api/app/information/commentReport", (call) => {
    const { comment_id, type_id, explain } = call.body;
    // Here type_id carries the reason and comment_id the subject, while the complaint route above
    // uses type_id for the subject.
    report(call, { type: "information", type_id: int(comment_id) }, type_id, explain);
  }),

  del("api/app/:kind/comment/:id", (call) => {
    const { data, params } = call;
    const learner = signedIn(call);
    const comment = data.comments[params.id ?? ""];
    // The kind in the path must fit the stored type: oto needs a comment of type 2.
    if (!comment || comment.type !== COMMENT_TYPES[params.kind ?? ""])
      return refuse("评论不存在或已删除");
    if (comment.learner_id !== learner.id) refuse("只能删除自己的评论");
    delete data.comments[comment.id];
  }),
];
