import { originOf } from "../../core/http/origins";

/**
 * Any other address could run as a script, read the device's files, or lead elsewhere than it seems to. Editors leave
 * blanks behind theirs.
 */
export const isWebAddress = (uri: string): boolean =>
  /^https?:\/\//i.test(uri) && originOf(uri.trim()) !== "";
