import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { createElement, type ReactNode, useContext, useState } from "react";

/** The key of the page that was opened first. */
let first: string | undefined;

const draw = (place: HTMLElement | null) => {
  const outline = document.querySelector("#outline .thing");
  if (outline) place?.replaceChildren(outline.cloneNode(true));
};

/**
 * Keeps the outline that the page has shown from its first moment on, with its picture, until the content takes that
 * place. All other pages show `children`.
 */
export function FirstOutline({ children }: { children: ReactNode }) {
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  const [isFirst] = useState(() => {
    if (!document.documentElement.matches(".detail")) return false;
    // The tabs lie below the page.
    if (navigation?.isFocused()) first ??= route?.key;
    return first !== undefined && first === route?.key;
  });
  if (!isFirst) return children;
  return createElement("div", {
    ref: draw,
    style: { position: "absolute", inset: 0 },
    "aria-busy": true,
  });
}
