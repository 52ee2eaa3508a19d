import { isRecord, paged } from "./router.ts";

/** How another server would write a value of the same answer. */
type Dialect = (value: unknown, field: string) => unknown;

const isNothing = (value: unknown) =>
  value === null || (typeof value === "object" && Object.keys(value).length === 0);

const PAGE = paged<unknown>([], {});

/** A page that holds the whole list, and says nothing else. */
const isOnlyPage = (value: unknown): value is typeof PAGE =>
  isRecord(value) &&
  Object.keys(value).join() === Object.keys(PAGE).join() &&
  value.last_page === 1;

/** What a database keeps with two decimals. The first two are flags, the third counts views. */
const DECIMAL =
  /^(?!is_set_score|is_discount|click_rate)(\w+_)?(score|rate|grade|progress|proportion|rebate|discount)$/;

/** Other records name their entries by ids or addresses. */
const hasFields = (record: object) => /^[a-z_]+$/i.test(Object.keys(record).join(""));

/** Every page must say the same of all of them. */
export const dialects = {
  "numbers as texts, and nothing as an empty list": (value) =>
    typeof value === "number" ? String(value) : isNothing(value) ? [] : value,
  "nothing as null": (value) => (isNothing(value) || value === "" ? null : value),
  "short lists without a page around them": (value) => (isOnlyPage(value) ? value.list : value),
  'marks and rates as "100.00"': (value, field) =>
    typeof value === "number" && DECIMAL.test(field) ? value.toFixed(2) : value,
  "a number called code in each record": (value) =>
    isRecord(value) && hasFields(value) ? { code: 7, ...value } : value,
} satisfies Record<string, Dialect>;

/** Of the last one pages say more: editors write as much as their form takes. */
const allDialects = {
  ...dialects,
  "texts of 1,500 characters": (value) =>
    typeof value === "string" && value.endsWith("。")
      ? value.repeat(1500 / value.length + 1).slice(0, 1500)
      : value,
} satisfies Record<string, Dialect>;

export type DialectName = keyof typeof allDialects;

export const dialectNames = Object.keys(allDialects) as DialectName[];

/** An answer as that server would write it. Not its settings: there the text "1" doesn't mean the number 1. */
export function translate(path: string, answer: unknown, name: DialectName | undefined): unknown {
  if (!name || path.startsWith("/api/app/config/") || !isRecord(answer)) return answer;
  const dialect: Dialect = allDialects[name];
  const data = JSON.stringify(answer.data ?? null);
  return { ...answer, data: JSON.parse(data, (field, value) => dialect(value, field)) };
}
