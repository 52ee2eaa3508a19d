import { isRecord } from "./beans";
import { httpHooks } from "./http/httpHooks";
import { showFailure } from "./http/showFailure";
import { globalRouter } from "./router/RouterManager";

/** Does something on the page where the errand began, and nothing when the learner has gone elsewhere meanwhile. */
export type Here = <Result>(act: () => Result) => Result | undefined;

/**
 * What a learner asks of the school. It tells of a failure, and the same call again joins the one that is under way.
 * What is true everywhere (an order has changed) stands outside of `here`; what moves a page or opens something stands
 * inside, for the answer may come when the learner is long elsewhere:
 *
 *   save = errand(async (here) => {
 *     await AddressApi.addAddress(this.form);
 *     here(() => globalRouter.goBack());
 *     sendEvent(AddressListRefresh);
 *   });
 *
 * A control that returns the errand's promise shows by itself that it is busy. In a MobX store, leave it out of
 * `makeAutoObservable`: `{ save: false }`.
 */
export function errand<Args extends unknown[], Result>(
  work: (here: Here, ...args: Args) => Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const underWay = new Map<Args, Promise<Result | undefined>>();
  return (...all) => {
    // A control hands its event on to a handler that never asked for it.
    const args = all.filter((arg) => !isRecord(arg) || !("nativeEvent" in arg)) as Args;
    for (const [others, end] of underWay) if (isSame(others, args)) return end;
    const end = run((here) => work(here, ...args)).finally(() => underWay.delete(args));
    underWay.set(args, end);
    return end;
  };
}

const isSame = (some: unknown[], others: unknown[]) =>
  some.length === others.length && some.every((value, index) => Object.is(value, others[index]));

/** The page and the learner of now, for what waits without being an errand: a load that may lead elsewhere. */
export function stayHere(): Here {
  const isOnPage = globalRouter.followPage();
  const isSameLearner = followLearner();
  return (act) => (isOnPage() && isSameLearner() ? act() : undefined);
}

/** Tells later whether nobody has signed out, or in, since now. */
export function followLearner(): () => boolean {
  const token = httpHooks.token();
  return () => httpHooks.token() === token;
}

async function run<Result>(work: (here: Here) => Promise<Result>): Promise<Result | undefined> {
  const isOnPage = globalRouter.followPage();
  const isSameLearner = followLearner();
  try {
    const result = await work(stayHere());
    if (!isOnPage()) await globalRouter.pageStands();
    return result;
  } catch (failure) {
    if (isSameLearner()) showFailure(failure);
    return undefined;
  }
}
