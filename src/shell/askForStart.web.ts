/** The page's head has asked already (`askEarly.ts`). */
export const askForStart = (): void => {};
