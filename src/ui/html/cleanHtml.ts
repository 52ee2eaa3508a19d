import DOMPurify from "dompurify";
import { mendHtml, mendPage } from "./mendHtml";

const HARMLESS = { ADD_ATTR: ["sandbox", "allowfullscreen", "referrerpolicy", "hspace"] };
const FIELDS = ["form", "input", "textarea", "select", "dialog"];

/**
 * The harmless rest of a fragment: no scripts, no `on…` attributes, no "javascript:" addresses. Fields that ask for a
 * password have no place in it either. A learner's text (`isTyped`) shows no films of other sites.
 */
export const cleanHtml = (html: string, isTyped = false): DocumentFragment | null =>
  DOMPurify.sanitize(mendHtml(html, isTyped ? null : window.location.host), {
    ...HARMLESS,
    RETURN_DOM_FRAGMENT: true,
    ADD_TAGS: isTyped ? [] : ["iframe"],
    // By itself a new tab can't reach back to this page.
    FORBID_ATTR: ["rel"],
    FORBID_TAGS: [...FIELDS, "button", "style"],
    // Ids are put under a prefix, so that none hides one of the app's own.
    SANITIZE_NAMED_PROPS: true,
  });

/** The same for a whole page with its design, which stands in a frame of its own. There its ids hide nothing. */
export const cleanPage = (html: string): Element | null =>
  DOMPurify.sanitize(mendPage(html, window.location.host), {
    ...HARMLESS,
    WHOLE_DOCUMENT: true,
    RETURN_DOM: true,
    ADD_TAGS: ["iframe"],
    FORBID_TAGS: FIELDS,
    SANITIZE_DOM: false,
  });
