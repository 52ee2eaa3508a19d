/** Only a browser's page has an icon. */
export const setPageIcon = (_url: string): void => {};
