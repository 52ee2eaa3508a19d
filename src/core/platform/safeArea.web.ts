/**
 * In a browser nothing is reserved at either edge: both insets are 0.
 */
export const safeAreaTop = () => 0;

export const safeAreaBottom = () => 0;
