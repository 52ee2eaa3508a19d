import { useRef, useState } from "react";
import { Animated, type GestureResponderEvent, ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import RichText from "../../html/RichText";
import { DRAG_SURFACE, dragged } from "../../kit/dragged";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";

const HANDLE_HEIGHT = 22;

/** The height that the learner has chosen last, for every question. */
let lastHeight = 120;

interface Props {
  content: string;
  /** The room that it shares with the question. */
  maxHeight: number;
}

/** The text that some questions are about, above them. The learner can drag it higher. */
export function MaterialPane({ content, maxHeight }: Props) {
  const [height] = useState(() => new Animated.Value(lastHeight));
  const [isHeld, setHeld] = useState(false);
  const drag = useRef({ fromY: 0, fromHeight: 0 }).current;

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    Object.assign(drag, { fromY: nativeEvent.pageY, fromHeight: lastHeight });
    setHeld(true);
  };
  // Only the pane moves: the question isn't drawn again at every touch.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const wanted = drag.fromHeight + nativeEvent.pageY - drag.fromY;
    lastHeight = Math.max(HANDLE_HEIGHT, Math.min(maxHeight, wanted));
    height.setValue(lastHeight);
  };
  return (
    <Animated.View style={[styles.pane, { height, maxHeight: maxHeight || undefined }]}>
      <ScrollView
        style={globalStyles.flex}
        contentContainerStyle={styles.content}
        // The arrow keys scroll what has the focus.
        tabIndex={0}
        accessibilityLabel={itn("material")}
      >
        <Text style={styles.tag}>{itn("material")}</Text>
        <RichText nodes={content} imgIsNeedPreview />
      </ScrollView>
      <View
        style={styles.handle}
        {...dragged({ onStart: start, onMove: follow, onEnd: () => setHeld(false) })}
      >
        <Image
          picture={
            isHeld ? "module_practise_icon_ques_finger_hover" : "module_practise_icon_ques_finger"
          }
          style={styles.finger}
          alt="上下拖动，调整材料的高度"
        />
      </View>
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  // The handle reaches down over the question.
  pane: { zIndex: 1 },
  content: { ...column, padding: 15, paddingBottom: 32 },
  tag: {
    alignSelf: "flex-start",
    marginBottom: 8,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 12,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
    overflow: "hidden",
  },
  handle: {
    position: "absolute",
    bottom: -16,
    left: 0,
    right: 0,
    height: 32,
    zIndex: 1,
    alignItems: "center",
    justifyContent: "center",
    web: { ...DRAG_SURFACE, cursor: "ns-resize" },
  },
  finger: { width: 59, height: 22 },
});
