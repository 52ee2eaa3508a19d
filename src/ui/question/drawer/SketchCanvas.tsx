import { useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";

const WIDTH = 1.5;

interface Props {
  /** Each a path as SVG writes it. */
  strokes: readonly string[];
  onStroke: (stroke: string) => void;
}

/** A clear surface to draw on with a finger. */
export function SketchCanvas({ strokes, onStroke }: Props) {
  const [current, setCurrent] = useState("");
  const point = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
    `${Math.round(locationX)} ${Math.round(locationY)}`;
  const end = () => {
    if (current) onStroke(current);
    setCurrent("");
  };
  return (
    <View
      style={styles.surface}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      // A tap leaves a dot.
      onResponderGrant={(event) => setCurrent(`M${point(event)}l0 0`)}
      onResponderMove={(event) => setCurrent((path) => `${path}L${point(event)}`)}
      onResponderRelease={end}
      onResponderTerminate={end}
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
  surface: { flex: 1, web: { touchAction: "none", cursor: "crosshair" } },
});
