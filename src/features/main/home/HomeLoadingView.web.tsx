import { createElement } from "react";

const draw = (place: HTMLElement | null) => {
  const outline = document.querySelector("#outline .page");
  if (outline) place?.replaceChildren(outline.cloneNode(true));
};

/** The outline that the page has shown from its first moment on, in place of what is still to come. */
export const HomeLoadingView = () => createElement("div", { ref: draw, "aria-busy": true });
