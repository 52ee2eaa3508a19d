/*
 * Holds and sends the report of one comment. Loading the reasons and sending both branch on
 * isVideoComment, so the key that is chosen goes to the endpoint that belongs to its list.
 */
import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { makeStore } from "../../core/makeStore";
import { globalRouter } from "../../core/router/RouterManager";
import { draftOf } from "../../school/drafts";
import { TipApi } from "./TipApi";

export interface Reason {
  key: Id;
  text: string;
}

interface Comment {
  id: string;
  /** What the comment is about; comments on news have no type. */
  type: string;
  isVideoComment: boolean;
}

/** `chooseTag` is the key of the chosen reason; 0 means none. */
const NO_REPORT: { chooseTag: Id; reason: string } = { chooseTag: 0, reason: "" };

/** A report of a comment. */
export class TipStore {
  constructor(private readonly comment: Comment) {
    makeStore(this);
  }

  /**
   * The key is made of all the comment's values, so each comment has a draft of its own: id 7 of
   * type 2 gives "report of 7 2 false".
   */
  get draft() {
    return draftOf(`report of ${Object.values(this.comment).join(" ")}`, NO_REPORT);
  }

  async getList(): Promise<Reason[]> {
    if (this.comment.isVideoComment) {
      const reasons = await TipApi.TipVideoList();
      return reasons.map(({ id, report_type }) => ({ key: id, text: report_type }));
    }
    const reasons = await TipApi.TipList();
    return reasons.map(({ tag, name }) => ({ key: tag, text: name }));
  }

  /**
   * Without a choice it stops before anything is sent. The notice and the way back follow the
   * awaited send, so they aren't reached if that rejects.
   */
  onSubmit = errand(async (here) => {
    const { draft } = this;
    if (!draft.form.chooseTag) return showToast("请选择举报原因");
    await draft.send(this.send);
    showToast("成功");
    // Time to read the notice.
    await new Promise((resolve) => setTimeout(resolve, 500));
    here(() => globalRouter.goBack());
  });

  /**
   * It is handed to draft.send as a bare function, so it must be bound to the store beforehand.
   */
  private send({ chooseTag, reason }: typeof NO_REPORT): Promise<unknown> {
    const { comment } = this;
    return comment.isVideoComment
      ? TipApi.TipVideoSubmit({ comment_id: comment.id, type_id: chooseTag, explain: reason })
      : TipApi.TipSubmit({ type: comment.type, type_id: comment.id, tag: chooseTag, reason });
  }
}
