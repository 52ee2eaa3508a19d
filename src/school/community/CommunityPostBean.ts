import { makeAutoObservable, observableRef } from "mobx";
import type { CommentItemBean } from "./communityBeans";

const SEPARATOR = "、";

/** What changes about a post while it is read. There is one for each post, which every list and page shows. */
export class CommunityPostBean {
  id = 0;
  isLiked = false;
  likeNum = 0;
  /** Of those who like it. */
  likedNames = "";
  /** The id of the learner's own collection of it, 0 for none. */
  collectionId = 0;
  commentNum = 0;
  comments: readonly CommentItemBean[] = [];
  isDeleted = false;
  /** When the learner has last changed it here; what was asked for before is out of date. */
  changedAt = 0;

  constructor() {
    makeAutoObservable(this, { comments: observableRef, changedAt: false }, { autoBind: true });
  }

  toggleLike(nickname: string): void {
    const names = this.likedNames.split(SEPARATOR).filter(Boolean);
    if (!this.isLiked) names.push(nickname);
    else if (names.includes(nickname)) names.splice(names.indexOf(nickname), 1);
    this.change({
      isLiked: !this.isLiked,
      likeNum: this.likeNum + (this.isLiked ? -1 : 1),
      likedNames: names.join(SEPARATOR),
    });
  }

  setCollection(id: number): void {
    this.change({ collectionId: id });
  }

  addComment(comment: CommentItemBean): void {
    this.change({ comments: [...this.comments, comment], commentNum: this.commentNum + 1 });
  }

  removeComment(id: number): void {
    const comments = this.comments.filter((comment) => comment.id !== id);
    this.change({ comments, commentNum: this.commentNum - 1 });
  }

  setDeleted(): void {
    this.change({ isDeleted: true });
  }

  private change(fields: Partial<CommunityPostBean>): void {
    Object.assign(this, fields, { changedAt: Date.now() });
  }
}
