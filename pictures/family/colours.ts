export const white = "#FFFFFF";
export const pale = "#CCCCCC";
export const grey = "#999999";
export const dark = "#666666";
export const ink = "#333333";
/** Lines over soft colours: two-tone icons and illustrations. */
export const bark = "#4B4039";
/** Under white icons that float over photographs. */
export const veil = "rgba(0,0,0,0.4)";

/** The ground of most pages. */
export const page = "#F7F7F7";

/** From the one to the other: bright grounds under white text. */
export const sun = "#FFB45C";
export const fire = "#FF7F24";
/** The same for soft grounds under dark text. */
export const dawn = "#FFD9B0";
export const haze = "#FFF3E6";

export const orange = "#F18D00";
export const peach = "#FFD8AE";
export const red = "#F2554A";
export const green = "#3DB86B";
export const blue = "#3E97F0";
export const violet = "#8A6BE0";
export const gold = "#C8963E";
export const bronze = "#7A5420";
export const cream = "#F5E6C8";
