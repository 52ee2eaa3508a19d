import { adapterSize } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { usePictureSize } from "../../../ui/media/usePictureSize";

const LONGEST = 279;

/** A picture in its own proportions, at most as wide and as high as a message. */
export function ScheduleImage({ img_url }: { img_url: string }) {
  const { size } = usePictureSize(img_url);
  if (!size) return null;
  const longest = adapterSize(LONGEST);
  const scale = Math.min(1, longest / Math.max(size.width, size.height));
  return (
    <Image
      url={img_url}
      style={{
        width: size.width * scale,
        height: size.height * scale,
        borderRadius: adapterSize(8),
      }}
      resizeMode="contain"
    />
  );
}
