/** Any other address could run as a script or read the device's files. */
export const isWebAddress = (uri: string): boolean => /^https?:\/\//i.test(uri);
