import type { ResponseEnvelope } from "./HttpClient";
import { HttpCodeEnum } from "./HttpCodeEnum";

/** For an answer that holds nothing to show: to throw as if the school had refused it, with a reason. */
export const refusal = (msg = ""): ResponseEnvelope => ({
  code: HttpCodeEnum.ERROR_NOT_INTERCEPT,
  msg,
});
