import { isEnvelope } from "./HttpClient";

/** A change without an answer may have gone through all the same: what shows it is asked for again. */
export async function orRenew<Result>(
  change: Promise<Result>,
  renew: () => unknown,
): Promise<Result> {
  try {
    return await change;
  } catch (failure) {
    if (!isEnvelope(failure)) renew();
    throw failure;
  }
}
