/** What only a browser has. Phones answer that there is nothing. */

export interface CookieHeader {
  deviceType: string;
  token: string;
  schoolId: string;
  deviceId: string;
}

export interface WebUAInfo {
  weiXin: boolean;
  ios: boolean;
  android: boolean;
  iPad: boolean;
}

export const getCookieHeader = (): CookieHeader => ({
  deviceType: "",
  token: "",
  schoolId: "",
  deviceId: "",
});

export const clearLoginCookies = (): void => {};

export const getWebUAInfo = (): WebUAInfo | null => null;

export const postHostPageMessage = (_message: object): void => {};

/** The value of a query parameter of the page address. */
export const getQueryByKey = (_key: string): string => "";

export const changeQuery = (_key: string, _value: string): void => {};

export const pageUrl = (): string => "";

/** The address of the page so many steps back, if it is one of this site. Older browsers don't tell. */
export const addressBefore = (_steps: number): string => "";

/** Calls `onReturn` when the browser shows this page again that it has kept. Gives a function that ends the watch. */
export const watchReturn =
  (_onReturn: () => void): (() => void) =>
  () => {};

/** Calls `onNews` with each key that another tab changes, and without one where it may have changed any. */
export const watchStored = (_onNews: (key?: string) => void): void => {};

/** Whether this page was open already: the learner or the browser has loaded it again. */
export const isReloaded = (): boolean => false;

/** Leaves a note at this place of the browser's history. `readNote` finds it there after a visit to another site. */
export const leaveNote = (_note: string): void => {};

export const readNote = (): string => "";
