/*
 * Shows a row of pictures and lets the learner move by swipe or arrow key and leave by tap or
 * Escape. Both ways of moving go through one function, which keeps the position in range and ends
 * any zoom. The zoom state lives here because it also switches the pager's swiping off.
 */
import { useRef, useState } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";
import { Pager } from "../kit/Pager";
import { Text } from "../kit/Text";
import { useStaysPut } from "../page/useStaysPut";
import { useKeys } from "./useKeys";
import { ZoomPicture } from "./ZoomPicture";

interface Props {
  urls: string[];
  /** The picture shown first. */
  index?: number;
  onClose: () => void;
}

/** Pictures one beside the other, each as large as the screen. A tap closes. */
export function PictureViewer({ urls, index = 0, onClose }: Props) {
  // The index counts only at mounting; a later change of the prop doesn't move the viewer.
  const [shown, setShown] = useState(index);
  const [isZoomed, setZoomed] = useState(false);
  useStaysPut(isZoomed);
  const page = useRef<ViewInstance>(null);

  const show = (position: number) => {
    // With three pictures, -1 and 3 aren't in the array, so an arrow key does nothing at either
    // end.
    if (position === shown || !(position in urls)) return;
    setShown(position);
    // Without this the next picture would start with swiping still switched off.
    setZoomed(false);
  };
  useKeys(page, {
    ArrowLeft: () => show(shown - 1),
    ArrowRight: () => show(shown + 1),
    Escape: onClose,
  });
  return (
    <View ref={page} style={styles.page}>
      <Pager index={shown} onRest={show} swipeable={!isZoomed} preload forgets>
        {urls.map((url, position) => (
          <ZoomPicture
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand here twice
            key={position}
            url={url}
            onTap={onClose}
            isShown={position === shown}
            isZoomed={isZoomed}
            onZoom={setZoomed}
          />
        ))}
      </Pager>
      {urls.length > 1 ? (
        <Text style={styles.count}>
          {shown + 1}/{urls.length}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000" },
  count: {
    position: "absolute",
    top: getStatusBarHeight() + 15,
    alignSelf: "center",
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    fontSize: 14,
    color: "#fff",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
    overflow: "hidden",
    pointerEvents: "none",
  },
});
