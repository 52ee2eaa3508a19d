import { parseJson, readRecord } from "../beans";
import type { RouteName } from "./routes";
import { type RouteEntry, RouteTable, TabTable } from "./routeTable";

/**
 * The address of each route: what stands behind the site's address in a browser and behind the app's scheme in a
 * link. Routes that the web build's tab bar may show keep their path; all others stand under "h5/".
 */

const TAB_PATHS = [
  "courseList",
  "goods",
  "news",
  "teacher",
  "coursePackage",
  "classes",
  "practise",
  "smallVideo",
  "homeExamList",
];

const linkPaths = new Map<RouteName, string>();

/** Fixes the addresses, once. `tabPaths` are those of the school's own tab bar, `pageSegment` ends the page address. */
export function deriveLinkPaths(tabPaths: string[], pageSegment: string): void {
  const tabs = new Set(tabPaths.length > 0 ? tabPaths : TAB_PATHS);
  for (const [key, { path }] of Object.entries(RouteTable) as [RouteName, RouteEntry][]) {
    if (path === undefined || linkPaths.has(key)) continue;
    linkPaths.set(key, tabs.has(path) ? path : prefixed(path, pageSegment));
  }
}

function prefixed(path: string, pageSegment: string): string {
  // A questionnaire is opened by an address that ends in its id.
  if (path === "questionnaire" && pageSegment !== "questionnaire")
    return `questionnaire/${pageSegment}`;
  return `h5/${path}`;
}

/** The address of a route; empty for a route that has none. */
export const linkPath = (key: string): string => linkPaths.get(key as RouteName) ?? "";

export interface LinkTarget {
  name: RouteName;
  params: Record<string, string>;
}

/** Addresses that outside services or older links use beside those of the table. */
const OTHER_PATHS = new Map<string, RouteName>([
  ["login-middle", "loginMiddle"],
  // The school writes it so when it shares a course.
  ["course-detail", "courseDetail"],
]);

/** The route that an address (path and query, without the site) names, with its query as parameters. */
export function resolvePath(address: string): LinkTarget | null {
  const [path = "", query = ""] = address.split("#")[0]?.split("?") ?? [];
  const segments = toSegments(path);
  const other = OTHER_PATHS.get(segments.join("/"));
  if (other) return { name: other, params: parseQuery(query) };
  for (const isExact of [true, false]) {
    for (const [key, link] of linkPaths) {
      if (isExact === link.includes(":")) continue;
      const found = match(toSegments(link), segments);
      if (found) return { name: key, params: { ...parseQuery(query), ...found } };
    }
  }
  // The table knows the address of one questionnaire alone, and on a phone of none.
  if (segments[0] === "questionnaire" && segments.length === 2)
    return { name: "questionnaire", params: parseQuery(query) };
  // A distributor's link names the route itself.
  const name = segments.join("/") as RouteName;
  const isRouteName = linkPaths.has(name) && !linkPath(name).includes(":");
  return isRouteName ? { name, params: parseQuery(query) } : null;
}

/** Whether an address of this site opens the app, and not a page that stands beside it. */
export function isOfApp(address: string): boolean {
  const [path = ""] = address.split(/[?#]/);
  return path === "/" || path.startsWith("/home/") || resolvePath(address) !== null;
}

/** The tab that an address names behind "/home/", by its route name or its path; empty where it names none. */
export function tabOfAddress(address: string): string {
  const [path = ""] = `/${address}`.split(/[?#]/);
  const tab = path.split("/home/").slice(1).pop() ?? "";
  const isPath = (key: string) => TabTable[key]?.path === tab;
  return TabTable[tab] ? tab : (Object.keys(TabTable).find(isPath) ?? tab);
}

/**
 * Without "h5/": shared invitations leave it out, and a page loses it when the school puts it into the tab bar, while
 * older links stay about.
 */
export const toSegments = (path: string): string[] =>
  path
    .replace(/^\/*h5\//, "")
    .split("/")
    .filter(Boolean);

/** Matches segments such as ":id", and ":channel?" that may be missing. */
function match(pattern: string[], segments: string[]): Record<string, string> | null {
  if (segments.length === 0 || segments.length > pattern.length) return null;
  const params: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    const segment = segments[index];
    if (!expected.startsWith(":")) {
      if (segment !== expected) return null;
    } else if (segment !== undefined) {
      params[expected.replace(/[:?]/g, "")] = decode(segment);
    } else if (!expected.endsWith("?")) {
      return null;
    }
  }
  return params;
}

function parseQuery(query: string): Record<string, string> {
  const params: Record<string, string> = {};
  for (const pair of query.split("&")) {
    const [name = "", ...value] = pair.split("=").map(decode);
    const words = wordsOf(value.join("="));
    if (name && !NEVER_IN_LINKS.has(name) && words !== null) params[name] = words;
  }
  return params;
}

/** What a page draws as the school's own text comes from the school or from the page before: anybody can write a link. */
const NEVER_IN_LINKS = new Set(["__proto__", "content"]);

/** A link brings ids, and words to show as words, never HTML. In the JSON text of a record a tag can be written as none. */
function wordsOf(text: string): string | null {
  if (!/<[a-z/!?]/i.test(text)) return text;
  return typeof parseJson(text) === "object" ? text.replaceAll("<", "\\u003c") : null;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll("+", " "));
  } catch {
    return text;
  }
}

/** Parameters that must never stand in an address: numbers, codes and records (`data`) that screens hand over. */
const SECRET = new Set([
  ...["auth_num", "auth_name", "mobile", "code", "old_sms_code", "bindBean"],
  "data",
]);

/** The code of a questionnaire is what its link consists of. */
const isHidden = (name: string, key: string) =>
  NEVER_IN_LINKS.has(key) ||
  (SECRET.has(key) && !(key === "code" && name.startsWith("questionnaire")));

/** Web servers refuse long addresses: when such a page is loaded again, it has to do without its longest texts. */
const LONGEST = 3000;

/** The address (path and query) of a route with its parameters. */
export function pathOf(name: string, params: Record<string, unknown> = {}): string {
  const left = { ...params };
  const segments = linkPath(name)
    .split("/")
    .flatMap((segment) => {
      if (!segment.startsWith(":")) return segment;
      const key = segment.replace(/[:?]/g, "");
      const value = left[key];
      delete left[key];
      return value === undefined || value === "" ? [] : encodeURIComponent(String(value));
    });
  const query = Object.entries(left)
    .filter(
      ([key, value]) =>
        !isHidden(name, key) &&
        value !== undefined &&
        value !== null &&
        typeof value !== "function",
    )
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(toText(value))}`)
    .filter((pair) => pair.length <= LONGEST)
    .join("&");
  return `/${segments.join("/")}${query ? `?${query}` : ""}`;
}

/** Records stand in an address as JSON text; those that a screen handed over as text may hold secrets as well. */
function toText(value: unknown): string {
  const record = typeof value === "string" ? readRecord(value) : value;
  if (record === null || typeof record !== "object") return String(value);
  return JSON.stringify(record, (key, field) => (SECRET.has(key) ? undefined : field));
}
