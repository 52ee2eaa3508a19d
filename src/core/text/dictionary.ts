import { commonTexts } from "./commonTexts";

/**
 * The dictionary: texts by key. Each feature adds its own, and tells the compiler. Look texts up when they are drawn,
 * never when a module loads.
 */

type CommonTexts = typeof commonTexts;

/** Every text by its key. Two features that give a key different words don't compile. */
export interface Texts extends CommonTexts {}

export type TextKey = keyof Texts;

const texts = new Map<string, string>(Object.entries(commonTexts));

export function addTranslations(dictionary: Partial<Texts>): void {
  for (const [key, text] of Object.entries(dictionary)) {
    if (texts.has(key)) console.warn(`The text ${key} stands twice`);
    texts.set(key, text);
  }
}

/** The text of a key, with each "{{name}}" replaced by the parameter of that name. */
export function itn(key: TextKey, params: Record<string, string | number> = {}): string {
  const text = texts.get(key) ?? key;
  return text.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name) =>
    Object.hasOwn(params, name) ? String(params[name]) : placeholder,
  );
}
