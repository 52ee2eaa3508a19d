import type { HttpRequest } from "./HttpClient";

export interface Answer {
  response: Response;
  /** When it arrived, by `performance.now()`; now, unless it was waiting. */
  arrivedAt?: number;
}

/** The school's answer to a question that the page has asked before the app was there. Phones have none. */
export const takeEarlyAnswer = (_request: HttpRequest): Promise<Answer> | undefined => undefined;
