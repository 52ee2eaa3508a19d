/*
 * Draws the advert's picture across the full width once its size is known, and reports loading or
 * failure to its owner. The size comes from usePictureSize before the image is mounted, so a
 * picture can fail at either of two moments, and both end in onError.
 */
import { useEffect } from "react";
import { NativeAction } from "../../core/host/NativeAction";
import { isAndroid } from "../../core/platform/platform";
import { Image } from "../../ui/kit/Image";
import { Touchable, type TouchableProps } from "../../ui/kit/Touchable";
import { usePictureSize } from "../../ui/media/usePictureSize";

interface Props extends TouchableProps {
  url: string;
  onLoad: () => void;
  onError: () => void;
}

/** The picture of the advert, as wide as the screen. */
export function LaunchPicture({ url, onLoad, onError, ...press }: Props) {
  const { size, resizeMethod, hasFailed } = usePictureSize(url);
  // Android's host is told on mount, without waiting for the picture. On other platforms that is
  // left to the owner's callbacks.
  useEffect(() => {
    if (isAndroid()) NativeAction.nativeLinkToAppPage();
  }, []);
  // Without a size no Image is mounted whose own onError could fire, so a failed measurement has
  // to be reported from here.
  useEffect(() => {
    if (hasFailed) onError();
  }, [hasFailed]);
  // The height follows from the size: a picture of 750 by 1500 has the ratio 0.5 and stands 750
  // high on a screen 375 wide.
  if (!size) return null;
  return (
    <Touchable {...press} style={{ width: "100%" }}>
      <Image
        url={url}
        resizeMethod={resizeMethod}
        style={{ width: "100%", aspectRatio: size.width / size.height }}
        onLoad={onLoad}
        onError={onError}
      />
    </Touchable>
  );
}
