import DOMPurify from "dompurify";
import { isAppLink } from "../../core/host/appLinks";
import { FIELDS, mendHtml, mendPage } from "./mendHtml";

const HARMLESS = {
  ADD_ATTR: ["sandbox", "allowfullscreen", "referrerpolicy", "hspace"],
  // The lines of a drawing are long, and lead nowhere.
  ADD_URI_SAFE_ATTR: ["d"],
  // A formula's source, which nobody is meant to see.
  ADD_FORBID_CONTENTS: ["annotation"],
};
const TAGS = ["use", "mjx-assistive-mml"];

/**
 * The harmless rest of a fragment: no scripts, no `on…` attributes, no "javascript:" addresses. Fields that ask for a
 * password have no place in it either. A learner's text (`isTyped`) shows no films of other sites.
 */
export function cleanHtml(html: string, isTyped = false): DocumentFragment | null {
  prefix = `user-content-${++texts}-`;
  const text = DOMPurify.sanitize(mendHtml(html, isTyped ? null : window.location.host), {
    ...HARMLESS,
    RETURN_DOM_FRAGMENT: true,
    ADD_TAGS: isTyped ? TAGS : [...TAGS, "iframe"],
    // By itself a new tab can't reach back to this page.
    FORBID_ATTR: ["rel"],
    FORBID_TAGS: [...FIELDS, "input", "button", "style"],
    SANITIZE_NAMED_PROPS: true,
  });
  if (text) limitDrawings(text);
  return text;
}

/** The same for a whole page with its design, which stands in a frame of its own. There its ids hide nothing. */
export function cleanPage(html: string): Element | null {
  prefix = "";
  return DOMPurify.sanitize(mendPage(html, window.location.host), {
    ...HARMLESS,
    WHOLE_DOCUMENT: true,
    RETURN_DOM: true,
    ADD_TAGS: [...TAGS, "iframe"],
    FORBID_TAGS: FIELDS,
    SANITIZE_DOM: false,
  });
}

/** Stands before each id of the text that is being cleaned: none hides one of the app's own, or of another text. */
let prefix = "";
let texts = 0;

/** The app's own styles. Anything else may be the name of a class in a text. */
const OWN_CLASS = /^(css-|r-|rich-text$)/;

DOMPurify.addHook("uponSanitizeAttribute", (element, attribute) => {
  const { attrName: name, attrValue: value } = attribute;
  if (name === "id" || name === "name") attribute.attrValue = prefix + value;
  else if (name === "usemap") attribute.attrValue = value.replace("#", `#${prefix}`);
  else if (name === "class") {
    const names = value.split(/\s+/).filter((one) => !OWN_CLASS.test(one));
    attribute.attrValue = names.join(" ");
  } else if (!/^(xlink:)?href$/.test(name))
    attribute.attrValue = value.replace(/url\(\s*["']?#/gi, `$&${prefix}`);
  else if (isLink(element)) attribute.forceKeepAttr = isAppLink(value);
  // A drawing may show its own parts again. Firefox would follow a formula (MathML) as a link.
  else if (value.startsWith("#") && element instanceof SVGElement)
    attribute.attrValue = `#${prefix}${value.slice(1)}`;
  else attribute.keepAttr = element.localName === "image";
});

const isLink = ({ localName }: Element) => localName === "a" || localName === "area";

// In the same tab a page would end the practice or exam in which the text stands. Another app needs no tab.
DOMPurify.addHook("afterSanitizeAttributes", (element) => {
  const address = element.getAttribute?.("href") ?? element.getAttribute?.("xlink:href");
  if (address && isLink(element))
    element.setAttribute("target", isAppLink(address) ? "_self" : "_blank");
});

/** How many parts the drawings of a text may repeat. More would keep a browser busy for seconds. */
const MOST_REPEATED = 50_000;

/** A few lines can repeat their parts a billion times: ten times what repeats another part ten times, and so on. */
function limitDrawings(text: DocumentFragment): void {
  const named = new Map(Array.from(text.querySelectorAll("svg [id]"), (part) => [part.id, part]));
  let rest = MOST_REPEATED;
  for (const drawing of text.querySelectorAll("svg")) {
    const parts = [...drawing.querySelectorAll("*")];
    const own = parts.length;
    // The loop also reaches the parts that it adds.
    for (const part of parts) {
      if (parts.length > own + rest) break;
      for (const { value } of part.attributes)
        for (const [, id = ""] of value.matchAll(/#(user-content-[^\s"')]+)/g)) {
          const shown = named.get(id);
          if (!shown) continue;
          parts.push(shown);
          for (const inner of shown.querySelectorAll("*")) parts.push(inner);
        }
    }
    if (parts.length > own + rest) drawing.remove();
    else rest -= parts.length - own;
  }
}
