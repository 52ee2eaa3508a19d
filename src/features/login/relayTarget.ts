import { settings } from "../../core/platform/settings";

/**
 * Where the relay page sends the browser with WeChat's code; null when it must stay. The code is enough to sign in,
 * so it goes only to this site or to a school's that the build knows, and never from https to http. Behind a query it
 * would become part of the last parameter, which a page may send on to another site.
 */
export function relayTarget(redirect: string, code: string, page: string): string | null {
  if (redirect.includes("?")) return null;
  try {
    const here = new URL(page);
    const { protocol, host, href } = new URL(`${redirect}?code=${encodeURIComponent(code)}`, here);
    const schools = settings.relayHosts.split(",").map((name) => name.trim());
    const isKnown = host === here.host || schools.includes(host);
    return isKnown && ["https:", here.protocol].includes(protocol) ? href : null;
  } catch {
    return null;
  }
}
