import { setImmediate } from "node:timers";
import type { DialectName } from "./dialects.ts";
import { createSchool, type School, type SchoolRequest } from "./school.ts";
import { TestSchool } from "./testSchool.ts";

/** A school of a unit test's own. Its `fetch` stands in for the global one: whatever the host, the school answers. */
export class SchoolInMemory extends TestSchool {
  /** The type of value that ids are written as. */
  readonly typeOfIds: string;
  private pending = 0;

  constructor(dialect?: DialectName) {
    const ask = fetchFrom(createSchool(dialect));
    super("http://school.test", (...request) => {
      this.pending++;
      return ask(...request).finally(() => this.pending--);
    });
    this.typeOfIds =
      dialect === "numbers as texts, and nothing as an empty list" ? "string" : "number";
  }

  /** Resolves once every request is answered and the app has taken the answer in. */
  async settled(): Promise<void> {
    for (let quiet = 0; quiet < 5; quiet = this.pending > 0 ? 0 : quiet + 1) {
      await new Promise((resolve) => setImmediate(resolve));
    }
  }
}

function fetchFrom(school: School): typeof fetch {
  return async (input, init) => {
    const request = typeof input === "object" && "url" in input ? input : undefined;
    const url = new URL(request?.url ?? String(input), "http://school.test");
    const sent = new Headers(init?.headers ?? request?.headers);
    const { status, headers, body } = await school.handle({
      method: (init?.method ?? request?.method ?? "GET").toUpperCase(),
      url: url.pathname + url.search,
      headers: { host: url.host, ...Object.fromEntries(sent.entries()) },
      body: (init?.body ?? (request && (await request.text()))) as SchoolRequest["body"],
    });
    init?.signal?.throwIfAborted();
    return new Response(status === 204 ? null : (body as BodyInit), { status, headers });
  };
}
