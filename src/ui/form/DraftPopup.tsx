import { type ReactNode, useState } from "react";
import { closeModal } from "../../core/dialogs/dialogs";
import { PopupView } from "./PopupView";

interface Props<Value> {
  /** As it is stored. */
  value: Value;
  children: (draft: Value, setDraft: (draft: Value) => void) => ReactNode;
  /** Whether the draft may be confirmed. */
  isReady?: () => boolean;
  onConfirm: (draft: Value) => unknown;
}

/** What `showBottomModal` shows to change a value. It counts once the learner confirms it. */
export function DraftPopup<Value>({
  value,
  children,
  isReady = () => true,
  onConfirm,
}: Props<Value>) {
  const [draft, setDraft] = useState(value);
  const confirm = () => {
    if (!isReady()) return;
    closeModal();
    return onConfirm(draft);
  };
  return <PopupView content={children(draft, setDraft)} confirmOnPress={confirm} />;
}
