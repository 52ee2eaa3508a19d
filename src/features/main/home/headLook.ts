import type { PictureKey } from "../../../core/pictures/images";

/** The header's texts and icons are dark on white, and white over the banner. */

export const headColor = (isLight: boolean) => (isLight ? "#262626" : "#fff");

export type HeadIcon = "down" | "mail" | "search" | "select" | "task";

export const headIcon = (name: HeadIcon, isLight: boolean): PictureKey =>
  `module_main_icon_home_${name}${isLight ? "_black" : ""}`;
