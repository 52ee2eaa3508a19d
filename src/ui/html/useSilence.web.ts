import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";

/** While another page covers a text, its films and sounds are silent. `findText` gives what holds them. */
export function useSilence(findText: () => HTMLElement | null | undefined): void {
  // A dialog's text stands outside of all pages.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const started = new Set<Element>();
    // A press into the page of a film site is only told by the focus that it takes from the window.
    const note = () => {
      const text = findText();
      const focused = text?.ownerDocument.activeElement;
      if (focused?.matches("iframe") && text?.contains(focused)) started.add(focused);
    };
    const silence = () => {
      for (const film of findText()?.querySelectorAll<HTMLMediaElement>("video, audio") ?? [])
        film.pause();
      // The film of another site can't be paused, but it can be loaded anew.
      for (const frame of started) frame.replaceWith(frame.cloneNode());
      started.clear();
    };
    window.addEventListener("blur", note);
    const stop = navigation?.addListener("blur", silence);
    return () => {
      window.removeEventListener("blur", note);
      stop?.();
    };
  }, [navigation]);
}
