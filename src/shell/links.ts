import type { LinkingOptions } from "@react-navigation/native";
import { Linking } from "react-native";
import { NativeAction } from "../core/host/NativeAction";
import { openAppLink } from "../core/host/openLink";
import { settings } from "../core/platform/settings";
import { resolvePath, tabOfAddress } from "../core/router/linkPaths";
import { type FirstPage, globalRouter } from "../core/router/RouterManager";
import { staysAtSchool } from "../school/config/waysOut";
import { isWebAddress } from "../ui/html/webAddress";
import { openFromOutside } from "../ui/page/openFromOutside";

/** Links that open a screen of the app on a phone. */

const PREFIXES = [
  settings.developmentWebUrl,
  settings.schoolWebUrl,
  "QuillmereOnlineSchool://",
  "quillmereonlineschool://",
  "brindolanapp://",
  "BrindolanApp://",
].filter(Boolean);

/** The host needs this long until the first screen can take a link. */
const LAUNCH_DELAY = 1500;

/** Payments and WeChat come back through links of their own, which aren't for the navigator. */
const isCallback = (url: string) => ["pay/?", "tencent", "wx"].some((part) => url.includes(part));

/** Ends a link of a web build that serves many schools (`openInApp`), and names the school. */
const SCHOOL_SITE = /[?&]school_site=/;

function openDeepLink(url: string): void {
  const prefix = PREFIXES.find((known) => url.startsWith(known));
  if (isCallback(url) || prefix === undefined) return;
  const [address = "", site] = url.slice(prefix.length).split(SCHOOL_SITE);
  const tab = tabOfAddress(address);
  const target = resolvePath(address);
  if (!tab && !target) return;
  // Inside the app a foreign page would seem to be the school's, also when it asks for a password.
  const { uri = "" } = target?.name === "webView" ? target.params : {};
  if (uri && !staysAtSchool(uri)) return void (isWebAddress(uri) && openAppLink(uri));
  if (target?.name === "shortDistributionChain") target.params.isFromOutside = "1";
  const open = () => {
    if (globalRouter.getCurrentRoute()?.name === "launch") skipLaunch();
    if (tab) globalRouter.switchTab(tab);
    else if (target) globalRouter.follow(target.name, target.params, "redirect");
  };
  void openFromOutside(open, site ?? (isWebAddress(prefix) ? prefix : ""));
}

/** The launch advert would soon lead home, over whatever the link has opened. */
function skipLaunch(): void {
  NativeAction.nativeLinkToAppPage();
  globalRouter.replace("home");
  NativeAction.appLinkToMainSuccess();
}

/** On a phone the link that opened the app is followed later, by `listenForLinks`. */
export const firstPage = (isSwitchSchool: boolean): FirstPage => ({
  name: isSwitchSchool ? "school" : "launch",
});

export function listenForLinks(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  Linking.getInitialURL().then(
    (url) => {
      if (url && !isOver) timer = setTimeout(() => openDeepLink(url), LAUNCH_DELAY);
    },
    (error) => console.warn(`错误：${error}`),
  );
  const subscription = Linking.addEventListener("url", ({ url }) => openDeepLink(url));
  return () => {
    isOver = true;
    clearTimeout(timer);
    subscription.remove();
  };
}

/** The navigator itself follows no links on a phone, so that none is opened twice. */
export const linking: LinkingOptions<object> | undefined = undefined;
