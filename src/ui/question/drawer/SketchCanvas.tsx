import { useRef, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DRAG_SURFACE, dragged } from "../../kit/dragged";

const WIDTH = 1.5;

interface Props {
  /** Each a path as SVG writes it. */
  strokes: readonly string[];
  onStroke: (stroke: string) => void;
}

/** A clear surface to draw on with a finger. */
export function SketchCanvas({ strokes, onStroke }: Props) {
  const [current, setCurrent] = useState("");
  const corner = useRef({ x: 0, y: 0 }).current;
  // `locationX` won't do: on Android it counts from the view under the finger, which may be another one by now.
  const point = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    `${Math.round(pageX - corner.x)} ${Math.round(pageY - corner.y)}`;
  const start = (event: GestureResponderEvent) => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    Object.assign(corner, { x: pageX - locationX, y: pageY - locationY });
    // A tap leaves a dot.
    setCurrent(`M${point(event)}l0 0`);
  };
  const end = () => {
    if (current) onStroke(current);
    setCurrent("");
  };
  return (
    <View
      style={styles.surface}
      {...dragged({
        onStart: start,
        onMove: (event) => setCurrent((path) => `${path}L${point(event)}`),
        onEnd: end,
      })}
    >
      <Svg width="100%" height="100%" pointerEvents="none">
        {[...strokes, current].map((stroke, index) => (
          <Path
            // biome-ignore lint/suspicious/noArrayIndexKey: strokes lie above each other in their order
            key={index}
            d={stroke}
            stroke={globalColors.mainColor}
            strokeWidth={WIDTH}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        ))}
      </Svg>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  surface: { flex: 1, web: { ...DRAG_SURFACE, cursor: "crosshair" } },
});
