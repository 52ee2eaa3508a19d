import { reaction } from "mobx";
import { useEffect, useState } from "react";
import { draftOf, TextDraft } from "../../school/drafts";

/**
 * As `useState("")`, for what is typed into a dialog: that closes at a slip of the finger or when the session ends, and
 * the text is still there when the learner opens it again. Whoever has sent it empties it.
 */
export function useDraft(subject: string): [text: string, setText: (text: string) => void] {
  const [draft] = useState(() => draftOf(subject, () => new TextDraft()));
  const [text, setText] = useState(draft.text);
  // What the device has kept comes a moment later.
  useEffect(() => reaction(() => draft.text, setText, { fireImmediately: true }), [draft]);
  return [text, draft.setText];
}
