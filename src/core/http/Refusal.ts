import { HttpCodeEnum } from "./HttpCodeEnum";

/** The school has refused a request. Thrown also where an answer holds nothing to show, which the page tells alike. */
export class Refusal {
  constructor(
    readonly msg = "",
    /** One of `HttpCodeEnum`, or a code that only the caller knows. */
    readonly code: number = HttpCodeEnum.ERROR_NOT_INTERCEPT,
    readonly data?: unknown,
  ) {}
}

/** The learner has to sign in before the school does anything else. */
export const isSessionOver = (failure: unknown): boolean =>
  failure instanceof Refusal && failure.code === HttpCodeEnum.LOGIN_TIME_OUT;

/** The client has left it to the caller to tell the learner why. */
export const isUntold = (failure: unknown): failure is Refusal =>
  failure instanceof Refusal && failure.code === HttpCodeEnum.ERROR_NOT_INTERCEPT;

/** For callers with an answer of their own to code 203: such a refusal resolves. */
export const orRefusal = <T>(call: Promise<T>): Promise<T | Refusal> =>
  call.catch((failure: unknown) => {
    if (isUntold(failure)) return failure;
    throw failure;
  });

/** The same for calls without a payload, which otherwise resolve to nothing. */
export const refusalOf = (call: Promise<unknown>): Promise<Refusal | null> =>
  orRefusal(call.then(() => null));
