/*
 * Shows the poster of a film with a play mark over it and opens the player with the film's url at
 * a tap. The width is fixed, and the height follows the poster once its size is known.
 */
import { StyleSheet, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { usePictureSize } from "../../../ui/media/usePictureSize";
import { POSTER_IMAGE_SUFFIX } from "../../../ui/media/videoPoster";

const WIDTH = 226;
/**
 * Holds the place until the poster's size is known.
 */
const HEIGHT = 162;
/** The least and the greatest height, also of an extremely wide or high film. */
const [LOWEST, HIGHEST] = [60, 500];

/** A still of a film, which opens it. */
export function Video({ url }: { url: string }) {
  const poster = url + POSTER_IMAGE_SUFFIX;
  const { size } = usePictureSize(poster);
  // A poster of 1080 × 1920 gives 226 × 1920 / 1080, about 402. One of 1000 × 200 would give 45
  // and is raised to 60.
  const height = size
    ? Math.min(HIGHEST, Math.max(LOWEST, (WIDTH * size.height) / size.width))
    : HEIGHT;
  return (
    <Touchable
      label="播放视频"
      style={[styles.film, { width: WIDTH, height }]}
      onPress={() => routeTo("videoPlay", { url })}
    >
      <Image url={poster} style={StyleSheet.absoluteFill} />
      <View style={globalStyles.center}>
        <Image picture="module_common_ic_video_action" style={styles.play} />
      </View>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  film: { ...globalStyles.center, borderRadius: 4, overflow: "hidden", backgroundColor: "#f0f0f0" },
  play: { width: 45, height: 45 },
});
