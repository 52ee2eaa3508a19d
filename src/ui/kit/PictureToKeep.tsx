import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { NativeAction } from "../../core/host/NativeAction";
import { longPress } from "../../core/text/longPress";
import { Touchable } from "./Touchable";

interface Props {
  url: string;
  /** What it is, as it is read out. */
  name: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The picture itself. */
  children: ReactNode;
}

/** A picture that a long press saves. */
export function PictureToKeep({ url, name, onPress, style, children }: Props) {
  // WeChat drops downloads. Its own menu saves the picture, and reads its code.
  const hasMenu = NativeAction.isWeiXin();
  return (
    <Touchable
      role={hasMenu && !onPress ? "img" : "button"}
      activeOpacity={1}
      label={`${name}，${longPress()}保存`}
      style={style}
      onPress={onPress}
      onLongPress={hasMenu ? undefined : () => NativeAction.saveToCameraRoll(url)}
    >
      {children}
    </Touchable>
  );
}
