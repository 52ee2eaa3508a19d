// Written by `npm run pictures`.
export const version = "6297c3cd";
