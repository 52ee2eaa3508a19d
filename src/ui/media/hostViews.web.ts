export const IosAppleView = null;

export const RCTVideo = null;
