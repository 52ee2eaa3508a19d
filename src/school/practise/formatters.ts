import { isRecord } from "../../core/beans";

const two = (value: number) => String(value).padStart(2, "0");

/** Seconds as "01:02:05"; with another form than 1 as "62分05秒". */
export function timeMeter(seconds: number, form = 1): string {
  const rest = Math.floor(seconds % 60);
  const allMinutes = Math.floor(seconds / 60);
  if (form !== 1) return `${two(allMinutes)}分${two(rest)}秒`;
  return [Math.floor(allMinutes / 60), allMinutes % 60, rest].map(two).join(":");
}

/** Two decimals, or none where both are 0. */
const short = (value: number) => value.toFixed(2).replace(".00", "");

/** A question's score may be shared out among its blanks. */
export const scoreText = (score: number): string => String(Number(score.toFixed(2)));

/** A unit begins at a tenth of its size: 500 bytes are "0.49KB". */
export function convertSize(bytes: number): string {
  const units = ["B", "KB", "MB", "GB"];
  const power = units.findLastIndex((_, unit) => unit === 0 || bytes >= 1024 ** unit / 10);
  return `${short(bytes / 1024 ** power)}${units[power]}`;
}

/** Stars in the middle of a text: "138****0001". */
export function hideCode(text: string, start: number, end: number): string {
  const hidden = Math.max(0, text.length - start - end);
  return text.slice(0, start) + "*".repeat(hidden) + text.slice(start + hidden);
}

export const minToHour = (minutes: number): string => short(minutes / 60);

/** A query. Records in it are written "a[b]=1", encoded; plain values stay as they are. */
export function getUrlParams(params: unknown): string {
  if (!isRecord(params)) return "";
  return Object.entries(params)
    .flatMap(([name, value]) => {
      if (typeof value === "function") return [];
      return isRecord(value) ? leaves(name, value).map(encodeURI) : [`${name}=${value}`];
    })
    .join("&");
}

const leaves = (name: string, value: unknown): string[] =>
  isRecord(value)
    ? Object.entries(value).flatMap(([key, inner]) => leaves(`${name}[${key}]`, inner))
    : [`${name}=${value}`];
