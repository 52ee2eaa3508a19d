/**
 * Takes the native button's place in browsers, which have none.
 */
export const IosAppleView = null;
