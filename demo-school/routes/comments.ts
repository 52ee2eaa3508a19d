import { type Call, get, int, paged, post } from "../router.ts";

/** The ratings of something, newest first. `type` is 1 for a course, 3 for a thing on sale. */
function comments({ data }: Call, type: number, id: unknown, page: unknown) {
  const rows = Object.values(data.comments)
    .filter((comment) => comment.type === type && comment.type_id === int(id))
    .sort((left, right) => right.created_at - left.created_at)
    .map(({ learner_id, ...comment }) => {
      const { nickname = "", avatar = "" } = data.learners[learner_id] ?? {};
      return { ...comment, uid: learner_id, user_name: nickname, nickname, avatar };
    });
  return paged(rows, { page }, 5);
}

export const commentRoutes = [
  post("api/app/courseComment", (call) => comments(call, 1, call.body.id, call.body.page)),

  get("api/app/goods/comments/:id", (call) => comments(call, 3, call.params.id, call.query.page)),
];
