/** Only a browser's page has an icon. */
export const setPageIcon = async (_url: string): Promise<void> => {};
