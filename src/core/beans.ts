import { NoAnswer } from "./http/NoAnswer";

/**
 * Beans: classes whose fields hold the defaults of a server record. They are the door through which replies
 * enter the app: what the server left out or sent in a foreign shape keeps its default.
 */

export type BeanClass<T extends object> = new () => T;
export type PlainRecord = Record<string, unknown>;
/** Records carry ids as numbers, addresses as texts. */
export type Id = number | string;

const itemClass = Symbol("itemClass");

/** The default of a field that holds a list of beans; `plainToClass` turns each entry into one. */
export function beanList<T extends object>(bean: BeanClass<T>): T[] {
  return Object.defineProperty([], itemClass, { value: bean });
}

export function isRecord(value: unknown): value is PlainRecord {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** A record as the server sent it; anything else reads as an empty one. */
export const toRecord = (value: unknown): PlainRecord => (isRecord(value) ? value : {});

/** A bean filled from a record. Fields that the class does not declare are taken over as they are. */
export function plainToClass<T extends object>(bean: BeanClass<T>, value: unknown): T {
  const result = new bean();
  if (!isRecord(value)) return result;
  const fields = result as PlainRecord;
  for (const [key, sent] of Object.entries(value)) {
    if (key === "__proto__" || typeof fields[key] === "function") continue;
    if (isGetter(result, key)) continue;
    fields[key] = key in fields ? readField(fields[key], sent) : sent;
  }
  return result;
}

function readField(initial: unknown, sent: unknown): unknown {
  if (initial === null || initial === undefined) return sent;
  if (sent === null || sent === undefined) return initial;
  if (Array.isArray(initial)) {
    if (!Array.isArray(sent)) return initial;
    const bean = (initial as { [itemClass]?: BeanClass<object> })[itemClass];
    return bean ? listOf(bean, sent) : sent;
  }
  if (isRecord(initial)) {
    if (!isRecord(sent)) return initial;
    const bean = initial.constructor as BeanClass<object>;
    return (bean as unknown) === Object ? { ...initial, ...sent } : plainToClass(bean, sent);
  }
  if (typeof sent === "object") return initial;
  if (typeof initial === "string") return String(sent);
  return typeof initial === "number" && typeof sent === "string" ? readNumber(sent, initial) : sent;
}

/** Many a server writes its numbers as texts. One that says more than the number, such as "5.00", stays. */
function readNumber(text: string, initial: number): number | string {
  if (text === "") return initial;
  const number = Number(text);
  return Number.isFinite(number) && String(number) === text ? number : text;
}

function isGetter(target: object, key: string): boolean {
  const found = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(target), key);
  return found?.get !== undefined;
}

/** The record that was asked for. An answer without it is a failure like any other. */
export function found<T extends { id: Id }>(bean: T): T {
  if (!bean.id) throw new NoAnswer("The answer holds no record");
  return bean;
}

export function classToPlain(bean: object): PlainRecord {
  return { ...bean };
}

/** A list of beans; anything but a list reads as empty, and entries that are no records are dropped. */
export function listOf<T extends object>(bean: BeanClass<T>, value: unknown): T[] {
  return Array.isArray(value) ? value.filter(isRecord).map((item) => plainToClass(bean, item)) : [];
}

export interface Page<T> {
  list: T[];
  current_page: number;
  limit: number;
  total: number;
  last_page: number;
}

/** The reply of a paged endpoint. */
export function pageOf<T extends object>(bean: BeanClass<T>, value: unknown): Page<T> {
  const page = toRecord(value);
  const number = (key: string) => Number(page[key]) || 0;
  return {
    ...page,
    list: listOf(bean, page.list),
    current_page: number("current_page"),
    limit: number("limit"),
    total: number("total"),
    last_page: number("last_page"),
  };
}

/** A record that may arrive as its JSON text, from the host or an address; null for anything else. */
export function readRecord(value: unknown): PlainRecord | null {
  const parsed = parseJson(value);
  return isRecord(parsed) ? parsed : null;
}

/** A list, also one that came as its JSON text; anything else reads as empty. */
export function listFrom(value: unknown): unknown[] {
  const parsed = parseJson(value);
  return Array.isArray(parsed) ? parsed : [];
}

/** The value that a JSON text stands for; what is none stays as it is. */
export function parseJson(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
