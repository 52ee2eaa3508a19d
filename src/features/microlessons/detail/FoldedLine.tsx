import { useState } from "react";
import { Image, type LayoutChangeEvent, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/** Free beside a text that fills its line, by reason of rounding and of where a character would have broken. */
const SLACK = 4;

const widthOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

/** A text on one line; an arrow opens it if it is longer. */
export function FoldedLine({ children }: { children: string }) {
  const [isOpen, setOpen] = useState(false);
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const isLong = room > 0 && width >= room - SLACK;
  return (
    <View style={styles.row}>
      <View style={styles.room} onLayout={(event) => setRoom(widthOf(event))}>
        <Text
          style={styles.text}
          numberOfLines={isOpen ? undefined : 1}
          onLayout={(event) => setWidth(widthOf(event))}
        >
          {children}
        </Text>
      </View>
      {isLong ? (
        <Touchable
          style={styles.button}
          label={isOpen ? "收起" : "展开"}
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
        >
          <Image
            source={image(
              isOpen
                ? "module_microlessons_ic_video_arrow_up"
                : "module_microlessons_ic_video_arrow_down",
            )}
            style={styles.arrow}
            alt=""
          />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingRight: 24 },
  room: { flex: 1, alignItems: "flex-start" },
  text: { ...globalStyles.contentLine, maxWidth: "100%" },
  // In the margin that is kept for it, so that its coming doesn't narrow the text.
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
