import { atMost } from "../atMost";

/** What the page leaves for itself in the history's state, which a browser without storage has, too. */
interface Left {
  /** When (ms) the page was started anew. */
  restartedAt?: number;
  /** Each field's name and text. */
  typed?: [name: string, text: string][];
}
/** Read at once, since the navigator soon replaces this state. */
const left: Left = window.history.state?.restart ?? {};

/** The page doesn't start anew by itself twice within this time (ms). */
const PAUSE = 5 * 60_000;

/** Without passwords, which are never stored, also while they can be read. */
const FIELDS = "input:not([type=password], [autocomplete*=password], [type=file]), textarea";
/** How long (ms) the server may take, and a field to be drawn again. */
const PATIENCE = 15_000;

type Field = HTMLInputElement | HTMLTextAreaElement;
const fields = () => [...document.querySelectorAll<Field>(FIELDS)];
const nameOf = ({ placeholder, ariaLabel }: Field) => `${placeholder} ${ariaLabel}`;

/**
 * Starts the page anew and keeps what was typed. Rejects where the server doesn't answer, since the browser would show
 * an error page, and where `isWanted` says no by then.
 */
export async function restart(isWanted = () => true): Promise<never> {
  const { ok } = await atMost(PATIENCE, fetch(location.href, { cache: "no-store" }));
  if (!ok || !isWanted()) throw new Error("The page stays as it is");
  const filled = fields().filter(({ value }) => value);
  const note: Left = {
    restartedAt: Date.now(),
    typed: filled.map((field) => [nameOf(field), field.value]),
  };
  window.history.replaceState({ ...window.history.state, restart: note }, "");
  location.reload();
  // The caller waits until the page is gone.
  return new Promise(() => {});
}

/** Then starting it once more wouldn't help. */
export const hasJustRestarted = (): boolean =>
  Math.abs(Date.now() - (left.restartedAt ?? 0)) < PAUSE;

/** Fills in what had been typed before the page started anew, as soon as its fields are there. */
export function putBackTyped(): void {
  const typed = new Map(left.typed);
  if (typed.size === 0) return;
  const watch = new MutationObserver(() => {
    for (const field of fields()) {
      const value = typed.get(nameOf(field));
      if (value === undefined || field.value) continue;
      typed.delete(nameOf(field));
      // React replaces a field's setter, and doesn't notice a value that is set through that.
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
