import { showModal } from "../../core/dialogs/dialogs";
import { itn } from "../../core/text/dictionary";
import { isolate } from "../../core/text/isolate";
import { CommentEditor } from "./CommentEditor";

interface Options {
  /** Names what is commented on. */
  subject: string;
  answered?: string;
  placeholder: string;
  maxLength?: number;
  submit: (content: string) => Promise<void>;
}

/** Opens the line in which a comment is written. It closes once the school has the comment. */
export function openCommentEditor({ answered, placeholder, ...editor }: Options): void {
  const close = showModal(
    <CommentEditor
      {...editor}
      placeholder={answered ? `${itn("reply")} @${isolate(answered)}` : placeholder}
      onClose={() => close()}
    />,
    {
      label: "写评论",
      popup: true,
      animationType: "slide-up",
      maskClosable: true,
      maskStyle: { backgroundColor: "rgba(0, 0, 0, 0.36)" },
      style: { bottom: 0 },
    },
  );
}
