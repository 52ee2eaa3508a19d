import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { View, type ViewInstance } from "react-native";
import { globalStyles } from "../core/style/colors";
import { type PageProps, ScreenFrame } from "../ui/page/ScreenFrame";

/** A function, since the navigator calls it as one. */
export const pageLayout = ({ children, route }: PageProps) => (
  <ScreenFrame route={route}>
    <Reachable>{children}</Reachable>
  </ScreenFrame>
);

/** The page below stays drawn, but the keyboard passes it by. Going back finds the focus where it was. */
function Reachable({ children }: Pick<PageProps, "children">) {
  const isOnTop = useIsFocused();
  const view = useRef<ViewInstance>(null);
  // Not what has the focus on leaving: that may be a dialog, which this page has opened.
  const lastFocused = useRef<unknown>(null);
  useLayoutEffect(() => {
    const page = view.current as unknown as HTMLElement;
    page.inert = !isOnTop;
    const last = lastFocused.current;
    // A text field would open the keyboard of a phone.
    if (isOnTop && last instanceof HTMLElement && !last.matches("input, textarea")) {
      last.focus({ preventScroll: true });
    }
  }, [isOnTop]);
  return (
    <View
      ref={view}
      style={globalStyles.flex}
      onFocus={({ target }) => {
        lastFocused.current = target;
      }}
    >
      {children}
    </View>
  );
}
