import type { ReactNode } from "react";
import { View } from "react-native";
import { createStyle } from "../../core/style/ScaledStyleSheet";

interface Props {
  /** Missing until the school has answered. */
  isShown: boolean | undefined;
  children: ReactNode;
}

/** A part that may come later than the page. Its place is kept for it, so that nothing moves under a finger. */
export function KeptPlace({ isShown, children }: Props) {
  if (isShown !== undefined) return isShown ? children : null;
  return (
    <View style={hidden} pointerEvents="none" aria-hidden>
      {children}
    </View>
  );
}

const hidden = createStyle({ opacity: 0, web: { visibility: "hidden" } });
