/** An address whose host iPhones read otherwise than browsers do: "https://school.test\@evil.test/". */
const AMBIGUOUS = /^[^/]*\/\/[^/?#]*[\\\s]/;

/** Scheme, host and port of an address; empty for a text that is none. */
export function originOf(address: string): string {
  try {
    return AMBIGUOUS.test(address) ? "" : new URL(address).origin;
  } catch {
    return "";
  }
}

/**
 * Whether an address belongs to the school itself. Only there may the learner's token go, which opens the account: not
 * to the storage that takes uploads, and not unciphered to the same host.
 */
export const isOwnOrigin = (address: string, own: readonly string[]): boolean =>
  originOf(address) !== "" && own.some((url) => originOf(url) === originOf(address));
