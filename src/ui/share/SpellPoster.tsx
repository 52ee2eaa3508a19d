import { useWindowDimensions, View } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { PictureToKeep } from "../kit/PictureToKeep";
import { Touchable } from "../kit/Touchable";

/** Height of the poster for each point of its width. */
const RATIO = 287 / 255;

/** The poster that invites to a group purchase. A long press saves it, a tap on it or beside it closes the sheet. */
export function SpellPoster({ url }: { url: string }) {
  const window = useWindowDimensions();
  const height = window.height - 280;
  const width = Math.min(window.width - 100, (height - 20) / RATIO);
  return (
    <View style={[globalStyles.center, { height }]}>
      <Touchable
        style={styles.around}
        activeOpacity={1}
        onPress={() => closeModal()}
        label="关闭"
      />
      <PictureToKeep url={url} name="拼团海报" onPress={() => closeModal()}>
        <Image url={url} style={[styles.poster, { width, height: width * RATIO }]} />
      </PictureToKeep>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  around: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
  poster: { borderRadius: 20 },
});
