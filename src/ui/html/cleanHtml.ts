import DOMPurify from "dompurify";

/**
 * The harmless rest of a fragment: no scripts, no `on…` attributes, no "javascript:" addresses. Styles for the whole
 * page and fields that ask for a password have no place in it either.
 */
export function cleanHtml(html: string): DocumentFragment | null {
  const clean = DOMPurify.sanitize(html, {
    RETURN_DOM_FRAGMENT: true,
    FORBID_TAGS: ["style", "form", "input", "textarea", "select", "button", "dialog"],
    // Ids are put under a prefix, so that none hides one of the app's own.
    SANITIZE_NAMED_PROPS: true,
  });
  // Else an iPhone plays it on the whole screen.
  for (const video of clean?.querySelectorAll("video") ?? []) video.setAttribute("playsinline", "");
  // Wider than the page, it is moved by itself, and the text around it stays.
  for (const table of clean?.querySelectorAll("table") ?? []) {
    const frame = document.createElement("div");
    frame.style.overflowX = "auto";
    table.replaceWith(frame);
    frame.append(table);
  }
  return clean;
}
