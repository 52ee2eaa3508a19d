import { orFound } from "../../core/http/lost/lostAnswers";
import { CommunityApi } from "../../school/community/CommunityApi";
import { CommentItemBean } from "../../school/community/communityBeans";
import { globalStore } from "../../school/globalStore";
import { justWritten } from "../../school/justWritten";
import { openCommentEditor } from "./openCommentEditor";

/** The editors in which learners comment on posts and on news. Each closes once the school has the comment. */

interface PostComment {
  post_id: number;
  /** The comment that this one answers. */
  answered?: CommentItemBean;
  /** Takes the comment as the school will list it. */
  send: (comment: CommentItemBean) => void;
}

interface NewsComment {
  /** The article. */
  information_id: number;
  /** The comment or reply that this one answers, and who has written that. */
  answered?: { id: number; name: string };
  send: () => void;
  /** Looks for the comment at the school, which may have it although no answer has come. */
  find: (isIt: ReturnType<typeof justWritten>) => Promise<boolean>;
}

const MAX_NEWS_COMMENT = 200;

export const CommentHelper = {
  ShowPopup: ({ post_id, answered, send }: PostComment) =>
    openCommentEditor({
      subject: `post ${post_id} ${answered?.id}`,
      answered: answered?.username,
      placeholder: "说点什么吧...",
      submit: async (content) => {
        const isIt = justWritten(content);
        const comment = { post_id, reply_id: answered?.id ?? "", content };
        const id = await orFound(
          CommunityApi.sendComment(comment),
          async () => (await CommunityApi.postComment(post_id)).find(isIt)?.id,
        );
        send(ownComment({ id, post_id, content }, answered));
      },
    }),

  ShowVideoCommentPopup: ({ information_id, answered, send, find }: NewsComment) =>
    openCommentEditor({
      subject: `news ${information_id} ${answered?.id}`,
      answered: answered?.name,
      placeholder: "快来立个FLAG吧",
      maxLength: MAX_NEWS_COMMENT,
      submit: async (content) => {
        const isIt = justWritten(content);
        const comment = { information_id, parent_id: answered?.id ?? 0, content };
        await orFound(CommunityApi.sendVideoAddComment(comment), () => find(isIt));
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
