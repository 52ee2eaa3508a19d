/** True for nothing, and for an empty text or list. */
export function checkEmptyValue(value: unknown): value is null | undefined | "" {
  if (value === null || value === undefined) return true;
  if (typeof value !== "object" && typeof value !== "string") return false;
  const { length } = value as { length?: unknown };
  return typeof length === "number" && length <= 0;
}

/** True also for a plain record without fields. */
export const checkEmpty = (value: unknown): value is null | undefined | "" =>
  checkEmptyValue(value) ||
  (Object.getPrototypeOf(value) === Object.prototype && Object.keys(value as object).length === 0);
