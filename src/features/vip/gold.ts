/** The colours of the membership page. */
export const gold = {
  night: "#2E241D",
  dusk: "#5B4636",
  pale: "#FFF3DA",
  light: "#EBCF9B",
  rich: "#E0B365",
  /** Text on gold and beside it. */
  dark: "#6B430B",
} as const;
