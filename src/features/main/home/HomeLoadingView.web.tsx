import { createElement } from "react";
import type { Id } from "../../../core/beans";
import { globalStore } from "../../../school/globalStore";

/** Whose banner the outline shows. */
let campus: Id | undefined;

const draw = (place: HTMLElement | null) => {
  const outline = document.querySelector("#outline .page");
  const now = globalStore.campusStore.getSchoolId();
  campus ??= now;
  if (now !== campus) outline?.querySelector(".banner")?.removeAttribute("style");
  if (outline) place?.replaceChildren(outline.cloneNode(true));
};

/** The outline that the page has shown from its first moment on, in place of what is still to come. */
export const HomeLoadingView = () => createElement("div", { ref: draw, "aria-busy": true });
