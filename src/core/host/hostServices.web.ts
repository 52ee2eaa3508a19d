/** A browser has neither. */
export function startHostServices(): void {}
