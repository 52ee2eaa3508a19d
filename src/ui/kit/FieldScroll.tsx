import { type RefObject, useRef } from "react";
import { type ScrollViewInstance, type ScrollViewProps, TextInput } from "react-native";
import { PageScroll } from "./PageScroll";

interface Props extends ScrollViewProps {
  ref?: RefObject<ScrollViewInstance | null>;
}

/** A scroll view with fields in it. With the keyboard up, the first tap on a button acts, and the field is in sight. */
export function FieldScroll({ ref, ...props }: Props) {
  const own = useRef<ScrollViewInstance>(null);
  const view = ref ?? own;
  return (
    <PageScroll
      ref={view}
      keyboardShouldPersistTaps="handled"
      onKeyboardDidShow={() => view.current && showField(view.current)}
      {...props}
    />
  );
}

const MARGIN = 12;

/** Android does this itself; an iPhone leaves a field behind the end of a view that has become shorter. */
function showField(view: ScrollViewInstance): void {
  const field = TextInput.State.currentlyFocusedInput();
  const content = view.getInnerViewRef();
  if (!field || !content?.contains(field)) return;
  const { bottom, height } = view.getBoundingClientRect();
  const box = field.getBoundingClientRect();
  if (box.bottom + MARGIN <= bottom) return;
  const end = box.bottom + MARGIN - height;
  view.scrollTo({ y: Math.min(end, box.top) - content.getBoundingClientRect().top });
}
