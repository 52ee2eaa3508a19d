/** Only a browser page can run inside a mini program. */
export const guardMiniProgram = (): void => {};
