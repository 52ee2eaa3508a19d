import { dialectNames } from "./dialects.ts";
import { Envelope, isRecord } from "./router.ts";
import { freshState, type SchoolState } from "./state.ts";

export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Milliseconds. */
  at: number;
}

/** What the next requests of a path are answered with. A bare `delay` slows down the true answer. */
export interface CannedAnswer {
  method?: string;
  path: string;
  code?: number;
  msg?: string;
  data?: unknown;
  status?: number;
  text?: string;
  delay?: number;
  /** The school does what it was asked for, before this is what it says. */
  acts?: boolean;
  times: number;
}

/** The requests that steer the school. They stand in no log and need no sign-in. */
export function answerControl(state: SchoolState, method: string, path: string, body: unknown) {
  const ok = (result: unknown = null) => ({ status: 200, body: result });
  switch (`${method} ${path}`) {
    case "POST /demo/reset":
      return ok(void Object.assign(state, freshState()));
    case "GET /demo/requests":
      return ok(state.requests);
    case "DELETE /demo/requests":
      state.requests = [];
      return ok();
    case "POST /demo/answers":
      if (!isRecord(body) || typeof body.path !== "string") {
        return { status: 400, body: new Envelope(400, 'An answer needs a "path"') };
      }
      state.answers.push({
        times: 1,
        ...body,
        path: new URL(`/${body.path.replace(/^\/+/, "")}`, "http://school.test").pathname,
      });
      return ok();
    case "POST /demo/dialect": {
      const wanted = isRecord(body) ? body.name : undefined;
      const name = dialectNames.find((one) => one === wanted);
      if (wanted !== undefined && !name) {
        const names = dialectNames.join("; ");
        return { status: 400, body: new Envelope(400, `The school can write ${names}`) };
      }
      state.dialect = name;
      return ok();
    }
    case "GET /demo/data":
      return ok(state.data);
    case "PATCH /demo/data": {
      if (!isRecord(body))
        return { status: 400, body: new Envelope(400, "A patch is a record: kind, id, fields") };
      for (const [kind, records] of Object.entries(body)) {
        const table = state.data as unknown as Record<string, unknown>;
        // A kind stays a table even when all of its records are removed.
        table[kind] = records === null ? {} : mergePatch(table[kind], records);
      }
      return ok(state.data);
    }
    default:
      return { status: 404, body: new Envelope(404, `No such control request: ${method} ${path}`) };
  }
}

function mergePatch(target: unknown, patch: unknown): unknown {
  if (!isRecord(patch)) return patch;
  const merged = new Map(isRecord(target) ? Object.entries(target) : []);
  for (const [key, value] of Object.entries(patch)) {
    if (value === null) merged.delete(key);
    else merged.set(key, mergePatch(merged.get(key), value));
  }
  return Object.fromEntries(merged);
}
