/** A browser has no host. */
export function startHostServices(): void {}
