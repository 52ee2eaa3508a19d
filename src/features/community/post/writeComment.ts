import { showToast } from "../../../core/dialogs/dialogs";
import type { CommentItemBean, CommunityItemBean } from "../../../school/community/communityBeans";
import { CommentHelper } from "../../../ui/comment/CommentHelper";
import { postState } from "./post";

/** Comments on a post, or answers a comment, where its board lets learners do so. */
export function writeComment(post: CommunityItemBean, answered?: CommentItemBean): void {
  const roles = answered ? post.plate?.who_can_reply_comment : post.plate?.who_can_reply_post;
  // Where there is no board, everybody may.
  if (roles && !roles.includes("student")) {
    showToast(answered ? "暂无回复权限" : "暂无评论权限");
    return;
  }
  CommentHelper.ShowPopup({
    post_id: post.id,
    answered,
    send: postState(post).addComment,
  });
}
