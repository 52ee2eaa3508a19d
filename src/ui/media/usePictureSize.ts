import { useEffect, useState } from "react";
import { Image } from "react-native";

interface Found {
  /** As it was drawn; missing until the picture has answered. */
  size?: { width: number; height: number };
  hasFailed?: boolean;
}

/** What has answered, so that a picture that comes back into view has its place at once. */
const answered = new Map<string, Found>();

export function usePictureSize(url: string): Found {
  const [found, setFound] = useState<Found>({});
  useEffect(() => {
    if (answered.has(url)) return;
    let isGone = false;
    const set = (next: Found) => !isGone && setFound(next);
    Image.getSize(
      url,
      (width, height) => {
        answered.set(url, { size: { width, height } });
        set({ size: { width, height } });
      },
      () => set({ hasFailed: true }),
    );
    return () => {
      isGone = true;
    };
  }, [url]);
  return answered.get(url) ?? found;
}
