import { Animated, View } from "react-native";
import {
  GestureDetector,
  GestureHandlerRootView,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from "react-native-gesture-handler";
import { globalStyles } from "../../core/style/colors";
import { Picture } from "./Picture";
import { useZoom } from "./useZoom";

export interface ZoomPictureProps {
  url: string;
  /** One tap; two of them zoom. */
  onTap: () => void;
  /** The other pictures stand beside the screen, in their own size. */
  isShown: boolean;
  isZoomed: boolean;
  /** While a picture is larger than the screen, a finger moves it and not the pages. */
  onZoom: (isZoomed: boolean) => void;
}

/** How long a tap waits for a second one. */
const TAP_DELAY = 250;
/** A finger that goes farther doesn't tap. */
const TAP_SLACK = 10;

/** A picture that fills the screen and can be enlarged. */
export function ZoomPicture({ url, onTap, isShown, isZoomed, onZoom }: ZoomPictureProps) {
  const zoom = useZoom(isShown, onZoom);
  const pinch = usePinchGesture({
    runOnJS: true,
    onUpdate: ({ scaleChange, focalX, focalY }) =>
      zoom.zoomBy(scaleChange, { x: focalX, y: focalY }),
  });
  const pan = usePanGesture({
    runOnJS: true,
    enabled: isZoomed,
    onUpdate: ({ changeX, changeY }) => zoom.moveBy({ x: changeX, y: changeY }),
  });
  const tap = useTapGesture({ runOnJS: true, maxDistance: TAP_SLACK, onActivate: onTap });
  const twoTaps = useTapGesture({
    runOnJS: true,
    numberOfTaps: 2,
    maxDelay: TAP_DELAY,
    maxDistance: TAP_SLACK,
    onActivate: zoom.toggle,
  });
  const gesture = useSimultaneousGestures(pinch, pan, useExclusiveGestures(twoTaps, tap));
  return (
    <GestureHandlerRootView style={globalStyles.flex}>
      <GestureDetector gesture={gesture}>
        <View style={globalStyles.flex}>
          <Animated.View style={zoom.style}>
            <Picture url={url} />
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}
