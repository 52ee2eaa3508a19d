import { articleCard, articleComments, flag } from "../cards.ts";
import type { ArticleComment } from "../data/news.ts";
import {
  type Call,
  del,
  find,
  get,
  insert,
  int,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

function commentRow({ data }: Call, comment: ArticleComment) {
  const { id, learner_id, content, created_at, is_top } = comment;
  const { nickname = "已注销用户", avatar = "" } = data.learners[learner_id] ?? {};
  const user_info = { id: learner_id, nickname, avatar };
  return { id, content, created_at, is_top: flag(is_top), user_info };
}

/** Everything that was said below a comment, also in answer to an answer. */
function repliesTo(call: Call, comments: ArticleComment[], root: ArticleComment) {
  const thread = new Set([root.id]);
  const replies = comments.filter(({ id, parent_id }) => thread.has(parent_id) && thread.add(id));
  return replies.map((reply) => {
    const answered = call.data.articleComments[reply.parent_id];
    const respondee =
      answered && answered !== root ? commentRow(call, answered).user_info.nickname : "";
    return { ...commentRow(call, reply), respondee };
  });
}

function answerLater({ data, learner, now }: Call, article_id: number, parent_id: number): void {
  const others = Object.values(data.learners).filter(({ id }) => id !== learner?.id);
  const learner_id = others[parent_id % others.length]?.id ?? 0;
  const fresh = { is_top: false, created_at: now + 20 };
  insert(data.articleComments, {
    ...{ article_id, learner_id, parent_id, content: "同感，握个手。", ...fresh },
  });
}

export const newsRoutes = [
  get("api/app/information/classify", ({ data }) => Object.values(data.articleClasses)),

  post("api/app/information/index", (call) => {
    const { classify_id, recommend } = call.body;
    const recommended = call.data.floors[text(recommend)]?.item_ids;
    const articles = Object.values(call.data.articles)
      .filter((article) => !int(classify_id) || article.classify_id === int(classify_id))
      .filter(({ id }) => !recommended || recommended.includes(id))
      .sort((left, right) => right.created_at - left.created_at);
    return paged(
      articles.map((article) => articleCard(call, article)),
      call.body,
    );
  }),

  post("api/app/information/detail", (call) => {
    const article = find(call.data.articles, call.body.information_id, "资讯");
    article.click_rate += 1;
    return { ...articleCard(call, article), content: article.content };
  }),

  /** `is_like` is 1 to like an article, 2 to withdraw that. */
  get("api/app/information/informationClick", (call) => {
    const { data, query } = call;
    const learner_id = signedIn(call).id;
    const article = find(data.articles, query.id, "资讯");
    const key = `${learner_id}-${article.id}`;
    const isLiked = key in data.articleLikes;
    if (isLiked === (query.is_like === "1")) return;
    article.like_sum += isLiked ? -1 : 1;
    if (isLiked) delete data.articleLikes[key];
    else data.articleLikes[key] = { learner_id, article_id: article.id };
  }),

  get("api/app/information/informationComment", (call) => {
    const comments = articleComments(call, int(call.query.id));
    const rows = comments
      .filter(({ parent_id }) => !parent_id)
      .map((comment) => {
        const recover = repliesTo(call, comments, comment);
        return { ...commentRow(call, comment), recover, recover_num: recover.length };
      })
      .sort(
        (left, right) =>
          right.is_top - left.is_top ||
          (call.query.order_by === "recover_num" && right.recover_num - left.recover_num) ||
          right.created_at - left.created_at,
      );
    return paged(rows, call.query);
  }),

  post("api/app/informationAddComment", (call) => {
    const { data, body, now } = call;
    const learner_id = signedIn(call).id;
    const article_id = find(data.articles, body.information_id, "资讯").id;
    const parent_id = int(body.parent_id);
    const content = text(body.content);
    if (parent_id) find(data.articleComments, parent_id, "评论");
    if (!content) refuse("请输入评论内容");
    if (content.length > 200) refuse("评论不能超过200字");
    const fresh = { is_top: false, created_at: now };
    const { id } = insert(data.articleComments, {
      ...{ article_id, learner_id, parent_id, content, ...fresh },
    });
    answerLater(call, article_id, id);
    return { id };
  }),

  /** Deletes the replies below it, too. */
  del("api/app/information/informationCommentDelete/:id", (call) => {
    const { data } = call;
    const comment = find(data.articleComments, call.params.id, "评论");
    if (comment.learner_id !== signedIn(call).id) refuse("只能删除自己的评论");
    const gone = new Set([comment.id]);
    for (const { id, parent_id } of Object.values(data.articleComments)) {
      if (gone.has(parent_id)) gone.add(id);
    }
    for (const id of gone) delete data.articleComments[id];
  }),
];
