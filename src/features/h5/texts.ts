/**
 * Holds the texts of the feature in one object, keyed by name.
 */
export const texts = {
  landing: "",
};
