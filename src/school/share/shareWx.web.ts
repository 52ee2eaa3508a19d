import { type ShareWxCard, ShareWxType } from "../../core/host/hostVocabulary";
import { settings } from "../../core/platform/settings";
import { pageUrl } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import { CommonApi } from "../common/CommonApi";
import { globalStore } from "../globalStore";

/** What WeChat's page script offers. */
interface WeChatPage {
  config(options: object): void;
  ready(callback: () => void): void;
  error(callback: (problem: unknown) => void): void;
  updateAppMessageShareData(card: object): void;
  updateTimelineShareData(card: object): void;
}

type ShareKind = "updateAppMessageShareData" | "updateTimelineShareData";

let loading: Promise<void> | undefined;

/** Fetches WeChat's page script at the first card, and again after a failure. */
function loadScript(): Promise<void> {
  loading ??= new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    script.src = settings.wechatScriptUrl;
    script.onload = () => resolve();
    script.onerror = reject;
    document.head.append(script);
  }).catch(() => {
    loading = undefined;
  });
  return loading;
}

/** How often, and how long apart (ms), a card is offered. */
const TRIES = 8;
const AGAIN = 500;

const logProblem = (problem: unknown) => console.warn("WeChat refused the share card", problem);

/** WeChat signs addresses without their fragment, and leaves one of its own after a sign-in. */
const withoutFragment = (url: string) => url.replace(/#.*/, "");

const shownAddress = () => withoutFragment(pageUrl());

/** The address with which the browser loaded this page, before the app went on to others. */
function loadedAddress(): string {
  const [start] = performance.getEntriesByType("navigation");
  return start ? withoutFragment(start.name) : shownAddress();
}

/** iPhones check the signature against the loaded address, others against the shown one. Only a refusal tells. */
let checksLoaded = false;

/** Registers the card that WeChat shows when the learner forwards this page. */
export async function shareWx(card: ShareWxCard): Promise<void> {
  const site = globalStore.configStore.configs.system_webConfig;
  const { web_title, web_description, mobile_logo } =
    card.share_type === ShareWxType.NORMAL
      ? { ...site, mobile_logo: site?.web_logo }
      : { ...card, mobile_logo: card.mobile_logo || site?.mobile_logo };

  if (!mobile_logo) return;

  const address = shownAddress();
  const page = globalThis as { wx?: WeChatPage };
  if (!page.wx) await loadScript();
  const { wx } = page;
  if (!wx) return;

  const register = async () => {
    const loaded = loadedAddress();
    const signed = checksLoaded ? loaded : address;
    const signature = await CommonApi.getWechatSign(signed).catch(() => undefined);
    // By now the learner may have gone on to a page with its own card.
    if (!signature || shownAddress() !== address) return;
    wx.error((problem) => {
      logProblem(problem);
      // The refusal of the page before may follow; it mustn't ask once more.
      wx.error(logProblem);
      checksLoaded = signed !== loaded;
      if (checksLoaded) void register();
    });
    wx.config({
      appId: signature.appId,
      timestamp: signature.timestamp,
      nonceStr: signature.noncestr,
      signature: signature.sign,
      jsApiList: ["updateAppMessageShareData", "updateTimelineShareData"] satisfies ShareKind[],
    });
    wx.ready(() => {
      const url = (signed === address && signature.url) || address;
      const link = globalRouter.isCurrentRouteTop() ? url : withSource(url);
      const shared = { title: web_title, link, imgUrl: mobile_logo };
      offer("updateAppMessageShareData", { ...shared, desc: web_description });
      offer("updateTimelineShareData", shared);
    });
  };
  // From the second page on, the script is "ready" at once, but WeChat takes no card until it has checked the signature.
  const offer = (kind: ShareKind, shared: object, tries = TRIES) => {
    if (shownAddress() !== address) return;
    const fail = (problem: unknown) =>
      tries > 1 ? setTimeout(offer, AGAIN, kind, shared, tries - 1) : logProblem(problem);
    wx[kind]({ ...shared, fail });
  };
  await register();
}

const withSource = (url: string) => `${url}${url.includes("?") ? "&" : "?"}share_source=1`;
