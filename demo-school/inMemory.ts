import type { School, SchoolRequest } from "./school.ts";

/** Stands in for the global `fetch` in unit tests: whatever the host, the school answers. */
export function schoolFetch(school: School): typeof fetch {
  return async (input, init) => {
    const request = typeof input === "object" && "url" in input ? input : undefined;
    const url = new URL(request?.url ?? String(input), "http://school.test");
    const sent = new Headers(init?.headers ?? request?.headers);
    const headers = { host: url.host, ...Object.fromEntries(sent.entries()) };
    const {
      status,
      headers: replyHeaders,
      body,
    } = await school.handle({
      method: (init?.method ?? request?.method ?? "GET").toUpperCase(),
      url: url.pathname + url.search,
      headers,
      body: (init?.body ?? (request && (await request.text()))) as SchoolRequest["body"],
    });
    return new Response(status === 204 ? null : (body as BodyInit), {
      status,
      headers: replyHeaders,
    });
  };
}
