import { UrlHelper } from "./host/UrlHelper";
import { NoAnswer } from "./http/NoAnswer";

/**
 * Beans: classes whose fields hold the defaults of a server record. They are the door through which replies
 * enter the app: what the server left out or sent in a foreign shape keeps its default.
 */

export type BeanClass<T extends object> = new () => T;
export type PlainRecord = Record<string, unknown>;
/** Records carry ids as numbers, addresses as texts. */
export type Id = number | string;

/** The default of a field that holds a list of beans. */
export const beanList = <T extends object>(bean: BeanClass<T>): T[] =>
  isForReaders ? reader((sent) => listOf(bean, sent)) : [];

/** The default of a field that holds a list of texts, as `textsOf` reads them. */
export const textList = (name?: string): string[] =>
  isForReaders ? reader((sent) => textsOf(sent, name)) : [];

/** The default of a field that holds beans by their keys. */
export const beansByKey = <T extends object>(bean: BeanClass<T>): Record<string, T> =>
  isForReaders ? reader((sent) => readByKey(bean, sent)) : {};

/** The default of a field that holds a bean, or null for none. */
export const beanOrNull = <T extends object>(bean: BeanClass<T>): T | null =>
  isForReaders ? reader((sent) => readOrNull(bean, sent)) : null;

/** The default of a field that holds a number, where a missing one means something else than 0. */
export const numberOrNone = (): number | undefined =>
  isForReaders ? reader(readNumberOrNone) : undefined;

/** The default of a field that holds an id, 0 for none. */
export const noId = (): Id => (isForReaders ? reader(readId) : 0);

/** The default of a field that names a picture, film or file, "" for none. What is read has a complete address. */
export const noFile = (): string => (isForReaders ? reader(readFile) : "");

/** The same for several, as a list or its JSON text; where a `separator` is given, also in a text that it divides. */
export const fileList = (separator?: string): string[] =>
  isForReaders ? reader((sent) => readFiles(sent, separator)) : [];

/** The default of a field that is shown or handed on just as the school sent it, such as a rate of "85.50". */
export const asSent = (initial: number | string = ""): number | string =>
  isForReaders
    ? reader((sent) => (typeof sent === "number" || typeof sent === "string" ? sent : initial))
    : initial;

// An empty list or null doesn't show what its field may hold. So one more bean of each class is made, whose fields hold
// readers in place of these defaults.

class Reader {
  constructor(readonly read: (sent: unknown) => unknown) {}
}

/** Only for that one bean: schools send thousands of records, and a function for each of their fields takes long. */
const reader = <T>(read: (sent: unknown) => T): T => new Reader(read) as T;

const readers = new WeakMap<BeanClass<object>, PlainRecord>();
let isForReaders = false;

function readersOf(bean: BeanClass<object>): PlainRecord {
  let made = readers.get(bean);
  if (!made) {
    isForReaders = true;
    try {
      made = new bean() as PlainRecord;
    } finally {
      isForReaders = false;
    }
    readers.set(bean, made);
  }
  return made;
}

export function isRecord(value: unknown): value is PlainRecord {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** A record as the server sent it; anything else reads as an empty one. */
export const toRecord = (value: unknown): PlainRecord => (isRecord(value) ? value : {});

/**
 * A bean filled from a record. Fields that the class does not declare are taken over as they are. Where the app knows
 * the record already, what this answer leaves out stays as it is `known`.
 */
export function plainToClass<T extends object>(
  bean: BeanClass<T>,
  value: unknown,
  known?: Partial<T>,
): T {
  const result = new bean();
  if (isRecord(value)) fill(result as PlainRecord, value, readersOf(bean));
  const sent = toRecord(value);
  for (const key in known) if (!(key in sent)) Object.assign(result, { [key]: known[key] });
  return result;
}

/** The same, or null where there is no record. Some servers write an empty record as an empty list. */
export const readOrNull = <T extends object>(bean: BeanClass<T>, value: unknown): T | null =>
  isRecord(value) && Object.keys(value).length > 0 ? plainToClass(bean, value) : null;

/** How a database writes that there is no date. */
const NO_DATE = /^0000-00-00( 00:00:00)?$/;

function fill(fields: PlainRecord, record: PlainRecord, readers: PlainRecord = {}): PlainRecord {
  const prototype = Object.getPrototypeOf(fields);
  // With an array of its keys each of thousands of records would take half as long again.
  for (const key in record) {
    // The server mustn't replace a getter or a method of the class.
    if (key in prototype) continue;
    const value = record[key];
    const sent = typeof value === "string" && NO_DATE.test(value) ? null : value;
    const reader = readers[key];
    fields[key] = reader instanceof Reader ? reader.read(sent) : readField(fields[key], sent);
  }
  return fields;
}

function readByKey<T extends object>(bean: BeanClass<T>, sent: unknown): Record<string, T> {
  const records = Object.entries(toRecord(sent)).filter(([, value]) => isRecord(value));
  return Object.fromEntries(records.map(([key, value]) => [key, plainToClass(bean, value)]));
}

function readNumberOrNone(sent: unknown): number | undefined {
  const number = readField(Number.NaN, sent) as number;
  return Number.isNaN(number) ? undefined : number;
}

function readField(initial: unknown, sent: unknown): unknown {
  if (initial === null || initial === undefined) return sent;
  if (sent === null || sent === undefined) return initial;
  if (Array.isArray(initial)) return Array.isArray(sent) ? sent : initial;
  if (isRecord(initial)) {
    if (!isRecord(sent)) return initial;
    const bean = initial.constructor as BeanClass<object>;
    return (bean as unknown) === Object ? fill({ ...initial }, sent) : plainToClass(bean, sent);
  }
  if (typeof sent === "object") return initial;
  if (typeof initial === "string") return String(sent);
  if (typeof initial === "boolean") return Boolean(sent) && !/^(0|false)$/.test(String(sent));
  return readNumber(sent, initial as number);
}

/** Many a server writes its numbers as texts, as its database does: "100.00". */
function readNumber(sent: unknown, initial: number): number {
  const number = typeof sent === "string" && !sent.trim() ? Number.NaN : Number(sent);
  return Number.isFinite(number) ? number : initial;
}

/**
 * An id from a record or an address, 0 for none, which addresses also write as "undefined". "007" and what is too long
 * for a number stay texts.
 */
export function readId(sent: unknown): Id {
  const number = readNumber(sent, 0);
  return typeof sent === "string" && /[1-9]/.test(sent) && String(number) !== sent ? sent : number;
}

/** The complete address of a file, "" for none. */
export function readFile(sent: unknown): string {
  const path = readField("", sent);
  return path ? UrlHelper.getImageSourceUrl(path) : "";
}

function readFiles(sent: unknown, separator?: string): string[] {
  const list = parseJson(sent);
  const files =
    separator && typeof list === "string" && list ? list.split(separator) : listFrom(list);
  return files.map((file) => readFile(isRecord(file) ? file.path : file));
}

/**
 * The record that was asked for by its id, which the answer needn't repeat: `asked` has that id under the name that the
 * bean gives it. An answer without a record is a failure.
 */
export function recordOf<T extends object>(
  bean: BeanClass<T>,
  sent: unknown,
  asked: Partial<T>,
  failure: unknown = new NoAnswer("The answer holds no record"),
): T {
  const record = plainToClass(bean, sent);
  const missing = Object.entries(asked).filter(([name]) => !(record as PlainRecord)[name]);
  if (missing.length === 0) return record;
  // Nothing may be done to a record without an id, such as to pay order 0.
  const isKnown = missing.every(([, id]) => readId(id));
  if (!isKnown || JSON.stringify(record) === JSON.stringify(new bean())) throw failure;
  return Object.assign(record, Object.fromEntries(missing.map(([name, id]) => [name, readId(id)])));
}

export function classToPlain(bean: object): PlainRecord {
  return { ...bean };
}

/**
 * A list of beans, which schools send by itself or as the `list` of a record. Anything else reads as empty, and entries
 * that are no records are dropped.
 */
export function listOf<T extends object>(bean: BeanClass<T>, value: unknown): T[] {
  const list = isRecord(value) ? value.list : value;
  return Array.isArray(list) ? list.filter(isRecord).map((item) => plainToClass(bean, item)) : [];
}

export interface Page<T> {
  list: T[];
  current_page: number;
  limit: number;
  total: number;
  last_page: number;
}

/** The reply of a paged endpoint. A list that comes by itself is whole: nothing tells of further pages. */
export function pageOf<T extends object>(bean: BeanClass<T>, value: unknown): Page<T> {
  const page = toRecord(value);
  const number = (key: string) => Number(page[key]) || 0;
  return {
    ...page,
    list: listOf(bean, value),
    current_page: number("current_page"),
    limit: number("limit"),
    total: Array.isArray(value) ? value.length : number("total"),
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

/** The texts of a list; of a record among them, its `name` is the text. */
export const textsOf = (value: unknown, name = ""): string[] =>
  listFrom(value)
    .map((entry) => (isRecord(entry) ? entry[name] : entry))
    .filter((entry) => typeof entry === "string" || typeof entry === "number")
    .map(String);

/** The value that a JSON text stands for; anything else stays as it is. */
export function parseJson(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
