import { makeAutoObservable, observableRef } from "mobx";
import { showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { oneAtATime } from "../../core/oneAtATime";
import { globalRouter } from "../../core/router/RouterManager";
import { TipApi } from "./TipApi";

export interface Reason {
  key: number;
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
  list: Reason[] = [];
  /** The key of the chosen reason; 0 means none. */
  chooseTag = 0;
  reason = "";
  private leaving: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly comment: Comment) {
    makeAutoObservable(this, { list: observableRef }, { autoBind: true });
  }

  async getList(): Promise<void> {
    if (this.comment.isVideoComment) {
      const reasons = await TipApi.TipVideoList();
      this.setList(reasons.map(({ id, report_type }) => ({ key: id, text: report_type })));
    } else {
      const reasons = await TipApi.TipList();
      this.setList(reasons.map(({ tag, name }) => ({ key: tag, text: name })));
    }
  }

  setList(list: Reason[]): void {
    this.list = list;
  }

  setTag(key: number): void {
    this.chooseTag = key || 0;
  }

  setReason(reason: string): void {
    this.reason = reason;
  }

  onSubmit = oneAtATime(async () => {
    if (!this.chooseTag) {
      showToast("请选择举报原因");
      return;
    }
    try {
      await this.send();
    } catch (failure) {
      showFailure(failure);
      return;
    }
    showToast("成功");
    await new Promise((resolve) => {
      this.leaving = setTimeout(resolve, 500);
    });
    globalRouter.goBack();
  });

  private send(): Promise<unknown> {
    const { comment, chooseTag, reason } = this;
    return comment.isVideoComment
      ? TipApi.TipVideoSubmit({ comment_id: comment.id, type_id: chooseTag, explain: reason })
      : TipApi.TipSubmit({ type: comment.type, type_id: comment.id, tag: chooseTag, reason });
  }

  /** The learner has left before the page did. */
  dispose(): void {
    clearTimeout(this.leaving);
  }
}
