import { useEffect, useState } from "react";
import { Image } from "react-native";
import { NativeAction } from "../../core/host/NativeAction";
import { isAndroid } from "../../core/platform/platform";

interface Props {
  url: string;
  onLoad: () => void;
  onError: () => void;
}

/** The picture of the advert, as wide as the screen. */
export function LaunchPicture({ url, onLoad, onError }: Props) {
  const [aspectRatio, setAspectRatio] = useState(0);
  useEffect(() => {
    if (isAndroid()) NativeAction.nativeLinkToAppPage();
    Image.getSize(url, (width, height) => setAspectRatio(width / height), onError);
  }, [url, onError]);
  if (!aspectRatio) return null;
  return (
    <Image
      source={{ uri: url }}
      style={{ width: "100%", aspectRatio }}
      alt=""
      onLoad={onLoad}
      onError={onError}
    />
  );
}
