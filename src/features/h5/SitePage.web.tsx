import { useRef } from "react";
import { openMarkedPicture } from "../../school/share/RichTextHelper";
import { cleanPage } from "../../ui/html/cleanHtml";
import { fitMaps, LINKS } from "../../ui/html/links";
import { pageCss } from "../../ui/html/richTextStyle";
import { openSitePage } from "../../ui/html/sitePages";
import { useSilence } from "../../ui/html/useSilence.web";

/** This forbids scripts to the page alone. A sandbox would forbid them to the films of other sites in it, too. */
const POLICY = `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="script-src 'none'; form-action 'none'">`;

/** The page stands in a frame of its own, so that neither its design nor the app's changes the other. */
export function SitePage({ html }: { html: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  useSilence(() => frame.current?.contentDocument?.body);
  const focused = useRef<HTMLElement>(null);

  const draw = () => {
    const page = frame.current?.contentDocument;
    const content = cleanPage(html);
    if (!page || !content) return;
    if (!content.hasAttribute("lang")) content.setAttribute("lang", "zh-CN");
    page.documentElement.replaceWith(content);
    const look = `<base href="/"><style>:root { color-scheme: only light; } ${pageCss(html)}</style>`;
    page.head.insertAdjacentHTML("afterbegin", look);
    if (window.location.hash) page.location.replace(placeIn(window.location.hash));
    page.addEventListener("pointerover", () => fitMaps(page));
    page.addEventListener("click", (event) => {
      const link = (event.target as Element).closest(LINKS);
      if (!link) openMarkedPicture(event);
      else if (follow(link, event)) event.preventDefault();
    });
    // By itself the app's page hears of neither.
    page.addEventListener("focusin", ({ target }) => {
      focused.current = target as HTMLElement;
      frame.current?.dispatchEvent(new FocusEvent("focusin", { bubbles: true }));
    });
    page.defaultView?.addEventListener("blur", () => window.dispatchEvent(new FocusEvent("blur")));
  };
  return (
    <iframe
      key={html}
      ref={frame}
      title="网页"
      srcDoc={POLICY}
      allowFullScreen
      style={{ flex: 1, width: "100%", border: 0 }}
      onLoad={draw}
      onFocus={() => focused.current?.focus({ preventScroll: true })}
    />
  );
}

/** The whole address of a place in the page ("#price"). By itself it would belong to the app's page. */
const placeIn = (place: string) => `about:srcdoc${place}`;

/** False for a link that is left to the browser. */
function follow(link: Element, { ctrlKey, metaKey, shiftKey }: MouseEvent): boolean {
  // The learner wants another tab or window.
  if (ctrlKey || metaKey || shiftKey) return false;
  const href = link.getAttribute("href") ?? "";
  if (href.startsWith("#")) link.ownerDocument.location.assign(placeIn(href));
  // A link in a drawing (SVG) doesn't tell its whole address itself.
  else return openSitePage(Object.assign(link.ownerDocument.createElement("a"), { href }).href);
  return true;
}
