import { type RefObject, useEffect, useRef } from "react";
import type { ViewInstance } from "react-native";

/**
 * The page and the dialogs above it. Keyboard and screen reader reach the topmost alone; a dialog that closes gives
 * the focus back to where it was.
 */

const layers: HTMLElement[] = [];

function letTopmostBeReached(): void {
  for (const [index, layer] of layers.entries()) layer.inert = index < layers.length - 1;
}

export function useLayer(layer: RefObject<ViewInstance | null>, onEscape?: () => void): void {
  const latestEscape = useRef(onEscape);
  latestEscape.current = onEscape;

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    const focused = document.activeElement;
    const isPage = layers.length === 0;
    layers.push(element);
    letTopmostBeReached();
    if (!isPage) {
      element.tabIndex = -1;
      element.style.outline = "none";
      if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    }

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === "Escape" && layers.at(-1) === element) latestEscape.current?.();
    };
    // On the way down, since a text field keeps the key to itself.
    document.addEventListener("keydown", onKeyDown, true);
    return () => {
      document.removeEventListener("keydown", onKeyDown, true);
      layers.splice(layers.indexOf(element), 1);
      letTopmostBeReached();
      if (focused instanceof HTMLElement && focused.isConnected)
        focused.focus({ preventScroll: true });
    };
  }, [layer]);
}
