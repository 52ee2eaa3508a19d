import { atMost } from "../atMost";

const RESTARTED = "restarted";
/** How long (ms) the page doesn't start anew by itself again. */
const PAUSE = 5 * 60_000;

const TYPED = "typed";
/** A password is stored nowhere. */
const FIELDS = "input:not([type=password], [type=file]), textarea";
/** How long (ms) the server may take, and a field to be drawn again. */
const PATIENCE = 15_000;

type Field = HTMLInputElement | HTMLTextAreaElement;
const fields = () => [...document.querySelectorAll<Field>(FIELDS)];
const nameOf = ({ placeholder, ariaLabel }: Field) => `${placeholder} ${ariaLabel}`;

/**
 * Starts the page anew with what was typed. Rejects where its server doesn't answer, for the browser would show an error
 * of its own, or when nobody wants it any more by then.
 */
export async function restart(isWanted = () => true): Promise<never> {
  const { ok } = await atMost(PATIENCE, fetch(location.href, { cache: "no-store" }));
  if (!ok || !isWanted()) throw new Error("The page stays as it is");
  const typed = fields().filter(({ value }) => value);
  sessionStorage.setItem(TYPED, JSON.stringify(typed.map((field) => [nameOf(field), field.value])));
  sessionStorage.setItem(RESTARTED, String(Date.now()));
  location.reload();
  // Nothing goes on until then.
  return new Promise(() => {});
}

/** Once more wouldn't help. */
export const hasJustRestarted = (): boolean =>
  Math.abs(Date.now() - Number(sessionStorage.getItem(RESTARTED))) < PAUSE;

/** Fills in what had been typed before the page started anew, as soon as its fields are there. */
export function putBackTyped(): void {
  const typed = new Map<string, string>(JSON.parse(sessionStorage.getItem(TYPED) ?? "[]"));
  if (typed.size === 0) return;
  sessionStorage.removeItem(TYPED);
  const watch = new MutationObserver(() => {
    for (const field of fields()) {
      const value = typed.get(nameOf(field));
      if (value === undefined || field.value) continue;
      typed.delete(nameOf(field));
      // React hears of it only by the browser's own setter.
      Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), "value")?.set?.call(
        field,
        value,
      );
      field.dispatchEvent(new Event("input", { bubbles: true }));
    }
  });
  watch.observe(document, { childList: true, subtree: true });
  setTimeout(() => watch.disconnect(), PATIENCE);
}
