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

/** Leaves a note for whoever comes back to this page from another site, and reads it there. */
export const leaveNote = (_note: string): void => {};

export const readNote = (): string => "";
