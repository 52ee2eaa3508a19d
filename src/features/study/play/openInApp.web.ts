import { NativeAction } from "../../../core/host/NativeAction";
import { openAppLink } from "../../../core/host/openLink";

/** The phone app opens the lesson itself, under the address that this page has here. */
export function openInApp(): Promise<void> {
  const { pathname, search, host } = window.location;
  // An app for many schools may show another one.
  const site = NativeAction.isSaasSchool() ? `${search ? "&" : "?"}school_site=${host}` : "";
  return openAppLink(`brindolanapp:/${pathname}${search}${site}`);
}
