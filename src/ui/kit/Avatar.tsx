import { UrlHelper } from "../../core/host/UrlHelper";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { ImageExt } from "./ImageExt";

interface Props {
  /** Whole, or as a path of the server. */
  url: string;
  size: number;
}

/** The round picture of a person. */
export const Avatar = ({ url, size }: Props) => (
  <ImageExt
    size={size}
    source={url ? { uri: UrlHelper.getImageSourceUrl(url) } : undefined}
    style={{ borderRadius: adapterSize(size) }}
  />
);
