import { type MouseEvent, type RefObject, useEffect, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { cleanPage } from "../../ui/html/cleanHtml";
import { pageCss, richTextVariables } from "../../ui/html/richTextStyle";
import { openSitePage } from "../../ui/html/sitePages";
import { useSilence } from "../../ui/html/useSilence.web";

/** The page stands in a tree of its own, so that neither its design nor the app's changes the other. */
export function SitePage({ html }: { html: string }) {
  const page = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (page.current) draw(page.current, html);
  }, [html]);
  const visit = usePlaces(page);
  useSilence(() => page.current?.shadowRoot);

  const open = (event: MouseEvent) => {
    const [target] = event.nativeEvent.composedPath();
    const link = target instanceof Element && target.closest("a[href]");
    // The learner wants another tab or window.
    if (!link || event.ctrlKey || event.metaKey || event.shiftKey) return;
    const address = link.getAttribute("href") ?? "";
    if (address.startsWith("#")) visit(address);
    else if (!openSitePage(wholeAddress(address))) return;
    event.preventDefault();
  };
  return (
    <View style={styles.frame}>
      {/* biome-ignore lint/a11y: the presses are those of its links */}
      <div ref={page} style={{ height: "100%", overflow: "auto" }} onClick={open} />
    </View>
  );
}

/** A link in a drawing (SVG) doesn't tell it itself. */
const wholeAddress = (href: string): string =>
  Object.assign(document.createElement("a"), { href }).href;

function draw(page: HTMLElement, html: string): void {
  const root = page.shadowRoot ?? page.attachShadow({ mode: "open" });
  const look = document.createElement("style");
  look.textContent = pageCss(html);
  root.replaceChildren(look, cleanPage(html) ?? "");
  for (const style of root.querySelectorAll("html style"))
    style.textContent = style.textContent.replace(/:root\b/g, "html");
  for (const [name, value] of Object.entries(richTextVariables({})))
    page.style.setProperty(name, value);
  // As in a window, which has the background of the text in it.
  const body = root.querySelector("body");
  if (body) page.style.backgroundColor = getComputedStyle(body).backgroundColor;
}

/**
 * A place in the page to which a link leads ("#price") stands in the browser's history, so that Back returns to the
 * link. The browser itself finds no places in a tree of its own.
 */
function usePlaces(page: RefObject<HTMLElement | null>): (place: string) => void {
  /** How far down the learner has read, by the place that the address named then. */
  const read = useRef(new Map<string, number>());
  const show = (place: string) => {
    const name = decode(place.slice(1));
    const root = page.current?.shadowRoot;
    const named = root?.querySelector(`[name="${CSS.escape(name)}"]`);
    (root?.getElementById(name) ?? named ?? root?.querySelector("body"))?.scrollIntoView();
  };
  useEffect(() => {
    if (window.location.hash) show(window.location.hash);
    const onChange = ({ oldURL, newURL }: HashChangeEvent) => {
      // The learner has come back from another page.
      if (oldURL.split("#")[0] !== newURL.split("#")[0]) return;
      const { hash } = window.location;
      const top = read.current.get(hash);
      if (top === undefined) show(hash);
      else page.current?.scrollTo({ top });
    };
    window.addEventListener("hashchange", onChange);
    return () => window.removeEventListener("hashchange", onChange);
  }, []);
  return (place) => {
    read.current.set(window.location.hash, page.current?.scrollTop ?? 0);
    // For the navigator it is the same page.
    window.history.pushState(window.history.state, "", place);
    show(place);
  };
}

function decode(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    // What the design fixes to the window stays inside the page, and below what the app shows above it.
    ...({ contain: "strict" } as object),
  },
});
