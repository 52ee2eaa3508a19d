import { isAndroid } from "../../core/platform/platform";
import { type RichTextLook, richTextCss, richTextVariables } from "./richTextStyle";

/** The page in which a phone's web view shows a fragment of HTML, and what runs in it. */

export interface TemplateOptions extends RichTextLook {
  /** Measures the page 150 ms after it has loaded in place of at once. */
  loadTimeOut?: boolean;
  /** Gives a video with links under it the height of the whole page. */
  needMaxHeight?: boolean;
}

/** The height of the whole document, or of what the body shows. */
const HEIGHTS = {
  document: "Math.max(document.documentElement.scrollHeight, body.scrollHeight)",
  client: "Math.min(body.clientHeight, body.scrollHeight)",
};

/** Which of the two fits a fragment; found by trial for what schools write. */
export function heightRule(html: string, needMaxHeight = false): keyof typeof HEIGHTS {
  const has = (tag: string) => html.includes(tag);
  if (has("<video")) {
    if (has("<img")) return "client";
    return has("<a") && !needMaxHeight ? "client" : "document";
  }
  return has("<p") || (has("<img") && !has("<div")) ? "document" : "client";
}

const isVideoWithLinks = (html: string) =>
  html.includes("<video") && html.includes("<a") && !html.includes("<img");

const randomText = () => Math.random().toString(36).slice(2);

export function pageTemplate(html: string, h5Address: string, options: TemplateOptions): string {
  const body = isVideoWithLinks(html) ? html.replaceAll("font-size:12", "font-size:15") : html;
  const variables = Object.entries(richTextVariables(options)).map(
    ([name, value]) => `${name}: ${value};`,
  );
  // Only scripts that carry this key run, so the fragment's own never do. They stand before the fragment, which
  // could otherwise reach for the key with an open tag at its end.
  const key = randomText() + randomText();
  const typesetters = [
    h5Address &&
      `<script nonce="${key}" defer src="${h5Address.replaceAll('"', "%22").replace(/\/?$/, "/")}mml-svg.js"></script>`,
    isAndroid() &&
      `<script nonce="${key}" async id="MathJax-script" src="file:///android_asset/mathjax/es5/mml-chtml.js"></script>`,
  ];
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${key}' 'strict-dynamic'; object-src 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width,initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
:root { ${variables.join(" ")} }
${richTextCss("body")}
body { height: auto; width: auto; max-width: 100%; margin: 0; padding: 0; }
</style>
${typesetters.filter(Boolean).join("\n")}
<script nonce="${key}">${heightScript(html, options)}</script>
</head>
<body>${body}</body>
</html>`;
}

/** Tells the app the page's height, and again once its formulas are set. */
const heightScript = (html: string, { loadTimeOut, needMaxHeight }: TemplateOptions) => `
  var reported;
  function report() {
    var body = document.body;
    if (!window.ReactNativeWebView || body.scrollHeight === reported) return;
    reported = body.scrollHeight;
    var height = ${HEIGHTS[heightRule(html, needMaxHeight)]};
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: "setHeight", height: height }));
  }
  function ready() {
    report();
    if (window.MathJax && MathJax.typesetPromise) MathJax.typesetPromise().then(report, function () {});
  }
  window.addEventListener("load", function () { ${loadTimeOut ? "setTimeout(ready, 150)" : "ready()"}; });`;

/** Tells the app which picture or link was tapped, and beforehand where they stand. It runs in the loaded page. */
export const tapScript = (background = "transparent", isPreviewed = false) => `(function () {
  document.body.style.background = ${JSON.stringify(background || "transparent")};
  function send(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  function values(list, read) { return Array.prototype.map.call(list, read); }
  function number(list, onTap) {
    values(list, function (element, index) {
      element.setAttribute("index", index);
      element.addEventListener("click", function () { onTap(String(index)); });
    });
  }
  var pictures = document.querySelectorAll("img");
  var links = document.querySelectorAll("a");
  number(pictures, function (index) {
    // Inside a link it leads where the link does.
    if (!pictures[index].closest("a")) send({ index: index, imgArr: values(pictures, function (picture) { return picture.src; }), type: "imgClick" });
  });
  values(document.querySelectorAll("video"), function (video) { video.setAttribute("playsinline", "true"); });
  number(links, function (index) {
    send({
      titleArr: values(links, function (link) { return link.getAttribute("title") || ""; }),
      index: index,
      hrefArr: values(links, function (link) { return link.href; }),
      type: "hrefClick",
    });
  });
  new ResizeObserver(function () {
    var tapped = document.querySelectorAll(${JSON.stringify(isPreviewed ? "a, img" : "a")});
    send({ type: "places", places: values(tapped, function (element) {
      var box = element.getBoundingClientRect();
      return [box.left, box.top, box.right, box.bottom];
    }) });
  }).observe(document.body);
})(); true;`;
