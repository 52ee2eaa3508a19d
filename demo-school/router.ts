import type { Learner } from "./data/account.ts";
import type { Data } from "./data/index.ts";

/** What a handler knows about the request that it answers. */
export interface Call {
  data: Data;
  /** Unix seconds. */
  now: number;
  learner: Learner | null;
  /** The campus that the app has chosen, 0 for none. */
  campus: number;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
  headers: Record<string, string>;
  /** "http://localhost:8080": where the app reaches this school. */
  origin: string;
}

/** Gives the envelope's data. To answer with another code than 200, throw `refuse` or return `envelope`. */
export type Handler = (call: Call) => unknown;

export interface Route {
  method: string;
  pattern: RegExp;
  params: string[];
  handler: Handler;
}

/** A path is written as the app sends it, with ":name" for what varies: "api/app/courseInfo/basis_id=:id". */
function route(method: string, path: string, handler: Handler): Route {
  const params: string[] = [];
  const source = path
    .replace(/[.*+?^${}()|[\]\\]/g, "\\$&")
    .replace(/:(\w+)/g, (_, name: string) => {
      params.push(name);
      return "([^/]+)";
    });
  return { method, pattern: new RegExp(`^/${source}$`), params, handler };
}

export const get = (path: string, handler: Handler) => route("GET", path, handler);
export const post = (path: string, handler: Handler) => route("POST", path, handler);
export const put = (path: string, handler: Handler) => route("PUT", path, handler);
export const del = (path: string, handler: Handler) => route("DELETE", path, handler);

/** Whatever they are asked with, visitors are refused. */
export const forLearners = (routes: Route[]): Route[] =>
  routes.map(({ handler, ...route }) => ({
    ...route,
    handler: (call) => {
      signedIn(call);
      return handler(call);
    },
  }));

export function findRoute(routes: Route[], method: string, path: string) {
  let best: { route: Route; params: Record<string, string> } | undefined;
  for (const route of routes) {
    const match = route.method === method ? route.pattern.exec(path) : null;
    // "coupon/list" must win over "coupon/:id", whatever their order.
    if (match && (!best || route.params.length < best.route.params.length)) {
      const values = route.params.map((name, index) => [name, decode(match[index + 1] ?? "")]);
      best = { route, params: Object.fromEntries(values) };
    }
  }
  return best;
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

export class Envelope {
  code: number;
  msg: string;
  data: unknown;

  constructor(code: number, msg: string, data: unknown = null) {
    this.code = code;
    this.msg = msg;
    this.data = data;
  }
}

/** An answer that the browser shows as a page. */
export class Page {
  html: string;

  constructor(html: string) {
    this.html = html;
  }
}

export const envelope = (code: number, msg: string, data?: unknown) =>
  new Envelope(code, msg, data);

/** 201 shows the message as a toast, 301 as an alert, 202 signs the learner out. */
export function refuse(msg: string, code = 201, data?: unknown): never {
  throw new Envelope(code, msg, data);
}

export function signedIn(call: Call): Learner {
  const hadSession = /^Bearer ./.test(call.headers.authorization ?? "");
  return call.learner ?? refuse(hadSession ? "登录已过期，请重新登录" : "请先登录", 202);
}

/** A record of the school, or a refusal that names what is missing. */
export function find<T>(table: Record<string, T>, id: unknown, what: string): T {
  return (
    (Object.hasOwn(table, String(id)) ? table[String(id)] : undefined) ??
    refuse(`${what}不存在或已下架`)
  );
}

/** The learner's own records in a table. */
export const ownedBy = <T extends { learner_id: number }>(
  learner: Learner,
  table: Record<string, T>,
): T[] => Object.values(table).filter((record) => record.learner_id === learner.id);

export function paged<T>(items: T[], query: Record<string, unknown>, size = 10) {
  const limit = int(query.limit) || size;
  const page = Math.max(1, int(query.page));
  return {
    list: items.slice((page - 1) * limit, page * limit),
    current_page: page,
    limit,
    total: items.length,
    last_page: Math.max(1, Math.ceil(items.length / limit)),
  };
}

export function nextId(table: Record<string, unknown>): number {
  return Math.max(0, ...Object.keys(table).map(Number)) + 1;
}

/** Adds a record under the next free id. */
export function insert<T extends { id: number }>(
  table: Record<string, T>,
  fields: Omit<T, "id">,
): T {
  const id = nextId(table);
  const record = { id, ...fields } as T;
  table[id] = record;
  return record;
}

/** Requests carry ids as numbers or as text. */
export function int(value: unknown): number {
  return Math.trunc(Number(value)) || 0;
}

/** Ids that are joined by ",". */
export const intList = (value: unknown): number[] =>
  text(value).split(",").map(int).filter(Boolean);

export function text(value: unknown): string {
  return typeof value === "string" || typeof value === "number" ? String(value).trim() : "";
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** A list that a request carries as JSON text; none when the text is empty. */
export function jsonList(source: unknown): unknown[] {
  if (!text(source)) return [];
  try {
    const list: unknown = JSON.parse(text(source));
    if (Array.isArray(list)) return list;
  } catch {
    // Refused below, like any text that is no list.
  }
  return refuse("提交的内容格式不正确");
}
