import type { Id } from "../../core/beans";
import { closeModal, showBottomModal, showConfirm } from "../../core/dialogs/dialogs";
import { errand, type Here } from "../../core/errand";
import { copyText } from "../../core/host/copyText";
import { orRenew } from "../../core/http/lost/lostAnswers";
import { routeTo } from "../../core/router/RouterManager";
import { CommonApi } from "../../school/common/CommonApi";
import { CommentType } from "../../school/common/constants";
import { globalStore } from "../../school/globalStore";
import { ActionSheet } from "../kit/ActionSheet";

/** How the server's paths name what a comment is about. */
const CommentApiName: Record<number, string> = {
  [CommentType.COURSE]: "course",
  [CommentType.TEACHER]: "oto",
  [CommentType.BOOK]: "goods",
};

interface Options {
  data: { id?: Id; uid?: Id; content?: string };
  /** One of `CommentType`; a comment on news has none. */
  type?: number;
  /** Leaves out "复制". */
  hideCope?: boolean;
  /** Deletes in place of the common endpoint. */
  onDelete?: () => Promise<unknown>;
  /** Asks for the list again: the comment is deleted, or may be although no answer has come. */
  onRefreshList?: () => void;
  /** The comment was deleted. */
  onDeleted?: (here: Here) => void;
}

/** What a learner may do with a comment, or with a post. */
export class CommentStore {
  constructor(private readonly options: Options) {}

  showActionSheet(): void {
    const actions = this.actions();
    const press = (name: string) => {
      closeModal();
      actions[name]?.();
    };
    showBottomModal(<ActionSheet options={Object.keys(actions)} onPress={press} />);
  }

  private actions(): Record<string, () => unknown> {
    const { data, hideCope } = this.options;
    const { isLogin, user_id } = globalStore.accountStore;
    const isOwn = isLogin && user_id === data.uid;
    return {
      ...(hideCope ? {} : { 复制: () => copyText(data.content ?? "") }),
      ...(isOwn ? { 删除: () => this.delete() } : { 举报: () => this.report() }),
      取消: () => {},
    };
  }

  private report(): void {
    const { data, type } = this.options;
    const kind = type === undefined ? { isVideoComment: "1" as const } : { type };
    routeTo("tip", { id: data.id ?? 0, ...kind });
  }

  private delete = errand(async (here) => {
    const { data, type = 0, onDelete, onRefreshList, onDeleted } = this.options;
    const message = "删除后，该内容将不再展示，是否确认？";
    if (!(await here(() => showConfirm({ message })))) return;
    const comment = { type_name: CommentApiName[type] ?? "", id: data.id ?? 0 };
    const deletion = onDelete ? onDelete() : CommonApi.deleteComment(comment);
    await orRenew(deletion, () => onRefreshList?.());
    onRefreshList?.();
    onDeleted?.(here);
  });
}
