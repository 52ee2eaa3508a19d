import { type Id, type PlainRecord, readId } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { makeStore } from "../../core/makeStore";
import { globalRouter } from "../../core/router/RouterManager";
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

/** A report of a comment. */
export class TipStore {
  /** The key of the chosen reason; 0 means none. */
  chooseTag: Id = 0;
  reason = "";

  constructor(private readonly comment: Comment) {
    makeStore(this);
  }

  /** What is kept of a report until it is sent. */
  get record(): PlainRecord | undefined {
    const { chooseTag, reason } = this;
    return chooseTag || reason ? { chooseTag, reason } : undefined;
  }

  restore({ chooseTag, reason }: PlainRecord): void {
    this.chooseTag = readId(chooseTag);
    this.reason = String(reason);
  }

  async getList(): Promise<Reason[]> {
    if (this.comment.isVideoComment) {
      const reasons = await TipApi.TipVideoList();
      return reasons.map(({ id, report_type }) => ({ key: id, text: report_type }));
    }
    const reasons = await TipApi.TipList();
    return reasons.map(({ tag, name }) => ({ key: tag, text: name }));
  }

  setTag(key: Id): void {
    this.chooseTag = key || 0;
  }

  setReason(reason: string): void {
    this.reason = reason;
  }

  onSubmit = errand(async (here) => {
    if (!this.chooseTag) return showToast("请选择举报原因");
    const { reason } = this;
    await this.send();
    showToast("成功");
    // Time to read the notice.
    await new Promise((resolve) => setTimeout(resolve, 500));
    here(() => globalRouter.goBack());
    // What was typed meanwhile stays.
    if (reason === this.reason) this.restore({ chooseTag: 0, reason: "" });
  });

  private send(): Promise<unknown> {
    const { comment, chooseTag, reason } = this;
    return comment.isVideoComment
      ? TipApi.TipVideoSubmit({ comment_id: comment.id, type_id: chooseTag, explain: reason })
      : TipApi.TipSubmit({ type: comment.type, type_id: comment.id, tag: chooseTag, reason });
  }
}
