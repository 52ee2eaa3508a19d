import { openAppLink } from "../../../core/host/openLink";

/** The phone app opens the lesson itself, under the address that this page has here. */
export const openInApp = (): Promise<void> =>
  openAppLink(`brindolanapp:/${window.location.pathname}${window.location.search}`);
