import type { ResponseEnvelope } from "./HttpClient";
import { HttpCodeEnum } from "./HttpCodeEnum";

/** To throw where an answer holds nothing to show: the page tells it as a refusal of the school. */
export const refusal = (msg = ""): ResponseEnvelope => ({
  code: HttpCodeEnum.ERROR_NOT_INTERCEPT,
  msg,
});
