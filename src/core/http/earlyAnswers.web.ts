import type { Answer } from "./earlyAnswers";
import type { HttpRequest } from "./HttpClient";

/** Each answer is taken once, and only by the learner and the campus for whom it was given. */
export function takeEarlyAnswer({ input, init }: HttpRequest): Promise<Answer> | undefined {
  const key = input + (init.body ?? "");
  const answer = window.earlyAnswers?.get(key);
  if (!answer) return undefined;
  window.earlyAnswers?.delete(key);
  const { schoolid, Authorization = "" } = init.headers;
  if (answer.schoolid !== schoolid || answer.authorization !== Authorization) return undefined;
  return answer.response.then(
    (response) => ({ response, arrivedAt: answer.arrivedAt }),
    async () => ({ response: await fetch(input, init) }),
  );
}
