import { atMost } from "../atMost";
import { showToast } from "../dialogs/dialogs";
import { stayHere } from "../errand";
import { getWebUAInfo } from "../platform/webEnvironment";
import { openLink } from "./openLink";

const PATIENCE = 60_000;

/** Downloads a file through the browser, under its name or the time. */
export async function savePicture(url: string, fileName = String(Date.now())): Promise<void> {
  if (!url) return;
  if (getWebUAInfo()?.weiXin) {
    // It drops downloads without a word.
    showToast("微信里无法下载：图片请长按保存，文件请用浏览器打开");
    return;
  }
  const here = stayHere();
  const link = document.createElement("a");
  const picture = await atMost(PATIENCE, load(url)).catch(() => undefined);
  if (!picture) {
    link.href = url;
    // Other hosts rarely let the app read their files, but show them to everybody.
    const isElsewhere = link.host && link.host !== window.location.host;
    if (isElsewhere && window.navigator.onLine) here(() => openLink(url));
    else showToast("文件下载失败，请稍后再试");
    return;
  }
  link.href = URL.createObjectURL(picture);
  link.download = fileName;
  link.click();
  // Safari reads the data only some time after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 10000);
}

async function load(url: string): Promise<Blob | undefined> {
  const response = await fetch(url.startsWith("data:") ? url : afresh(url));
  return response.status === 200 ? response.blob() : undefined;
}

/** A new address each time: the browser mustn't hand this page the copy that it has kept from showing the picture. */
const afresh = (url: string) => `${url}${url.includes("?") ? "&" : "?"}${Date.now()}`;
