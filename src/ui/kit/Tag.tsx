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

/** The padding that brings the view to the middle of its line on an iPhone. */
const IOS_DESCENT = 6;

/** A view within a text, in the middle of its line. */
export function Tag({ children, lineHeight: height, topOffset }: TagProps) {
  // Without a width of its own the view is cut off once Android lays out the text again.
  const [width, setWidth] = useState<number>();
  if (isIOS()) {
    const paddingTop = topOffset || IOS_DESCENT;
    return <View style={[globalStyles.center, { height, paddingTop }]}>{clipped(children)}</View>;
  }
  // On Android it stands on the line's baseline, and would push the text down if it were higher than that.
  return (
    <View style={[globalStyles.center, { height: height / 2 }]}>
      <View
        style={{ height, width, top: topOffset, justifyContent: "center" }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {children}
      </View>
    </View>
  );
}

/** iOS rounds the corners of a text only when it is clipped. */
function clipped(tag: ReactNode): ReactNode {
  if (!isValidElement(tag) || tag.type !== Text) return tag;
  const { props } = tag as ReactElement<TextProps>;
  return <Text {...props} style={[props.style, { overflow: "hidden" }]} />;
}
