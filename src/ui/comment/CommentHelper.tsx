import { showModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { orRenew } from "../../core/http/orRenew";
import { isAndroid } from "../../core/platform/platform";
import { itn } from "../../core/text/dictionary";
import { isolate } from "../../core/text/isolate";
import { CommunityApi } from "../../school/community/CommunityApi";
import { CommentItemBean } from "../../school/community/communityBeans";
import { draftOf } from "../../school/drafts";
import { globalStore } from "../../school/globalStore";
import { CommentEditor } from "./CommentEditor";

/** The editors in which learners comment on posts and on news. Each closes once the school has the comment. */

interface PostComment {
  post_id: number;
  /** The comment that this one answers. */
  answered?: CommentItemBean;
  /** Takes the comment as the school will list it. */
  send: (comment: CommentItemBean) => void;
  /** Asks for the comments again: this one may be there although no answer has come. */
  renew: () => void;
}

interface NewsComment {
  /** The article. */
  information_id: number;
  /** The comment or reply that this one answers, and who has written that. */
  answered?: { id: number; name: string };
  send: () => void;
  renew: () => void;
}

interface Options {
  /** Names what is commented on. */
  subject: string;
  answered?: string;
  placeholder: string;
  maxLength?: number;
  submit: (content: string) => Promise<void>;
  renew: () => void;
}

const MAX_NEWS_COMMENT = 200;

export const CommentHelper = {
  ShowPopup: ({ post_id, answered, send, renew }: PostComment) =>
    open({
      subject: `post ${post_id} ${answered?.id}`,
      answered: answered?.username,
      placeholder: itn("speakSomething"),
      renew,
      submit: async (content) => {
        const id = await CommunityApi.sendComment({
          post_id,
          reply_id: answered?.id ?? "",
          content,
        });
        send(ownComment({ id, post_id, content }, answered));
      },
    }),

  ShowVideoCommentPopup: ({ information_id, answered, send, renew }: NewsComment) =>
    open({
      subject: `news ${information_id} ${answered?.id}`,
      answered: answered?.name,
      placeholder: "快来立个FLAG吧",
      maxLength: MAX_NEWS_COMMENT,
      renew,
      submit: async (content) => {
        const parent_id = answered?.id ?? 0;
        await CommunityApi.sendVideoAddComment({ information_id, parent_id, content });
        send();
      },
    }),
};

/** The editor in which a comment is being written now. */
interface Editor extends Pick<Options, "submit" | "renew"> {
  close: () => void;
}

/** A comment that is being written. */
class CommentDraft {
  text = "";
  editor?: Editor;

  get isEmpty(): boolean {
    return this.text === "";
  }

  /** The same text again joins the send that is under way, also out of another editor. */
  send = errand(async (_here, text: string) => {
    if (!this.editor) return;
    const { submit, renew } = this.editor;
    await orRenew(submit(text), renew);
    // What was typed meanwhile stays.
    if (this.text !== text) return;
    this.text = "";
    this.editor.close();
  });
}

function open({ subject, answered, placeholder, maxLength, ...editor }: Options): void {
  const isNews = maxLength !== undefined;
  const draft = draftOf(`comment on ${subject}`, () => new CommentDraft());
  const close = showModal(
    <CommentEditor
      draft={draft}
      placeholder={answered ? `${itn("reply")} @${isolate(answered)}` : placeholder}
      maxLength={maxLength}
      onKeyboardGone={isNews ? () => close() : undefined}
    />,
    {
      popup: true,
      animationType: "slide-up",
      maskClosable: true,
      maskStyle: { backgroundColor: "rgba(0, 0, 0, 0.36)" },
      style: { bottom: 0 },
      isListenerKeybord: !isAndroid(),
    },
  );
  draft.editor = { ...editor, close };
}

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
