import { type PlainRecord, readRecord } from "../../core/beans";
import { isAndroid } from "../../core/platform/platform";
import { LINKS } from "./links";
import { mendHtml, mendPage } from "./mendHtml";
import { pageCss, type RichTextLook, richTextCss, richTextRoot } from "./richTextStyle";

/** The page in which a phone's web view shows HTML of the school, and what runs in it. */

interface Site {
  /** The school's web address, where the fragment's own paths begin. */
  base: string;
  /** Where the typesetter for formulas is; empty where there is none. */
  h5Address: string;
}

export interface TemplateOptions extends Site, RichTextLook {
  /** A tap on a picture opens it. */
  isPreviewed?: boolean;
  /** Links lead on inside the page, and aren't told. */
  followsLinks?: boolean;
  /** A learner has written it. */
  isTyped?: boolean;
}

const isVideoWithLinks = (html: string) =>
  html.includes("<video") && html.includes("<a") && !html.includes("<img");

const randomText = () => Math.random().toString(36).slice(2);

const quote = (address: string) => address.replaceAll('"', "%22");

const hostOf = (address: string) => address.toLowerCase().replace(/^https?:\/\/([^/]*).*$/, "$1");

/** A fragment, in a view as high as its content. */
export function pageTemplate(html: string, options: TemplateOptions): string {
  const { base, isPreviewed, isTyped } = options;
  const text = isVideoWithLinks(html) ? html.replaceAll("font-size:12", "font-size:15") : html;
  const css = `
${richTextCss("body")}
body { display: flow-root; position: relative; margin: 0; }
${isPreviewed ? "img { cursor: pointer; }" : ""}`;
  const body = mendHtml(text, isTyped ? null : hostOf(base));
  return fill(options, richTextRoot(options) + css, pageScript(options), body);
}

/** A whole page, which scrolls by itself. */
export const sitePage = (html: string, site: Site): string =>
  fill(site, pageCss(html), SITE_SCRIPT, mendPage(html, hostOf(site.base)));

/** What a web view is given of such a page. */
export const pageSource = (html: string) => ({
  html,
  // Otherwise Android keeps the page from the formulas' typesetter, which is packaged with the app.
  ...(isAndroid() ? { baseUrl: "file:///android_asset/" } : {}),
});

function fill({ base, h5Address }: Site, css: string, script: string, body: string): string {
  // Only scripts that carry this key run, so the fragment's own never do. They stand before the fragment, since an
  // unclosed tag at its end could take over a script after it, key and all.
  const key = randomText() + randomText();
  const typesetters = [
    h5Address &&
      `<script nonce="${key}" async src="${quote(h5Address).replace(/\/?$/, "/")}mml-svg.js"></script>`,
    isAndroid() &&
      `<script nonce="${key}" async id="MathJax-script" src="file:///android_asset/mathjax/es5/mml-chtml.js"></script>`,
  ];
  // The base stands before the policy, which forbids the fragment to name another.
  return `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<base href="${quote(base)}">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${key}' 'strict-dynamic'; object-src 'none'; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width,initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>${css}</style>
<script nonce="${key}">${script}</script>
${typesetters.filter(Boolean).join("\n")}
</head>
<body>${body}</body>
</html>`;
}

/** Stands in every message. Films in a text are pages of other sites, which could fake a tap, but don't know it. */
export const KEY = randomText() + randomText();

/** What a page of this file tells the app. */
export function readMessage(data: string): PlainRecord | null {
  const message = readRecord(data);
  return message?.key === KEY ? message : null;
}

/** The twin of `fitMaps` for a browser. */
const FIT_MAPS = `document.addEventListener("pointerover", () => {
    for (const { name, areas } of document.querySelectorAll("map")) {
      const picture = [...document.images].find(({ useMap }) => useMap === "#" + name);
      if (!picture) continue;
      const scale = picture.width / (Number(picture.getAttribute("width")) || picture.naturalWidth);
      for (const area of areas) {
        area.dataset.coords ??= area.coords;
        area.coords = area.dataset.coords.replace(/[\\d.]+/g, (length) => length * scale);
      }
    }
  });`;

const SEND = `const send = (message) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ ...message, key: "${KEY}" }));`;

/** What the app is told of a link. One in a drawing (SVG) has neither a whole address nor a title. */
const READ_LINK = `const readLink = (link) => ({
    href: Object.assign(document.createElement("a"), { href: link.getAttribute("href") }).href,
    title: link.getAttribute("title") ?? "",
  });`;

/**
 * Tells the app how high the page is, where its pictures and links stand, and which of them is tapped. It waits neither
 * for the last picture nor for the formulas.
 */
const pageScript = ({ isPreviewed, followsLinks }: TemplateOptions) => `(() => {
  ${READ_LINK}
  ${SEND}
  ${FIT_MAPS}
  const all = (selector) => [...document.querySelectorAll(selector)];
  let height;
  new ResizeObserver(() => {
    if (!document.body) return;
    if (height !== document.body.scrollHeight) {
      height = document.body.scrollHeight;
      send({ type: "setHeight", height });
    }
    const places = all("${LINKS}, img${isPreviewed ? "" : "[usemap]"}").map((element) => {
      const { left, top, right, bottom } = element.getBoundingClientRect();
      return [left, top, right, bottom];
    });
    send({ type: "places", places });
  }).observe(document.documentElement);
  document.addEventListener("click", (event) => {
    const anchors = all("${LINKS}");
    const link = anchors.indexOf(event.target.closest("${LINKS}"));
    const pictures = all("img");
    const picture = pictures.indexOf(event.target);
    if (link >= 0) {
      if (${Boolean(followsLinks)}) return;
      event.preventDefault();
      const links = anchors.map(readLink);
      const titleArr = links.map(({ title }) => title);
      send({ titleArr, index: String(link), hrefArr: links.map(({ href }) => href), type: "hrefClick" });
    } else if (picture >= 0)
      send({ index: String(picture), imgArr: pictures.map(({ src }) => src), type: "imgClick" });
  });
  addEventListener("load", () => window.MathJax?.typesetPromise?.().catch(() => {}));
})();`;

/** Leads to the page's own places, and tells the app of all other links. */
const SITE_SCRIPT = `${FIT_MAPS}
document.addEventListener("click", (event) => {
  const link = event.target.closest("${LINKS}");
  if (!link) return;
  event.preventDefault();
  const address = link.getAttribute("href");
  if (address[0] !== "#") {
    ${READ_LINK}
    ${SEND}
    send({ type: "link", ...readLink(link) });
    return;
  }
  let name = address.slice(1);
  try { name = decodeURIComponent(name); } catch {}
  const place = document.getElementById(name) ?? document.getElementsByName(name)[0] ?? document.body;
  place.scrollIntoView();
});`;
