import { isEnvelope } from "../../core/http/HttpClient";
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";

/**
 * Whether a failure takes the place of what is shown: the school has refused it. Whoever comes back to a page goes on
 * reading where a toast has told the refusal.
 */
export const isRefusal = (failure: unknown, isReturn: boolean): boolean =>
  isEnvelope(failure) && (!isReturn || failure.code === HttpCodeEnum.ERROR_NOT_INTERCEPT);
