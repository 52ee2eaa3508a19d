import { isEnvelope, type ResponseEnvelope } from "./HttpClient";
import { HttpCodeEnum } from "./HttpCodeEnum";

/** For callers with an answer of their own to code 203: such a refusal resolves, to its envelope. */
export const orRefusal = <T>(call: Promise<T>): Promise<T | ResponseEnvelope> =>
  call.catch((failure: unknown) => {
    if (isEnvelope(failure) && failure.code === HttpCodeEnum.ERROR_NOT_INTERCEPT) return failure;
    throw failure;
  });

/** The same for calls without a payload, which otherwise resolve to nothing. */
export const refusalOf = (call: Promise<unknown>): Promise<ResponseEnvelope | null> =>
  orRefusal(call.then(() => null));
