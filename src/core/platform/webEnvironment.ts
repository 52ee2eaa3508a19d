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

/** The browser has kept this page, and shows it again to whoever goes back. Gives what ends the watch. */
export const watchReturn =
  (_onReturn: () => void): (() => void) =>
  () => {};

/** Another page of this site has stored something under the key, or may have done so before this one came back. */
export const watchStored = (_key: string, _onNews: () => void): void => {};

/** Who sees this page had it open before it was loaded. */
export const isReloaded = (): boolean => false;

/** Leaves a note for whoever comes back to this page from another site, and reads it there. */
export const leaveNote = (_note: string): void => {};

export const readNote = (): string => "";
