import { Image, View } from "react-native";
import { UrlHelper } from "../../../core/host/UrlHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CommunityResourceBean } from "../../../school/community/communityBeans";
import { Touchable } from "../../../ui/kit/Touchable";
import { usePictureSize } from "../../../ui/media/usePictureSize";
import { CommunityPostType, RefreshKey } from "../communityVocabulary";
import { singleSize } from "./pictureSize";
import type { PostProps } from "./post";
import { Video } from "./Video";

const urlOf = ({ resource_url }: CommunityResourceBean) =>
  UrlHelper.getImageSourceUrl(resource_url);

/** The pictures of a post, or its film. */
export function PostMedia({ post: { resources }, refreshKey }: PostProps) {
  if (resources.length === 0) return null;
  const isWhole = refreshKey === RefreshKey.POSTDETAILKEY;
  const images = resources.map((resource) => ({ url: urlOf(resource) }));
  const draw = (resource: CommunityResourceBean, index: number) => {
    const url = urlOf(resource);
    if (resource.type !== CommunityPostType.IMAGE) return <Video key={index} url={url} />;
    return (
      <Touchable
        key={index}
        label={`图片${index + 1}`}
        onPress={() => globalRouter.push("bigImage", { fullScreenShow: true, images, index })}
      >
        {isWhole ? (
          <WidePicture url={url} />
        ) : resources.length === 1 ? (
          <SinglePicture url={url} />
        ) : (
          <Image source={{ uri: url }} style={[styles.place, styles.square]} alt="" />
        )}
      </Touchable>
    );
  };
  return (
    <View
      style={[
        styles.media,
        isWhole ? styles.below : styles.rows,
        resources.length === 4 && !isWhole && styles.twoByTwo,
      ]}
    >
      {resources.map(draw)}
    </View>
  );
}

function SinglePicture({ url }: { url: string }) {
  const { size } = usePictureSize(url);
  return <Image source={{ uri: url }} style={[styles.place, singleSize(size)]} alt="" />;
}

/** Across the page, at its own proportions. */
function WidePicture({ url }: { url: string }) {
  const { size = { width: 4, height: 3 } } = usePictureSize(url);
  // One that is all but a line would leave the reader nothing else; it opens as a whole.
  const aspectRatio = Math.min(10, Math.max(0.1, size.width / size.height));
  return (
    <Image source={{ uri: url }} style={[styles.place, { width: "100%", aspectRatio }]} alt="" />
  );
}

const styles = ScaledStyleSheet.create({
  media: { marginTop: 14 },
  below: { gap: 5 },
  rows: { flexDirection: "row", flexWrap: "wrap", alignSelf: "flex-start", gap: 6, maxWidth: 318 },
  twoByTwo: { maxWidth: 210 },
  place: { borderRadius: 4, backgroundColor: "#f0f0f0" },
  square: { width: 102, height: 102 },
});
