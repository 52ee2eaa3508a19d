import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { createElement, type ReactNode, useContext, useState } from "react";

/** The key of the page that was opened first. */
let first: string | undefined;

const draw = (place: HTMLElement | null) => {
  const outline = document.querySelector("#outline first-thing");
  if (outline) place?.replaceChildren(outline.cloneNode(true));
};

/**
 * On the page that was opened first: keeps the outline that the browser has shown since its first moment, picture
 * included, until the content has come. All other pages show `children`.
 */
export function FirstOutline({ children }: { children: ReactNode }) {
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  const [isFirst] = useState(() => {
    if (!document.documentElement.matches(".detail")) return false;
    // The tabs open below a shared page, and aren't the page with the outline.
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
