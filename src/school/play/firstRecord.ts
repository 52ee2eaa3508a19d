import { isRecord, type PlainRecord } from "../../core/beans";

/** `token_info` and `room_info` come as a record or as a list whose first entry counts. */
export function firstRecord(value: unknown): PlainRecord | undefined {
  const first = Array.isArray(value) ? value[0] : value;
  return isRecord(first) ? first : undefined;
}
