/** A browser turns its pages itself. */
export function lockToPortrait(): void {}

export const letTurn = () => lockToPortrait;
