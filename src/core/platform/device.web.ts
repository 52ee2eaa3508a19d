/**
 * Gives fixed answers in a browser: never a tablet, and no model name.
 */
export const isTablet = () => false;

export const deviceModel = () => "";
