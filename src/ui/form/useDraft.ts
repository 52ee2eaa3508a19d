import { reaction } from "mobx";
import { useEffect, useState } from "react";
import { draftOf, TextDraft } from "../../school/drafts";

/**
 * As `useState("")`, for what is typed into a form. The form may close at a slip of the finger or when the session ends;
 * the text is still there when it opens again. Call `forget` once the school has the text.
 */
export function useDraft(
  subject: string,
): [text: string, setText: (text: string) => void, forget: () => void] {
  const [draft] = useState(() => draftOf(subject, () => new TextDraft()));
  const [text, setText] = useState(draft.text);
  // A text kept on the device is read only after the first drawing.
  useEffect(() => reaction(() => draft.text, setText, { fireImmediately: true }), [draft]);
  return [text, draft.setText, () => draft.forget(text)];
}
