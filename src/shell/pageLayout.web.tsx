import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useRef } from "react";
import { View, type ViewInstance } from "react-native";
import { globalStyles } from "../core/style/colors";
import { ScaledStyleSheet } from "../core/style/ScaledStyleSheet";
import { closesCover, restoreAddress } from "../ui/kit/browserBack.web";
import { type PageProps, ScreenFrame } from "../ui/page/ScreenFrame";
import { scrollByKeys } from "./scrollByKeys.web";

document.addEventListener("keydown", scrollByKeys);

interface Props extends PageProps {
  options: { title?: string };
}

/** A function, since the navigator calls it as one. */
export const pageLayout = ({ children, route, options }: Props) => (
  <ScreenFrame route={route}>
    <Reachable title={options.title}>{children}</Reachable>
  </ScreenFrame>
);

/** The first page takes no focus: the browser itself reads it out. */
let isFirst = true;

/**
 * A page that opens takes the focus, so that its title is read out, and going back finds the focus where it was. The
 * page below stays drawn, but the keyboard passes it by.
 */
function Reachable({ title, children }: Props["options"] & Pick<PageProps, "children">) {
  const isOnTop = useIsFocused();
  const view = useRef<ViewInstance>(null);
  // Not what has the focus on leaving: that may be a dialog, which this page has opened.
  const lastFocused = useRef<unknown>(null);
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (!closesCover(view.current as unknown as HTMLElement)) return;
        event.preventDefault();
        // The navigator does it, too, but knows no way back to the page that the browser has loaded.
        if (navigation.getState()?.index === 0) restoreAddress();
      }),
    [navigation],
  );
  useLayoutEffect(() => {
    const page = view.current as unknown as HTMLElement;
    page.inert = !isOnTop;
    if (!isOnTop || isFirst || page.contains(document.activeElement)) {
      isFirst = false;
      return;
    }
    const last = lastFocused.current;
    // A text field would open the keyboard of a phone.
    const isKept = last instanceof HTMLElement && !last.matches("input, textarea");
    (isKept && last.isConnected ? last : page).focus({ preventScroll: true });
  }, [isOnTop]);
  return (
    <View
      ref={view}
      style={styles.page}
      tabIndex={-1}
      role="group"
      aria-label={title}
      onFocus={({ target }) => {
        lastFocused.current = target;
      }}
    >
      {children}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, web: { outlineStyle: "none" } },
});
