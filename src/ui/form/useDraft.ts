import { useState } from "react";
import { draftOf } from "../../school/drafts";

class TextDraft {
  text = "";

  get isEmpty(): boolean {
    return this.text === "";
  }
}

/**
 * As `useState("")`, for what is typed into a dialog: that closes at a slip of the finger or when the session ends, and
 * the text is still there when the learner opens it again. Whoever has sent it empties it.
 */
export function useDraft(subject: string): [text: string, setText: (text: string) => void] {
  const [draft] = useState(() => draftOf(subject, () => new TextDraft()));
  const [text, setText] = useState(draft.text);
  const keep = (next: string) => {
    draft.text = next;
    setText(next);
  };
  return [text, keep];
}
