/*
 * Serves the ratings of courses and goods, five to a page; both routes check that the rated thing
 * exists before the shared listing runs.
 */
import { type Call, find, get, paged, post } from "../router.ts";

/** The ratings of something, newest first. `type` is 1 for a course, 3 for a thing on sale. */
function comments({ data }: Call, type: number, id: number, page: unknown) {
  const rows = Object.values(data.comments)
    .filter((comment) => comment.type === type && comment.type_id === id)
    .sort((left, right) => right.created_at - left.created_at)
    .map(({ learner_id, ...comment }) => {
      // A rating stays listed when its learner has no row: the names and the avatar are then empty
      // strings.
      const { nickname = "", avatar = "" } = data.learners[learner_id] ?? {};
      return { ...comment, uid: learner_id, user_name: nickname, nickname, avatar };
    });
  return paged(rows, { page }, 5);
}

export const commentRoutes = [
  post("api/app/courseComment", (call) => {
    const { id } = find(call.data.courses, call.body.id, "课程");
    return comments(call, 1, id, call.body.page);
  }),

  get("api/app/goods/comments/:id", (call) => {
    const { id } = find(call.data.goods, call.params.id, "商品");
    return comments(call, 3, id, call.query.page);
  }),
];
