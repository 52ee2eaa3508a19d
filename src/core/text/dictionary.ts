import { commonTexts } from "./commonTexts";

/**
 * The dictionary: texts by key. Each feature adds its own; a later text replaces an earlier one of the same key.
 * Look texts up when they are drawn, never when a module loads.
 */

export type Texts = Record<string, string>;

const texts = new Map<string, string>(Object.entries(commonTexts));

export function addTranslations(dictionary: Texts): void {
  for (const [key, text] of Object.entries(dictionary)) texts.set(key, text);
}

/** The text of a key, with each "{{name}}" replaced by the parameter of that name. A key without a text shows itself. */
export function itn(key: string, params: Record<string, string | number> = {}): string {
  const text = texts.get(key) ?? key;
  return text.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name) =>
    Object.hasOwn(params, name) ? String(params[name]) : placeholder,
  );
}
