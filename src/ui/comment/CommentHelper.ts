import type { Id } from "../../core/beans";
import { CommunityApi } from "../../school/community/CommunityApi";
import { CommentItemBean } from "../../school/community/communityBeans";
import { globalStore } from "../../school/globalStore";
import { orWritten, type Written } from "../../school/justWritten";
import { openCommentEditor } from "./openCommentEditor";

/** The editors in which learners comment on posts and on news. Each closes once the school has the comment. */

interface PostComment {
  post_id: Id;
  /** The comment that this one answers. */
  answered?: CommentItemBean;
  /** Takes the comment as the school will list it. */
  send: (comment: CommentItemBean) => void;
}

interface NewsComment {
  /** The article. */
  information_id: Id;
  /** The comment or reply that this one answers, and who has written that. */
  answered?: { id: Id; name: string };
  send: () => void;
  /** Asks the school for the comments, which may have this one although no answer has come. */
  list: () => Promise<Written[]>;
}

const MAX_NEWS_COMMENT = 200;

export const CommentHelper = {
  ShowPopup: ({ post_id, answered, send }: PostComment) =>
    openCommentEditor({
      subject: `post ${post_id} ${answered?.id}`,
      answered: answered?.username,
      placeholder: "说点什么吧...",
      submit: async (content) => {
        const comment = { post_id, reply_id: answered?.id ?? "", content };
        const sent = await orWritten(content, CommunityApi.sendComment(comment), () =>
          CommunityApi.postComment(post_id),
        );
        const id = typeof sent === "object" ? sent.id : sent;
        send(ownComment({ id, post_id, content }, answered));
      },
    }),

  ShowVideoCommentPopup: ({ information_id, answered, send, list }: NewsComment) =>
    openCommentEditor({
      subject: `news ${information_id} ${answered?.id}`,
      answered: answered?.name,
      placeholder: "快来立个FLAG吧",
      maxLength: MAX_NEWS_COMMENT,
      submit: async (content) => {
        const comment = { information_id, parent_id: answered?.id ?? 0, content };
        await orWritten(content, CommunityApi.sendVideoAddComment(comment), list);
        send();
      },
    }),
};

/** As the school will list it. */
function ownComment(
  fields: Pick<CommentItemBean, "id" | "post_id" | "content">,
  answered: CommentItemBean | undefined,
): CommentItemBean {
  const { id: user_id, nickname: username, avatar } = globalStore.learner.userInfo;
  return Object.assign(new CommentItemBean(), fields, {
    ...{ user_id, username, avatar },
    reply_id: answered?.id ?? 0,
    reply: answered
      ? { id: answered.id, user_id: answered.user_id, username: answered.username }
      : null,
  });
}
