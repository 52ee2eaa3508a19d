import { useEffect, useState } from "react";
import { Image } from "react-native";

interface Found {
  /** As it was drawn; missing until the picture has answered. */
  size?: { width: number; height: number };
  hasFailed?: boolean;
}

export function usePictureSize(url: string): Found {
  const [found, setFound] = useState<Found>({});
  useEffect(() => {
    let isGone = false;
    const set = (next: Found) => !isGone && setFound(next);
    Image.getSize(
      url,
      (width, height) => set({ size: { width, height } }),
      () => set({ hasFailed: true }),
    );
    return () => {
      isGone = true;
    };
  }, [url]);
  return found;
}
