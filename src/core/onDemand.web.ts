import type * as phone from "./onDemand";
import { hasJustRestarted, restart } from "./platform/restart.web";
import { globalRouter } from "./router/RouterManager";

/**
 * A page stays open for days, and a new version of the app takes the files of its own one away. So all code is fetched
 * soon after the page stands.
 */
export const inTime: typeof phone.inTime = (load) => {
  if (isResting) load().catch(ignore);
  else parts.push(load);
  return load;
};

const parts: (() => Promise<unknown>)[] = [];
let isResting = false;
const ignore = () => {};

/** The first page rests, so that there is room for the small parts that a press may need. */
export async function prepareParts(): Promise<void> {
  isResting = true;
  await Promise.all(parts.map((load) => load().catch(ignore)));
}

export const onDemand: typeof phone.onDemand = (load) => {
  const part = inTime(load);
  return () => part().catch(startAnew);
};

/** It went with an older version, or the browser remembers that it once failed. Where a new start hasn't helped, that is told. */
export const startAnew: typeof phone.startAnew = async (failure) => {
  const isOnPage = globalRouter.followPage();
  if (hasJustRestarted()) throw failure;
  return restart(isOnPage).catch(() => {
    throw failure;
  });
};
