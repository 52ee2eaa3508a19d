import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CommunityResourceBean } from "../../../school/community/communityBeans";
import { Image } from "../../../ui/kit/Image";
import { PictureGrid, PictureLink } from "../../../ui/media/PictureGrid";
import { usePictureSize } from "../../../ui/media/usePictureSize";
import { CommunityPostType, RefreshKey } from "../communityVocabulary";
import type { PostProps } from "./post";
import { Video } from "./Video";

/** The pictures of a post, or its film. */
export function PostMedia({ post: { resources }, refreshKey }: PostProps) {
  if (resources.length === 0) return null;
  const urls = resources.map(({ resource_url }) => resource_url);
  const isFilm = ({ type }: CommunityResourceBean) => type !== CommunityPostType.IMAGE;
  if (refreshKey !== RefreshKey.POSTDETAILKEY && !resources.some(isFilm))
    return <PictureGrid urls={urls} side={102} isAloneWhole style={styles.media} />;
  const draw = (resource: CommunityResourceBean, index: number) => {
    const url = urls[index] as string;
    if (isFilm(resource)) return <Video key={index} url={url} />;
    return (
      <PictureLink key={index} urls={urls} index={index}>
        <Photo url={url} />
      </PictureLink>
    );
  };
  return <View style={[styles.media, styles.below]}>{resources.map(draw)}</View>;
}

/** Across the page, at its own proportions. */
function Photo({ url }: { url: string }) {
  const { size = { width: 4, height: 3 }, resizeMethod } = usePictureSize(url);
  // An extremely high picture would fill the page for many screens, so only a part of it shows. A tap shows it whole.
  const aspectRatio = Math.min(10, Math.max(0.1, size.width / size.height));
  return (
    // The limit stands on a view: on phones a picture's height doesn't follow a limit to its own width.
    <View style={aspectRatio < 1 && styles.upright}>
      <Image
        url={url}
        // Nine photos at full size would fill a phone's memory. A tap opens each in full.
        resizeMethod={aspectRatio < 0.5 ? resizeMethod : "auto"}
        style={[styles.wide, { aspectRatio }]}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  media: { marginTop: 14 },
  below: { gap: 5 },
  wide: { width: "100%", borderRadius: 4, backgroundColor: "#f0f0f0" },
  // Otherwise an upright picture would be higher than a wide window.
  upright: { maxWidth: 450 },
});
