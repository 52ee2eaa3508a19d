import { useEffect, useState } from "react";
import { Image, type ImageProps, Platform } from "react-native";

interface Found {
  /** The picture's own; missing until it has loaded. */
  size?: { width: number; height: number };
  /** For an `Image` as wide as the page, so that Android keeps the picture sharp. */
  resizeMethod?: ImageProps["resizeMethod"];
  hasFailed?: boolean;
}

/** The sizes that are known, so that a picture that comes back into view has its place at once. */
const known = new Map<string, Found>();

/** Android draws no larger picture: 100 MB, at 4 bytes for each point. */
const MOST_POINTS = 25_000_000;
/** The first Android that draws pictures longer than its graphics chip can hold. */
const DRAWS_LONG_ONES = 28;

/** By itself Android halves a picture until no side has more than 2048 points: the text of a long one is lost. */
const resizeMethodOf = (points: number): ImageProps["resizeMethod"] =>
  points < MOST_POINTS && Number(Platform.Version) >= DRAWS_LONG_ONES ? "none" : "auto";

export function usePictureSize(url: string): Found {
  const [found, setFound] = useState<Found>({});
  useEffect(() => {
    if (known.has(url)) return;
    let isGone = false;
    const set = (next: Found) => !isGone && setFound(next);
    Image.getSize(
      url,
      (width, height) => {
        const next = { size: { width, height }, resizeMethod: resizeMethodOf(width * height) };
        known.set(url, next);
        set(next);
      },
      () => set({ hasFailed: true }),
    );
    return () => {
      isGone = true;
    };
  }, [url]);
  return known.get(url) ?? found;
}
