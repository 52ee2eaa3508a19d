import { createContext, useContext } from "react";

/** Hears that a slide's picture is on its way, and that it has come. */
export const SlidePicture = createContext<(isLoading: boolean) => void>(() => undefined);

/** For an `Image` in a slide: the carousel doesn't turn to it before it has come. */
export function useSlidePicture() {
  const tell = useContext(SlidePicture);
  const end = () => tell(false);
  // For a picture that fails, Android calls `onError` alone.
  return { onLoadStart: () => tell(true), onLoadEnd: end, onError: end };
}
