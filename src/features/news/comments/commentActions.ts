import type { Id } from "../../../core/beans";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { CommentHelper } from "../../../ui/comment/CommentHelper";
import { CommentStore } from "../../../ui/comment/CommentStore";
import { loadArticle } from "../loadArticle";
import { NewsApi, type ReplyBean } from "../NewsApi";
import { VIDEO_COMMENT_LIST_REFRESH } from "../newsEvents";

/** The article loads again, too: its lists show how many comments it has. */
function refresh(articleId: Id): void {
  sendEvent(VIDEO_COMMENT_LIST_REFRESH, true);
  void loadArticle(articleId).catch(() => undefined);
}

/** Writes about an article, or in answer to a comment or a reply. */
export const showCommentInput = (information_id: Id, answered?: ReplyBean, onSent?: () => void) =>
  CommentHelper.ShowVideoCommentPopup({
    information_id,
    answered: answered && { id: answered.id, name: answered.user_info.nickname },
    send: () => {
      refresh(information_id);
      onSent?.();
    },
    list: async () => {
      // An answer is listed under its comment, which may be far down.
      const limit = answered ? 500 : 20;
      const { list } = await NewsApi.getVideoInfoComment(information_id, "created_at", 1, limit);
      return list
        .flatMap((comment) => [comment, ...comment.recover])
        .map(({ user_info, ...comment }) => ({ ...comment, user_id: user_info.id }));
    },
  });

/** What a learner may do with a comment or a reply. */
export const showCommentActionSheet = (articleId: Id, { id, content, user_info }: ReplyBean) =>
  new CommentStore({
    data: { id, content, uid: user_info.id },
    onDelete: () => CommunityApi.videoCommentDelete(id),
    onRefreshList: () => refresh(articleId),
  }).showActionSheet();
