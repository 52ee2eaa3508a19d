import { NoAnswer } from "./NoAnswer";

/** What neither the school nor the way to it is to blame for is a fault of the app, and looks like a dead network. */
export function reportFault(failure: unknown): void {
  if (failure instanceof Error && !(failure instanceof NoAnswer)) console.error(failure);
}
