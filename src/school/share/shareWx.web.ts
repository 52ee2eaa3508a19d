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

const logProblem = (problem: unknown) => console.warn("WeChat refused the share card", problem);

/** Registers the card that WeChat shows when the learner forwards this page. */
export async function shareWx(card: ShareWxCard): Promise<void> {
  const site = globalStore.configStore.configs.system_webConfig;
  const { web_title, web_description, mobile_logo } =
    card.share_type === ShareWxType.NORMAL
      ? { ...site, mobile_logo: site?.web_logo }
      : { ...card, mobile_logo: card.mobile_logo || site?.mobile_logo };

  if (!mobile_logo) return;

  const address = pageUrl();
  const page = globalThis as { wx?: WeChatPage };
  if (!page.wx) await loadScript();
  const { wx } = page;
  if (!wx) return;
  const signature = await CommonApi.getWechatSign().catch(() => undefined);
  // The signature holds for one address only. By now the learner may have gone on to a page with its own card.
  if (!signature || pageUrl() !== address) return;
  wx.error(logProblem);
  wx.config({
    appId: signature.appId,
    timestamp: signature.timestamp,
    nonceStr: signature.noncestr,
    signature: signature.sign,
    jsApiList: ["updateAppMessageShareData", "updateTimelineShareData"],
  });
  wx.ready(() => {
    const link = globalRouter.isCurrentRouteTop() ? signature.url : withSource(signature.url);
    const shared = { title: web_title, link, imgUrl: mobile_logo, fail: logProblem };
    wx.updateAppMessageShareData({ ...shared, desc: web_description });
    wx.updateTimelineShareData(shared);
  });
}

const withSource = (url: string) => `${url}${url.includes("?") ? "&" : "?"}share_source=1`;
