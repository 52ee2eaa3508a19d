import DOMPurify from "dompurify";
import { mendHtml } from "./mendHtml";

/**
 * The harmless rest of a fragment: no scripts, no `on…` attributes, no "javascript:" addresses. Fields that ask for a
 * password have no place in it either. A learner's text (`isTyped`) shows no films of other sites.
 */
export const cleanHtml = (html: string, isTyped = false): DocumentFragment | null =>
  DOMPurify.sanitize(mendHtml(html, isTyped ? null : window.location.host), {
    RETURN_DOM_FRAGMENT: true,
    ADD_TAGS: isTyped ? [] : ["iframe"],
    ADD_ATTR: ["sandbox", "allowfullscreen", "referrerpolicy", "hspace"],
    // By itself a new tab can't reach back to this page.
    FORBID_ATTR: ["rel"],
    FORBID_TAGS: ["style", "form", "input", "textarea", "select", "button", "dialog"],
    // Ids are put under a prefix, so that none hides one of the app's own.
    SANITIZE_NAMED_PROPS: true,
  });
