import { HttpClient, type HttpOptions, type Purpose } from "./HttpClient";
import { HttpUtils } from "./HttpUtils";
import { DataExchangeIntercept } from "./interceptors/DataExchangeIntercept";
import { HttpHeaderIntercept } from "./interceptors/HttpHeaderIntercept";
import { LoadingIntercept } from "./interceptors/LoadingIntercept";
import { RequestApiInterceptor } from "./interceptors/RequestApiInterceptor";
import { ResponseCodeHandleIntercept } from "./interceptors/ResponseCodeHandleIntercept";
import { TimeCalibrationIntercept } from "./interceptors/TimeCalibrationIntercept";
import { OnceMoreIntercept } from "./lost/OnceMoreIntercept";
import { TimeLimitIntercept } from "./lost/TimeLimitIntercept";

/**
 * The way to the school's server. A call resolves to the payload of the answer. It rejects with a `Refusal` when the
 * school has refused it, and with a `NoAnswer` when nothing came; `showFailure` tells the learner of both. A caller that
 * handles code 203 itself asks with `orRefusal`. A change without an answer may have gone through: `lost/lostAnswers.ts`
 * tells what then.
 */

const client = new HttpClient([
  OnceMoreIntercept,
  LoadingIntercept,
  TimeLimitIntercept,
  DataExchangeIntercept,
  ResponseCodeHandleIntercept,
  HttpHeaderIntercept,
  TimeCalibrationIntercept,
  RequestApiInterceptor,
]);

/** Paths are relative to the school's API ("api/app/…"); whole addresses go out unchanged. */
export const Http = {
  get: (path: string, params?: object, options?: HttpOptions) =>
    Http.common(path, params, undefined, options).get(),

  /** Adds something: the same once more makes a second one. */
  post: (path: string, body?: unknown, params?: object, options?: HttpOptions) =>
    Http.common(path, params, body, options).post(),

  /** A POST that does no harm when it is sent twice: it sets something, removes it or counts. */
  postToChange: (path: string, body?: unknown, params?: object, options?: HttpOptions) =>
    Http.common(path, params, body, options).purpose("change").post(),

  /** A POST that tells the school something in passing, such as how far a film is. */
  postToReport: (path: string, body?: unknown) =>
    Http.common(path, {}, body).purpose("report").post(),

  /** A POST that only asks. */
  postToRead: (path: string, body?: unknown, params?: object, options?: HttpOptions) =>
    Http.common(path, params, body, options).purpose("read").post(),

  /** A GET that adds something: the same once more makes a second one. */
  getToAdd: (path: string, params?: object, options?: HttpOptions) =>
    Http.common(path, params, undefined, options).purpose("add").get(),

  /** A GET that changes something. */
  getToChange: (path: string, params?: object, options?: HttpOptions) =>
    Http.common(path, params, undefined, options).purpose("change").get(),

  put: (path: string, body?: unknown, params?: object, options?: HttpOptions) =>
    Http.common(path, params, body, options).put(),

  delete: (path: string, body?: unknown, params?: object, options?: HttpOptions) =>
    Http.common(path, params, body, options).delete(),

  /** Builds a call that needs a form or the whole envelope. */
  load: (path: string) => new HttpRequestBuilder(path),

  common: (path: string, params?: object, body?: unknown, options: HttpOptions = {}) =>
    Http.load(path)
      .params(params ?? {})
      .body(body)
      .options(options),
};

const PURPOSES = { GET: "read", POST: "add", PUT: "change", DELETE: "change" } as const;

export class HttpRequestBuilder {
  private _params: object = {};
  private _body: unknown;
  private _useFormData = false;
  private _isOriginResponse = false;
  private _options: HttpOptions = {};
  private _purpose?: Purpose;

  constructor(private readonly _url: string) {}

  params(params: object): this {
    this._params = params;
    return this;
  }

  body(body: unknown): this {
    this._body = body;
    return this;
  }

  /** Sends the body as a form. */
  formData(): this {
    this._useFormData = true;
    return this;
  }

  /** Resolves to the whole envelope. */
  originResponse(): this {
    this._isOriginResponse = true;
    return this;
  }

  options(options: HttpOptions): this {
    this._options = options;
    return this;
  }

  /** Needed where the method doesn't tell it. */
  purpose(purpose: Purpose): this {
    this._purpose = purpose;
    return this;
  }

  get(): Promise<unknown> {
    return this.commonReq("GET");
  }

  post(): Promise<unknown> {
    return this.commonReq("POST");
  }

  put(): Promise<unknown> {
    return this.commonReq("PUT");
  }

  delete(): Promise<unknown> {
    return this.commonReq("DELETE");
  }

  private async commonReq(method: keyof typeof PURPOSES): Promise<unknown> {
    const init = {
      method,
      headers: { ...this._options.header },
      isOriginResponse: this._isOriginResponse,
      ...(method === "GET" ? {} : { body: this.encodedBody() }),
    };
    const address = HttpUtils.appendParams(this._url, this._params);
    const usual = this._useFormData ? "upload" : PURPOSES[method];
    const { response } = await client.fetch(address, init, this._purpose ?? usual, this._options);
    return response;
  }

  private encodedBody(): string | FormData | undefined {
    return this._useFormData ? HttpUtils.objectToFormData(this._body) : JSON.stringify(this._body);
  }
}
