import { atMost } from "../atMost";
import { HttpClient, type HttpRequest, type HttpResponse } from "./HttpClient";
import { HttpHeaderIntercept } from "./interceptors/HttpHeaderIntercept";

/** Answers of the school to what the app hasn't asked yet, but will in a moment. */

export interface EarlyAnswer {
  schoolid: string;
  authorization: string;
  response: Promise<Response>;
  /** When (ms) it has arrived. */
  arrivedAt?: number;
}

declare global {
  interface Window {
    /** In a browser the page's head has asked before the app was there. */
    earlyAnswers?: Map<string, EarlyAnswer>;
  }
}

/** By address and body. */
export const earlyAnswers = window.earlyAnswers ?? new Map<string, EarlyAnswer>();

/** How long (ms) an answer may take, and how old it may be. */
const PATIENCE = 15_000;
const FRESH = 30_000;

/** Asks now for what the app will want in a moment, by the same addresses. */
export function askEarly(...addresses: string[]): void {
  const client = new HttpClient([
    HttpHeaderIntercept,
    { intercept: async (chain) => keep(chain.request()) },
  ]);
  for (const address of addresses)
    void client.fetch(address, { method: "GET", headers: {} }, "read");
}

function keep({ input, init }: HttpRequest): HttpResponse {
  const { schoolid = "", Authorization: authorization = "" } = init.headers;
  const ending = new AbortController();
  const receive = (response: Response) => {
    answer.arrivedAt = Date.now();
    return response;
  };
  const response = fetch(input, { ...init, signal: ending.signal }).then(receive);
  const answer: EarlyAnswer = {
    schoolid,
    authorization,
    response: atMost(PATIENCE, response),
  };
  answer.response.catch(() => {
    // A phone opens few connections to a server, and one that hangs would hold up the next requests.
    ending.abort();
    if (earlyAnswers.get(input) === answer) earlyAnswers.delete(input);
  });
  earlyAnswers.set(input, answer);
  return { response: undefined };
}

/** Each answer is taken once, and only by the learner and the campus for whom it was given. */
export function takeEarlyAnswer({ input, init }: HttpRequest): Promise<HttpResponse> | undefined {
  const key = input + (init.body ?? "");
  const answer = earlyAnswers.get(key);
  if (!answer) return undefined;
  earlyAnswers.delete(key);
  const { schoolid, Authorization = "" } = init.headers;
  if (answer.schoolid !== schoolid || answer.authorization !== Authorization) return undefined;
  const { arrivedAt = Date.now() } = answer;
  if (Date.now() - arrivedAt > FRESH) return undefined;
  const askAnew = async () => ({ response: await fetch(input, init) });
  return answer.response.then(
    // A gateway's error may be over by now.
    (response) => (response.ok ? { response, arrivedAt: answer.arrivedAt } : askAnew()),
    askAnew,
  );
}
