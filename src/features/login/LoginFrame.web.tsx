/*
 * Lays out the sign-in forms in a browser, as a full column or, from a width of 768, as a card. It
 * accepts the phone frame's props but draws no header. Before the first paint keepHeight fixes the
 * body's height in pixels, and its clean-up gives that back when the frame goes.
 */
import { type ComponentProps, useLayoutEffect } from "react";
import { useWindowDimensions, View } from "react-native";
import { getWebUAInfo } from "../../core/platform/webEnvironment";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { LoginFrame as PhoneFrame } from "./LoginFrame";

/** The form fills a phone's window, and is a card in the middle of a wide one. */
export function LoginFrame({ children, footer }: ComponentProps<typeof PhoneFrame>) {
  useLayoutEffect(keepHeight, []);
  const isWide = useWindowDimensions().width >= 768;
  return (
    <View style={[styles.page, isWide && styles.wide]}>
      <View style={[styles.column, isWide && styles.card]}>
        <View role="form" style={styles.form}>
          {children}
        </View>
        {footer}
      </View>
    </View>
  );
}

/** Keeps the page as high as it is while the soft keyboard takes a part of the window. */
function keepHeight() {
  const { weiXin, ios } = getWebUAInfo() ?? {};
  if (weiXin && ios) return;
  const { body } = document;
  let width = 0;
  const measure = () => {
    const isKeyboard = document.activeElement instanceof HTMLInputElement;
    // A resize at the same width while an input has the focus is taken for the keyboard, and the
    // height stays. A turn from 390 to 844 wide is measured even then. The first call always
    // measures, as width starts at 0.
    if (isKeyboard && width === window.innerWidth) return;
    width = window.innerWidth;
    // Without this reset offsetHeight would return the pixels set last time, and the height could
    // never follow the window.
    body.style.height = "100%";
    body.style.height = `${body.offsetHeight}px`;
  };
  measure();
  window.addEventListener("resize", measure);
  return () => {
    window.removeEventListener("resize", measure);
    body.style.height = "100%";
  };
}

const styles = ScaledStyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: "#fff",
    backgroundImage: `linear-gradient(${globalColors.mainColorLight1}, transparent 260px)`,
    web: { overflowY: "auto" },
  },
  wide: {
    paddingVertical: 24,
    backgroundImage: `linear-gradient(${globalColors.mainColorLight2}, ${globalColors.mainColorLight1} 50%)`,
  },
  column: { flexGrow: 1 },
  card: {
    flexGrow: 0,
    width: 420,
    paddingBottom: 12,
    marginVertical: "auto",
    alignSelf: "center",
    borderRadius: 16,
    backgroundColor: "#fff",
    boxShadow: "0 12px 40px rgba(0, 0, 0, 0.08)",
  },
  form: { flexGrow: 1, paddingHorizontal: 30 },
});
