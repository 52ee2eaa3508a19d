import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { useFolded } from "../../../ui/kit/FoldedText";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";

/** A text on one line; an arrow opens it if it is longer. */
export function FoldedLine({ children }: { children: string }) {
  const { text, isLong, isOpen, toggle } = useFolded(children, 1, styles.text);
  return (
    <View style={styles.row}>
      <View style={globalStyles.flex}>{text}</View>
      {isLong ? (
        <Touchable
          style={styles.button}
          label={isOpen ? "收起" : "展开"}
          aria-expanded={isOpen}
          onPress={toggle}
        >
          <Image
            picture={
              isOpen
                ? "module_microlessons_ic_video_arrow_up"
                : "module_microlessons_ic_video_arrow_down"
            }
            style={styles.arrow}
          />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingRight: 24 },
  text: globalStyles.contentLine,
  // Lies in a margin of its own. Otherwise the text would narrow when the arrow appears.
  button: {
    position: "absolute",
    right: 0,
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
  },
  arrow: { width: 12, height: 7 },
});
