import { showConfirm } from "../../dialogs/dialogs";
import { overlays } from "../../dialogs/overlays";
import { globalRouter } from "../../router/RouterManager";
import { noteChange } from "../changesUnderWay";
import type { HttpRequest, HttpResponse, Interceptor } from "../HttpClient";
import { followLearner, httpHooks } from "../httpHooks";
import { NoAnswer } from "../NoAnswer";
import { isSessionOver, Refusal } from "../Refusal";
import { UnansweredChange } from "./UnansweredChange";

/** What a learner has sent, by the request. */
interface Sent {
  underWay: Map<string, Promise<HttpResponse>>;
  unanswered: Map<string, Try>;
}

interface Try {
  failure: UnansweredChange;
  /** Whether the learner is still on the page that has sent it. */
  isOnPage: () => boolean;
}

const sentBy = new WeakMap<object, Sent>();

/**
 * Before a change whose answer was lost is sent again, this looks whether it has gone through, or asks the learner;
 * `lostAnswers` has the cases. What adds something joins the same request while that is under way.
 */
export const OnceMoreIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    const { purpose } = request;
    if (purpose !== "add" && purpose !== "change") return chain.proceed(request);
    const { underWay, unanswered } = sentByLearner();
    const key = keyOf(request);
    const isOnPage = globalRouter.followPage();

    const send = async () => {
      const last = unanswered.get(key);
      if (last && !(await mayFollow(last, request, isOnPage))) throw last.failure;
      unanswered.delete(key);
      try {
        return await noteChange(chain.proceed(request));
      } catch (failure) {
        if (failure instanceof UnansweredChange) unanswered.set(key, { failure, isOnPage });
        const isRefused = failure instanceof Refusal && !isSessionOver(failure);
        if (isRefused && last) await throwIfDone(last);
        throw failure;
      }
    };
    // On, off, on: the third must go out, too.
    if (purpose === "change") return send();
    const end = underWay.get(key) ?? send().finally(() => underWay.delete(key));
    underWay.set(key, end);
    return end;
  },
};

function sentByLearner(): Sent {
  const learner = httpHooks.learner();
  const sent = sentBy.get(learner) ?? { underWay: new Map(), unanswered: new Map() };
  sentBy.set(learner, sent);
  return sent;
}

function keyOf({ input, init, extra }: HttpRequest): string {
  const { identity } = extra;
  const what = identity === undefined ? [input, init.body] : [input.split("?")[0], identity];
  return JSON.stringify([Boolean(httpHooks.token()), init.method, ...what]);
}

/** The second try may be refused because the first one has gone through late. Then the first one counts. */
async function throwIfDone({ failure }: Try): Promise<void> {
  // The first one was found, so this is a second one on purpose.
  if (failure.found || !(await failure.look())) return;
  overlays.removeToast();
  throw failure;
}

const outcome = (isDone: boolean | undefined): string => {
  if (isDone) return "已经提交成功";
  return `没有回复，可能${isDone === false ? "稍后才" : "已经"}成功`;
};

/** Whether the same may be sent once more. */
async function mayFollow(
  { failure, isOnPage: isStillThere }: Try,
  { purpose }: HttpRequest,
  isOnPage: () => boolean,
): Promise<boolean> {
  // It was found at once, so this is a second one on purpose.
  if (failure.found) return true;
  const isSameLearner = followLearner();
  const isDone = await failure.look();
  if (!isSameLearner()) throw new NoAnswer("Somebody else has signed in");
  // Sent twice it does no harm, so the learner needn't be asked.
  if (purpose === "change") return isDone === false || !failure.find;
  if (isDone === false && !failure.mayStillCome) return true;
  // On another page the learner may have seen that it went through, and want a second one.
  if ((isDone && isStillThere()) || !isOnPage()) return false;
  const isWanted = await showConfirm({
    message: `上次${outcome(isDone)}。\n要再提交一次吗？`,
    cancelText: "不用了",
    confirmText: "再次提交",
  });
  if (!isSameLearner()) throw new NoAnswer("Somebody else has signed in");
  return isWanted;
}
