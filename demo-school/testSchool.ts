import type { CannedAnswer, LoggedRequest } from "./control.ts";
import type { Data } from "./data/index.ts";
import type { DialectName } from "./dialects.ts";

interface Reply<T> {
  code: number;
  msg: string;
  data: T;
}

/**
 * A school as tests steer and question it, in memory or behind a port:
 *
 *   await school.answer({ path: "api/app/nav", code: 301, msg: "系统维护中" });
 *   expect(await school.requests("POST", "/api/app/login")).toHaveLength(1);
 */
export class TestSchool {
  readonly url: string;
  readonly fetch: typeof fetch;

  constructor(url: string, ask = fetch) {
    this.url = url;
    this.fetch = ask;
  }

  /** Asks the school's API, as the app would. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  async ask(method: string, path: string, body?: unknown, token = ""): Promise<Reply<any>> {
    const response = await this.fetch(`${this.url}/${path}`, {
      method,
      headers: { "content-type": "application/json", authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
    return response.json();
  }

  /** What the app has asked of the school. */
  async requests(method?: string, path?: string): Promise<LoggedRequest[]> {
    const all = (await this.control("GET", "requests")) as LoggedRequest[];
    return all.filter(
      (request) => (!method || request.method === method) && (!path || request.path === path),
    );
  }

  async forgetRequests(): Promise<void> {
    await this.control("DELETE", "requests");
  }

  /** Answers the next request of a path in place of the school. */
  async answer(answer: Omit<CannedAnswer, "times"> & { times?: number }): Promise<void> {
    await this.control("POST", "answers", answer);
  }

  /** The school's records: kind → id → record. */
  async data(): Promise<Data> {
    return (await this.control("GET", "data")) as Data;
  }

  /** Changes the school's records: kind → id → fields, null removes. */
  async change(patch: Record<string, unknown>): Promise<void> {
    await this.control("PATCH", "data", patch);
  }

  /** Gives a token under which the school knows the learner, as after a sign-in. */
  async openSession(learner = 1): Promise<string> {
    const token = `session-of-${learner}`;
    await this.change({ sessions: { [token]: { learner_id: learner, created_at: 0 } } });
    return token;
  }

  /** From now on the school writes its answers as another server would; without a name, as it does itself. */
  async write(name?: DialectName): Promise<void> {
    await this.control("POST", "dialect", { name });
  }

  async reset(): Promise<void> {
    await this.control("POST", "reset");
  }

  private async control(method: string, what: string, body?: unknown): Promise<unknown> {
    const response = await this.fetch(`${this.url}/demo/${what}`, {
      method,
      headers: { "content-type": "application/json" },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} /demo/${what}: ${await response.text()}`);
    return response.json();
  }
}
