import { useEffect, useState } from "react";
import type { ViewStyle } from "react-native";
import {
  IMAGE_MODAL_KEY,
  IMAGE_MODAL_STYLE_KEY,
  MODAL_KEY,
  MODAL_STYLE_KEY,
  type ModalKey,
  type ModalOptions,
} from "../../core/dialogs/dialogs";
import { addKeyboardListener, removeKeyboardListener } from "../../core/dialogs/keyboard";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { Modal } from "./Modal";

interface Props {
  /** The event that shows and closes the dialog of this host. */
  listenerKey?: ModalKey;
}

/** Shows the dialogs that `showModal` and its kin send to its key. */
export const ModalHost = ({ listenerKey = MODAL_KEY }: Props) => (
  <Host key={listenerKey} listenerKey={listenerKey} styleKey={MODAL_STYLE_KEY} />
);

/** Stands beside the main host, so that two dialogs can be open at once. */
export const ImageModalHost = ({ listenerKey = IMAGE_MODAL_KEY }: Props) => (
  <Host key={listenerKey} listenerKey={listenerKey} styleKey={IMAGE_MODAL_STYLE_KEY} />
);

function Host({
  listenerKey,
  styleKey,
}: {
  listenerKey: ModalKey;
  styleKey: typeof MODAL_STYLE_KEY | typeof IMAGE_MODAL_STYLE_KEY;
}) {
  const [options, setOptions] = useState<ModalOptions>({ visible: false });
  const close = () => setOptions((current) => ({ ...current, visible: false }));
  const changeStyle = (style: ViewStyle) =>
    setOptions((current) => ({ ...current, style: { ...current.style, ...style } }));

  useEffect(() => {
    const shown = addEventListener(listenerKey, (next) =>
      setOptions((current) => (next.visible === true ? next : { ...current, visible: false })),
    );
    const styled = addEventListener(styleKey, changeStyle);
    return () => {
      shown.remove();
      styled.remove();
    };
  }, []);

  const followsKeyboard =
    options.visible === true && options.isListenerKeybord === true && !isWeb();
  useEffect(() => {
    if (!followsKeyboard) return;
    const subscriptions = addKeyboardListener((bottom) => changeStyle({ bottom }));
    return () => removeKeyboardListener(subscriptions);
  }, [followsKeyboard]);

  return (
    <Modal
      {...options}
      style={{ backgroundColor: "transparent", ...options.style }}
      onClose={close}
    />
  );
}
