/** Only browsers need it. */
export const AccountName = () => null;
