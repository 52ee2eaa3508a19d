/** How another server would write a value of the same answer. */
export type Dialect = (value: unknown) => unknown;

const isNothing = (value: unknown) =>
  value === null || (typeof value === "object" && Object.keys(value).length === 0);

export const dialects = {
  "writes numbers as texts, and nothing as an empty list": (value) =>
    typeof value === "number" ? String(value) : isNothing(value) ? [] : value,
  "writes nothing as null": (value) => (isNothing(value) || value === "" ? null : value),
} satisfies Record<string, Dialect>;

/** An answer as that server would give it. Only in its settings a number must be one. */
export function translate(path: string, body: string, dialect: Dialect): string {
  const answer = JSON.parse(body);
  if (path.includes("/api/") && !path.includes("/app/config/") && "data" in answer)
    answer.data = JSON.parse(JSON.stringify(answer.data), (_, value) => dialect(value));
  return JSON.stringify(answer);
}
