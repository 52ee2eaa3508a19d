import type { ImageProps, ImageSourcePropType } from "react-native";
import { image } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { useStateFrom } from "./useStateFrom";

export interface ImageExtProps extends Omit<ImageProps, "source"> {
  source?: ImageSourcePropType;
  /** Width and height. */
  size?: number;
  /** Shown in place of a picture that is missing or fails to load; the default avatar without it. */
  errorSource?: ImageSourcePropType;
}

/** A square picture with another to fall back on. */
export function ImageExt({
  source,
  size = 0,
  errorSource = image("module_common_ic_head_default"),
  style,
  ...props
}: ImageExtProps) {
  const uri = uriOf(source);
  const [failed, setFailed] = useStateFrom<string | undefined>(undefined, uri);
  const isMissing = !source || uri === "" || (uri !== undefined && uri === failed);
  const side = adapterSize(size);
  return (
    <Image
      {...props}
      source={isMissing ? errorSource : source}
      defaultSource={uri && !isMissing && !isWeb() ? errorSource : undefined}
      onError={(event) => {
        setFailed(uri);
        props.onError?.(event);
      }}
      style={[{ width: side, height: side }, style]}
    />
  );
}

/** The address of a picture that isn't packaged with the app. */
function uriOf(source: ImageSourcePropType | undefined): string | undefined {
  if (!source || typeof source !== "object" || Array.isArray(source)) return undefined;
  if ("__packager_asset" in source) return undefined;
  return "uri" in source ? (source.uri ?? "") : undefined;
}
