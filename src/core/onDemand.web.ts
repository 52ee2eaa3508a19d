import type * as phone from "./onDemand";
import { hasJustRestarted, restart } from "./platform/restart.web";
import { globalRouter } from "./router/RouterManager";

/**
 * A page may stay open for days, and a new version of the app removes the older one's files from the server. So all
 * code is fetched soon after the first page stands.
 */
export const inTime: typeof phone.inTime = (load) => {
  if (isResting) load().catch(ignore);
  else parts.push(load);
  return load;
};

const parts: (() => Promise<unknown>)[] = [];
let isResting = false;
const ignore = () => {};

/** Fetches the small parts that a press may need, once the first page has all of its own. */
export async function prepareParts(): Promise<void> {
  isResting = true;
  await Promise.all(parts.map((load) => load().catch(ignore)));
}

export const onDemand: typeof phone.onDemand = (load) => {
  const part = inTime(load);
  return () => part().catch(startAnew);
};

/**
 * For code that can't be fetched: a new version of the app has removed it, or the browser remembers that it once
 * failed. Where the page has just been started anew, that hasn't helped, and the failure is told.
 */
export const startAnew: typeof phone.startAnew = async (failure) => {
  const isOnPage = globalRouter.followPage();
  if (hasJustRestarted()) throw failure;
  return restart(isOnPage).catch(() => {
    throw failure;
  });
};
