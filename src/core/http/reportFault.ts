import { NoAnswer } from "./NoAnswer";

/** Logs a fault of the app itself. The learner is told that the network fails, so nobody would notice it otherwise. */
export function reportFault(failure: unknown): void {
  if (failure instanceof Error && !(failure instanceof NoAnswer)) console.error(failure);
}
