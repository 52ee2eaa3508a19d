import { sendEvent } from "../../../core/events/EventListenerHelper";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { CommentHelper } from "../../../ui/comment/CommentHelper";
import { CommentStore } from "../../../ui/comment/CommentStore";
import type { ReplyBean } from "../NewsApi";
import { VIDEO_COMMENT_LIST_REFRESH } from "../newsEvents";

const refresh = () => sendEvent(VIDEO_COMMENT_LIST_REFRESH, true);

/** Writes about an article, or in answer to a comment or a reply. */
export const showCommentInput = (
  information_id: number,
  answered?: ReplyBean,
  onSent?: () => void,
) =>
  CommentHelper.ShowVideoCommentPopup({
    information_id,
    answered: answered && { id: answered.id, name: answered.user_info.nickname },
    renew: refresh,
    send: () => {
      refresh();
      onSent?.();
    },
  });

/** What a learner may do with a comment or a reply. */
export const showCommentActionSheet = ({ id, content, user_info }: ReplyBean) =>
  new CommentStore({
    data: { id, content, uid: user_info.id },
    onDelete: () => CommunityApi.videoCommentDelete(id),
    onRefreshList: refresh,
  }).showActionSheet();
