import { atMost } from "./atMost";

const MOMENT = 600;

/** Waits for what would push the page's other parts away if it came later, but only so long that nobody notices. */
export const aMoment = (work: Promise<unknown>): Promise<unknown> =>
  atMost(MOMENT, work).catch(() => {});

/** The same, but rejects where the work fails within that time. */
export const aMomentOrFailure = (work: Promise<unknown>): Promise<unknown> =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, MOMENT))]);
