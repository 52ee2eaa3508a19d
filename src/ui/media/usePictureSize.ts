import { useEffect, useState } from "react";
import { Image, type ImageProps, Platform } from "react-native";

interface Found {
  /** As it was drawn; missing until the picture has answered. */
  size?: { width: number; height: number };
  /** For an `Image` as wide as the page: the picture stays as sharp as it is. */
  resizeMethod?: ImageProps["resizeMethod"];
  hasFailed?: boolean;
}

/** What has answered, so that a picture that comes back into view has its place at once. */
const answered = new Map<string, Found>();

/** Android draws no more of one picture: 100 MB, or 4 bytes for each point. */
const MOST_POINTS = 25_000_000;
/** The first Android that draws pictures longer than its graphics chip can hold. */
const DRAWS_LONG_ONES = 28;

/** Android halves a picture until no side has more than 2048 points, and nobody can read a long one any more. */
const resizeMethodOf = (points: number): ImageProps["resizeMethod"] =>
  points < MOST_POINTS && Number(Platform.Version) >= DRAWS_LONG_ONES ? "none" : "auto";

export function usePictureSize(url: string): Found {
  const [found, setFound] = useState<Found>({});
  useEffect(() => {
    if (answered.has(url)) return;
    let isGone = false;
    const set = (next: Found) => !isGone && setFound(next);
    Image.getSize(
      url,
      (width, height) => {
        const next = { size: { width, height }, resizeMethod: resizeMethodOf(width * height) };
        answered.set(url, next);
        set(next);
      },
      () => set({ hasFailed: true }),
    );
    return () => {
      isGone = true;
    };
  }, [url]);
  return answered.get(url) ?? found;
}
