import { useEffect, useState } from "react";
import { Image } from "react-native";

/** A picture at its own size, or as wide as its place where that is narrower. */
export function LandingPicture({ url }: { url: string }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    let isGone = false;
    Image.getSize(
      url,
      (width, height) => !isGone && setSize({ width, height }),
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, [url]);

  const { width, height } = size;
  if (!height) return null;
  return (
    <Image
      source={{ uri: url }}
      style={{ width, maxWidth: "100%", aspectRatio: width / height, alignSelf: "center" }}
      alt=""
    />
  );
}
