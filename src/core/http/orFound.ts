import { isEnvelope } from "./HttpClient";
import { HttpCodeEnum } from "./HttpCodeEnum";
import { whoAsks } from "./httpHooks";
import { UnansweredChange } from "./NoAnswer";

/**
 * A change whose answer is lost has gone through all the same where the school shows it: then it resolves to that.
 * `find` resolves to nothing only where the school hasn't got it, and rejects where it doesn't say: it is asked again
 * before the same is sent once more.
 */
export async function orFound<Change, Found>(
  change: Promise<Change>,
  find: () => Promise<Found | undefined>,
): Promise<Change | Found> {
  const sender = whoAsks();
  try {
    return await change;
  } catch (failure) {
    // To a visitor or the next learner the school shows something else.
    if (!(failure instanceof UnansweredChange) || whoAsks() !== sender) throw failure;
    // It may be that of the press before, which has just been looked for.
    failure.find ??= find;
    if (!(await (failure.look ?? lookFor(failure)))) throw failure;
    return failure.found as Found;
  }
}

/** Whether a change without an answer has gone through; undefined when nobody can tell. */
export function lookFor(change: UnansweredChange): Promise<boolean | undefined> {
  change.look = look(change);
  return change.look;
}

async function look(change: UnansweredChange): Promise<boolean | undefined> {
  if (!change.find) return undefined;
  try {
    change.found ||= await change.find();
    return Boolean(change.found);
  } catch (failure) {
    // The learner has to sign in before anything else.
    if (isEnvelope(failure) && failure.code === HttpCodeEnum.LOGIN_TIME_OUT) throw failure;
    return undefined;
  }
}
