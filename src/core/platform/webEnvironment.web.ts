import type { CookieHeader, WebUAInfo } from "./webEnvironment";

/** The login cookies, by the field that each one fills. */
const LOGIN_COOKIES = {
  "ZR-DeviceId": "deviceId",
  "ZR-DeviceType": "deviceType",
  "ZR-Token": "token",
  "ZR-SchoolId": "schoolId",
} as const;

/** What the app around this page, or the page address, says of the session. */
export function getCookieHeader(): CookieHeader {
  const header = { deviceType: "", token: "", schoolId: getQueryByKey("school_id"), deviceId: "" };
  for (const pair of cookies().split("; ")) {
    const [name = "", value = ""] = pair.split("=");
    if (name in LOGIN_COOKIES) header[LOGIN_COOKIES[name as keyof typeof LOGIN_COOKIES]] = value;
  }
  return header;
}

/** A frame may be allowed none; then naming them already throws. */
function cookies(): string {
  try {
    return document.cookie;
  } catch {
    return "";
  }
}

export function clearLoginCookies(): void {
  if (!cookies()) return;
  // Without a path they belong to the folder of the page where they were set.
  for (const path of ["/", ""]) {
    for (const name of Object.keys(LOGIN_COOKIES)) {
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store isn't there in every in-app browser
      document.cookie = `${name}=; expires=Thu, 01 Jan 1970 00:00:00 GMT; path=${path}`;
    }
  }
}

export function getWebUAInfo(): WebUAInfo | null {
  const agent = globalThis.navigator?.userAgent;
  if (!agent) return null;
  return {
    weiXin: agent.includes("MicroMessenger"),
    ios: /\(i[^;]+;( U;)? CPU.+Mac OS X/.test(agent),
    android: agent.includes("Android") || agent.includes("Adr"),
    iPad: agent.includes("iPad"),
  };
}

/** Tells the web view around this page something, if there is one. */
export function postHostPageMessage(message: object): void {
  const host = (globalThis as { ReactNativeWebView?: { postMessage(text: string): void } })
    .ReactNativeWebView;
  host?.postMessage(JSON.stringify(message));
}

/** The value as it stands in the address: not decoded, up to the next "&". */
export function getQueryByKey(key: string): string {
  const address = pageUrl();
  const name = `${key}=`;
  for (let at = address.indexOf(name); at !== -1; at = address.indexOf(name, at + name.length)) {
    const before = address[at - 1];
    if (before === "?" || before === "&")
      return address.slice(at + name.length).split("&")[0] ?? "";
  }
  return "";
}

/** Changes a parameter of the page address, where it has that. */
export function changeQuery(key: string, value: string): void {
  const url = new URL(pageUrl());
  if (!url.searchParams.has(key)) return;
  url.searchParams.set(key, value);
  window.history.replaceState(window.history.state, "", url);
}

export const pageUrl = (): string => window.location.href;

export function addressBefore(steps: number): string {
  const { navigation, location } = window;
  const page = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - steps];
  return page?.url?.slice(location.origin.length) ?? "";
}

export function watchReturn(onReturn: () => void): () => void {
  const listen = ({ persisted }: PageTransitionEvent) => persisted && onReturn();
  window.addEventListener("pageshow", listen);
  return () => window.removeEventListener("pageshow", listen);
}

export function watchStored(onNews: (key?: string) => void): void {
  window.addEventListener("storage", ({ key }) => onNews(key ?? undefined));
  watchReturn(() => onNews());
}

export function isReloaded(): boolean {
  const [start] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  // A phone gives up pages in the background, and loads them anew.
  return start?.type === "reload" || ("wasDiscarded" in document && document.wasDiscarded === true);
}

/** Read at once, since the navigator soon replaces this state. */
const note: unknown = window.history.state?.note;

/** In the history's state, so that only going back to this place finds it. */
export const leaveNote = (text: string): void =>
  window.history.replaceState({ ...window.history.state, note: text }, "");

export const readNote = (): string => (typeof note === "string" ? note : "");
