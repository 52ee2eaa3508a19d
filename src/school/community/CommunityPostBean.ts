import { type Id, noId } from "../../core/beans";
import { makeStore } from "../../core/makeStore";
import type { CommentItemBean } from "./communityBeans";

/** Between the names of those who like a post. */
export const SEPARATOR = "、";

/** What changes about a post while it is read. There is one for each post, which every list and page shows. */
export class CommunityPostBean {
  id = noId();
  isLiked = false;
  likeNum = 0;
  /** The names of those who like the post, in one text. */
  likedNames = "";
  /** The id of the learner's own collection of it, 0 for none. */
  collectionId = noId();
  commentNum = 0;
  comments: readonly CommentItemBean[] = [];
  isDeleted = false;
  /** When the learner last changed it here. An answer that was asked for before that is out of date. */
  changedAt = 0;

  constructor() {
    makeStore(this);
  }

  /** A list that was loaded meanwhile may already count the like. */
  setLiked(isLiked: boolean, nickname: string): void {
    if (isLiked === this.isLiked) return;
    const names = this.likedNames.split(SEPARATOR);
    if (isLiked) names.push(nickname);
    else if (names.includes(nickname)) names.splice(names.indexOf(nickname), 1);
    const likeNum = this.likeNum + (isLiked ? 1 : -1);
    // The learner's own is empty while no answer has brought their profile.
    const likedNames = names.filter(Boolean).join(SEPARATOR);
    this.change({ isLiked, likeNum, likedNames });
  }

  setCollection(id: Id): void {
    this.change({ collectionId: id });
  }

  addComment(comment: CommentItemBean): void {
    if (this.comments.some(({ id }) => id === comment.id)) return;
    this.change({ comments: [...this.comments, comment], commentNum: this.commentNum + 1 });
  }

  removeComment(id: Id): void {
    const comments = this.comments.filter((comment) => comment.id !== id);
    if (comments.length === this.comments.length) return;
    this.change({ comments, commentNum: this.commentNum - 1 });
  }

  setDeleted(): void {
    this.change({ isDeleted: true });
  }

  private change(fields: Partial<CommunityPostBean>): void {
    Object.assign(this, fields, { changedAt: Date.now() });
  }
}
