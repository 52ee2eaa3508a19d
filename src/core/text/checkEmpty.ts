/** True for nothing, an empty text or list, and a plain record without fields. */
export function checkEmpty(value: unknown): value is null | undefined | "" {
  if (value === null || value === undefined) return true;
  if (typeof value !== "object" && typeof value !== "string") return false;
  const { length } = value as { length?: unknown };
  if (typeof length === "number") return length <= 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}
