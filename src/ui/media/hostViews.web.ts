/**
 * Gives importers null without a call of `requireNativeComponent`.
 */
export const IosAppleView = null;
