import { createElement } from "react";
import type { Id } from "../../../core/beans";
import { globalStore } from "../../../school/globalStore";

/** The campus whose banner the outline shows. */
let campus: Id | undefined;

const draw = (place: HTMLElement | null) => {
  const outline = document.querySelector("#outline first-page");
  const now = globalStore.campusStore.getSchoolId();
  campus ??= now;
  if (now !== campus) outline?.querySelector(".banner")?.removeAttribute("style");
  if (outline) place?.replaceChildren(outline.cloneNode(true));
};

/** Shows the outline that the browser drew before the app ran, until the page has loaded. */
export const HomeLoadingView = () => createElement("div", { ref: draw, "aria-busy": true });
