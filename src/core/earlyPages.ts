/**
 * For a list below other content, which is drawn only when that has come: its first page can be asked for with the
 * content, and waits for the list.
 */
export function earlyPages<Result>(ask: (page: number) => Promise<Result>) {
  let first: Promise<Result> | undefined;
  /** The list asks by itself from now on. */
  let isDrawn = false;
  return {
    askEarly(): void {
      if (isDrawn) return;
      first = ask(1);
      // The list shows the failure when it takes the page.
      first.catch(() => undefined);
    },
    async get(page: number): Promise<Result> {
      const early = page === 1 ? first : undefined;
      first = undefined;
      isDrawn = true;
      return early ?? ask(page);
    },
  };
}
