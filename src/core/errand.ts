import { isRecord } from "./beans";
import { followLearner } from "./http/httpHooks";
import { showFailure } from "./http/showFailure";
import { globalRouter } from "./router/RouterManager";

/** Does something on the page where the errand began, and nothing when the learner has gone elsewhere meanwhile. */
export type Here = <Result>(act: () => Result) => Result | undefined;

/**
 * What a learner asks of the school. It tells of a failure, and where the school refuses, the page loads anew. The same
 * call again joins the one that is under way. What is true everywhere (an order has changed) stands outside of `here`;
 * what moves a page or opens something stands inside, for the answer may come when the learner is long elsewhere:
 *
 *   save = errand(async (here) => {
 *     await AddressApi.addAddress(this.form);
 *     here(() => globalRouter.goBack());
 *     sendEvent(AddressListRefresh);
 *   });
 *
 * A control that returns the errand's promise shows by itself that it is busy.
 */
export function errand<Args extends unknown[], Result>(
  work: (here: Here, ...args: Args) => Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const underWay = new Map<Args, { place: Place; end: Promise<Result | undefined> }>();
  return (...all) => {
    // A control also passes its press event, which is a new one each time.
    const args = all.filter((arg) => !isRecord(arg) || !("nativeEvent" in arg)) as Args;
    for (const [others, { place, end }] of underWay) {
      if (!isSame(others, args) || !place.isSameLearner()) continue;
      // The learner may have left, come back and pressed again: `here` now means the new page.
      place.renew();
      return end;
    }
    const place = new Place();
    const end = run(place, (here) => work(here, ...args)).finally(() => underWay.delete(args));
    underWay.set(args, { place, end });
    return end;
  };
}

const isSame = (some: unknown[], others: unknown[]) =>
  some.length === others.length && some.every((value, index) => Object.is(value, others[index]));

/** The page on which a learner waits for something. */
class Place {
  isOnPage = globalRouter.followPage();
  readonly isSameLearner = followLearner();

  renew(): void {
    this.isOnPage = globalRouter.followPage();
  }

  readonly here: Here = (act) => (this.isOnPage() && this.isSameLearner() ? act() : undefined);
}

/** For a load that may lead to another page: `here` for the page and the learner of this moment, without an errand. */
export const stayHere = (): Here => new Place().here;

async function run<Result>(
  place: Place,
  work: (here: Here) => Promise<Result>,
): Promise<Result | undefined> {
  try {
    const result = await work(place.here);
    if (!place.isOnPage()) await globalRouter.pageStands();
    return result;
  } catch (failure) {
    if (place.isSameLearner()) showFailure(failure);
    return undefined;
  }
}
