import type { Id } from "../beans";

/** The chain of interceptors that every call to the server runs through, and the records that it carries. */

/** The body of every answer. */
export interface ResponseEnvelope {
  /** One of `HttpCodeEnum`, or another, which stands for a refusal. */
  code: number;
  msg?: string;
  data?: unknown;
}

/**
 * To "add" something once more makes a second one; a "change" once more changes nothing. Nobody waits for a "report", and
 * no page shows what it tells.
 */
export type Purpose = "read" | "add" | "change" | "report" | "upload";

/** The options of a single call. */
export interface HttpOptions {
  header?: Record<string, string>;
  /** Takes the place of the session's token. */
  token?: string;
  /** Takes the place of the chosen campus, whose number is another one at another school. */
  schoolId?: Id;
  /** The loading dialog covers the page meanwhile, where no button is left to show that the call is under way. */
  showLoading?: boolean;
  /** "WXH5" for a sign-in or payment inside WeChat's browser. */
  deviceType?: string;
  /** The learner hasn't asked for it: a refusal isn't told, and leads nobody to the sign-in. */
  isQuiet?: boolean;
  /** Pages that visitors may open do without it, where the school tells it to learners alone. */
  isForLearners?: boolean;
  /**
   * By this a change is recognised when it is sent again, in place of its query and its body. For changes whose query
   * and body hold more, such as a code that is new each time, or less, such as a toggle without its new state.
   */
  identity?: unknown;
  /** Hears a refusal with code 201 before the call fails. */
  callback?: (envelope: ResponseEnvelope) => void;
  /** How the login screen opens when the session has ended. */
  goLoginAction?: "push" | "replace";
  /** Whether that also forgets the chosen campus; it does unless false. */
  clearSchool?: boolean;
}

export interface HttpRequest {
  input: string;
  init: {
    method: string;
    headers: Record<string, string>;
    body?: string | FormData;
    /** The caller wants the whole envelope. */
    isOriginResponse?: boolean;
    /** Ends the call. */
    signal?: AbortSignal;
  };
  /** What the call does, whatever its method says: it tells how long an answer may take. */
  purpose: Purpose;
  extra: HttpOptions;
}

/** On its way up `response` is the platform's response, then the envelope, then the payload. */
export interface HttpResponse {
  response: unknown;
  /** When (ms) it arrived, if that isn't now. */
  arrivedAt?: number;
}

export interface Interceptor {
  intercept(chain: RealTaskChain): Promise<HttpResponse>;
}

/** One step of a call: an interceptor reads the request from it and passes it on. */
export class RealTaskChain {
  constructor(
    private readonly mInteceptors: readonly Interceptor[],
    private readonly mIndex: number,
    private readonly mRequest: HttpRequest,
  ) {}

  request(): HttpRequest {
    return this.mRequest;
  }

  async proceed(request: HttpRequest): Promise<HttpResponse> {
    const interceptor = this.mInteceptors[this.mIndex];
    if (!interceptor) throw new Error("index error");
    return interceptor.intercept(new RealTaskChain(this.mInteceptors, this.mIndex + 1, request));
  }
}

export class HttpClient {
  /** Takes the interceptors from the outside in; the last one sends the request. */
  constructor(private readonly interceptors: readonly Interceptor[]) {}

  async fetch(
    input: string,
    init: HttpRequest["init"],
    purpose: Purpose,
    extra: HttpOptions = {},
  ): Promise<HttpResponse> {
    const request = { input, init, purpose, extra };
    return new RealTaskChain(this.interceptors, 0, request).proceed(request);
  }
}
