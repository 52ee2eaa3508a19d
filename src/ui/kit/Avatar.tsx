/*
 * Rounds a picture by a radius as large as its scaled size; an empty address gives no source.
 */
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { ImageExt } from "./ImageExt";

interface Props {
  url: string;
  size: number;
}

/** The round picture of a person. */
export const Avatar = ({ url, size }: Props) => (
  <ImageExt
    size={size}
    source={url ? { uri: url } : undefined}
    style={{ borderRadius: adapterSize(size) }}
  />
);
