import { isAndroid } from "../../core/platform/platform";
import { mendHtml } from "./mendHtml";
import { type RichTextLook, richTextCss, richTextVariables } from "./richTextStyle";

/** The page in which a phone's web view shows a fragment of HTML, and what runs in it. */

export interface TemplateOptions extends RichTextLook {
  /** The school's web address, where the fragment's own paths begin. */
  base: string;
  /** Where the typesetter for formulas is; empty where there is none. */
  h5Address: string;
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

export function pageTemplate(html: string, options: TemplateOptions): string {
  const { base, h5Address, isPreviewed, isTyped } = options;
  const text = isVideoWithLinks(html) ? html.replaceAll("font-size:12", "font-size:15") : html;
  const variables = Object.entries(richTextVariables(options)).map(
    ([name, value]) => `${name}: ${value};`,
  );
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
<html>
<head>
<meta charset="utf-8">
<base href="${quote(base)}">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${key}' 'strict-dynamic'; object-src 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width,initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
:root { ${variables.join(" ")} }
${richTextCss("body")}
body { display: flow-root; position: relative; margin: 0; }
${isPreviewed ? "img { cursor: pointer; }" : ""}
</style>
<script nonce="${key}">${pageScript(options)}</script>
${typesetters.filter(Boolean).join("\n")}
</head>
<body>${mendHtml(text, isTyped ? null : hostOf(base))}</body>
</html>`;
}

/**
 * Tells the app how high the page is, where its pictures and links stand, and which of them is tapped. It waits neither
 * for the last picture nor for the formulas.
 */
const pageScript = ({ isPreviewed, followsLinks }: TemplateOptions) => `(() => {
  const send = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
  const all = (selector) => [...document.querySelectorAll(selector)];
  let height;
  new ResizeObserver(() => {
    if (!document.body) return;
    if (height !== document.body.scrollHeight) {
      height = document.body.scrollHeight;
      send({ type: "setHeight", height });
    }
    const places = all("a[href]${isPreviewed ? ", img" : ""}").map((element) => {
      const { left, top, right, bottom } = element.getBoundingClientRect();
      return [left, top, right, bottom];
    });
    send({ type: "places", places });
  }).observe(document.documentElement);
  document.addEventListener("click", (event) => {
    const links = all("a[href]");
    const link = links.indexOf(event.target.closest("a[href]"));
    const pictures = all("img");
    const picture = pictures.indexOf(event.target);
    if (link >= 0) {
      if (${Boolean(followsLinks)}) return;
      event.preventDefault();
      const titleArr = links.map(({ title }) => title);
      send({ titleArr, index: String(link), hrefArr: links.map(({ href }) => href), type: "hrefClick" });
    } else if (picture >= 0)
      send({ index: String(picture), imgArr: pictures.map(({ src }) => src), type: "imgClick" });
  });
  addEventListener("load", () => window.MathJax?.typesetPromise?.().catch(() => {}));
})();`;
