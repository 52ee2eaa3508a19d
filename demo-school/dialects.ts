import { isRecord, paged } from "./router.ts";

/** How another server would write a value of the same answer. */
export type Dialect = (value: unknown) => unknown;

const isNothing = (value: unknown) =>
  value === null || (typeof value === "object" && Object.keys(value).length === 0);

const PAGE = paged<unknown>([], {});

/** A page that holds the whole list, and says nothing else. */
const isOnlyPage = (value: unknown): value is typeof PAGE =>
  isRecord(value) &&
  Object.keys(value).join() === Object.keys(PAGE).join() &&
  value.last_page === 1;

export const dialects = {
  "writes numbers as texts, and nothing as an empty list": (value) =>
    typeof value === "number" ? String(value) : isNothing(value) ? [] : value,
  "writes nothing as null": (value) => (isNothing(value) || value === "" ? null : value),
  "sends short lists without a page around them": (value) =>
    isOnlyPage(value) ? value.list : value,
} satisfies Record<string, Dialect>;

/** An answer as that server would write it. Not its settings: there the text "1" doesn't mean the number 1. */
export function translate(path: string, body: string, dialect: Dialect): string {
  const answer = JSON.parse(body);
  if (path.includes("/api/") && !path.includes("/app/config/") && "data" in answer)
    answer.data = JSON.parse(JSON.stringify(answer.data), (_, value) => dialect(value));
  return JSON.stringify(answer);
}
