import { isValidElement, type ReactElement, type ReactNode, useState } from "react";
import { type TextProps, View } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { Text } from "./Text";

export interface TagProps {
  children: ReactNode;
  lineHeight: number;
  topOffset?: number;
}

/** A view within a text, in the middle of its line. */
export function Tag({ children, lineHeight: height, topOffset }: TagProps) {
  // Without a width of its own the view is cut off once Android lays out the text again.
  const [width, setWidth] = useState<number>();
  const offset = topOffset || getTextDescent(height);
  if (isIOS()) {
    return (
      <View style={[globalStyles.center, { height, paddingTop: offset }]}>{clipped(children)}</View>
    );
  }
  return (
    <View style={[globalStyles.center, { height }]}>
      <View
        style={{ height, width, top: offset, justifyContent: "center" }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {children}
      </View>
    </View>
  );
}

/** How far above the middle of its line a phone draws such a view. */
export const getTextDescent = (lineHeight: number): number =>
  isIOS() ? 6 : (20 * lineHeight) / 70 - 2;

/** iOS rounds the corners of a text only when it is clipped. */
function clipped(tag: ReactNode): ReactNode {
  if (!isValidElement(tag) || tag.type !== Text) return tag;
  const { props } = tag as ReactElement<TextProps>;
  return <Text {...props} style={[props.style, { overflow: "hidden" }]} />;
}
