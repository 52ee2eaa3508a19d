/** The page's head has asked already (`pageHead.ts`). */
export const askForStart = (): void => {};
