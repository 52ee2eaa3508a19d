/**
 * What a browser's tab keeps while its page is loaded anew or another site lies between. Where the browser allows no
 * storage, naming it already throws; then a text lasts as long as the page.
 */
const unstored = new Map<string, string>();

export const tabStorage = {
  /** Of what has outlasted the page before. */
  keys(): string[] {
    try {
      return Object.keys(sessionStorage);
    } catch {
      return [];
    }
  },

  get(key: string): string | null {
    try {
      return unstored.get(key) ?? sessionStorage.getItem(key);
    } catch {
      return null;
    }
  },

  /** Gives whether the text will outlast the page. */
  set(key: string, text: string): boolean {
    unstored.delete(key);
    try {
      sessionStorage.setItem(key, text);
      return true;
    } catch {
      unstored.set(key, text);
      return false;
    }
  },

  remove(key: string): void {
    unstored.delete(key);
    try {
      sessionStorage.removeItem(key);
    } catch {}
  },
};
