/** A browser has no native host, so nothing ever arrives. */
export const hostEvents = {
  addListener(_name: string, _listener: (data?: unknown) => void): { remove(): void } {
    return { remove() {} };
  },
};
