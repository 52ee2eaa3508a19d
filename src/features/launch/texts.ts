/**
 * Holds the text that the launch feature keeps under launch.
 */
export const texts = {
  launch: "",
};
