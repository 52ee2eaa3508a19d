import { isComputer } from "../platform/platform";

/** "长按图片保存", which a mouse does by holding its button down. */
export const longPress = (): string => (isComputer() ? "按住" : "长按");
