import { showModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { itn } from "../../core/text/dictionary";
import { isolate } from "../../core/text/isolate";
import { draftOf, TextDraft } from "../../school/drafts";
import { CommentEditor } from "./CommentEditor";

interface Options {
  /** Names what is commented on. */
  subject: string;
  answered?: string;
  placeholder: string;
  maxLength?: number;
  submit: (content: string) => Promise<void>;
}

/** The editor in which a comment is being written now. */
interface Editor extends Pick<Options, "submit"> {
  close: () => void;
}

/** A comment that is being written. */
class CommentDraft extends TextDraft {
  editor?: Editor;

  /** While a text is being sent, the same text isn't sent a second time, not even from an editor opened anew. */
  send = errand(async (_here, text: string) => {
    if (!this.editor) return;
    await this.editor.submit(text);
    // What was typed meanwhile stays.
    if (this.text !== text) return;
    this.setText("");
    this.editor.close();
  });
}

/** Opens the line in which a comment is written. It closes once the school has the comment. */
export function openCommentEditor({
  subject,
  answered,
  placeholder,
  maxLength,
  ...editor
}: Options): void {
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
      label: "写评论",
      popup: true,
      animationType: "slide-up",
      maskClosable: true,
      maskStyle: { backgroundColor: "rgba(0, 0, 0, 0.36)" },
      style: { bottom: 0 },
    },
  );
  draft.editor = { ...editor, close };
}
