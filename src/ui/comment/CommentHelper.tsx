import { showModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { isAndroid } from "../../core/platform/platform";
import { itn } from "../../core/text/dictionary";
import { isolate } from "../../core/text/isolate";
import { CommunityApi } from "../../school/community/CommunityApi";
import { CommentItemBean } from "../../school/community/communityBeans";
import { globalStore } from "../../school/globalStore";
import { CommentEditor } from "./CommentEditor";

/** The editors in which learners comment on posts and on news. Each closes once the school has the comment. */

interface PostComment {
  post_id: number;
  /** The comment that this one answers. */
  answered?: CommentItemBean;
  /** Takes the comment as the school will list it. */
  send: (comment: CommentItemBean) => void;
}

interface NewsComment {
  /** The article. */
  information_id: number;
  /** The comment or reply that this one answers, and who has written that. */
  answered?: { id: number; name: string };
  send: () => void;
}

interface Options {
  /** Names what is commented on. */
  subject: string;
  answered?: string;
  placeholder: string;
  maxLength?: number;
  submit: (content: string) => Promise<void>;
}

const MAX_NEWS_COMMENT = 200;

/** What was typed and not sent, by who has typed it and the subject. */
const drafts = new Map<string, string>();

/** Where the learner's draft stands. What somebody typed before signing in is theirs from now on. */
function takeDraft(subject: string): string {
  const { isLogin, user_id } = globalStore.accountStore;
  const [own, visitors] = [`${isLogin ? user_id : 0} ${subject}`, `0 ${subject}`];
  const draft = drafts.get(own) ?? drafts.get(visitors) ?? "";
  drafts.delete(visitors);
  drafts.set(own, draft);
  return own;
}

export const CommentHelper = {
  ShowPopup: ({ post_id, answered, send }: PostComment) =>
    open({
      subject: `post ${post_id} ${answered?.id}`,
      answered: answered?.username,
      placeholder: itn("speakSomething"),
      submit: async (content) => {
        const id = await CommunityApi.sendComment({
          post_id,
          reply_id: answered?.id ?? "",
          content,
        });
        send(ownComment({ id, post_id, content }, answered));
      },
    }),

  ShowVideoCommentPopup: ({ information_id, answered, send }: NewsComment) =>
    open({
      subject: `news ${information_id} ${answered?.id}`,
      answered: answered?.name,
      placeholder: "快来立个FLAG吧",
      maxLength: MAX_NEWS_COMMENT,
      submit: async (content) => {
        const parent_id = answered?.id ?? 0;
        await CommunityApi.sendVideoAddComment({ information_id, parent_id, content });
        send();
      },
    }),
};

function open({ subject, answered, placeholder, maxLength, submit }: Options): void {
  const isNews = maxLength !== undefined;
  const draft = takeDraft(subject);
  const onSend = errand(async () => {
    await submit(drafts.get(draft) ?? "");
    drafts.delete(draft);
    close();
  });
  const close = showModal(
    <CommentEditor
      draft={drafts.get(draft) ?? ""}
      onChange={(text) => drafts.set(draft, text)}
      onSend={onSend}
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
