/** A browser has no host. */
export function startHostServices(): void {}

export function tellHostOfApp(): void {}
