import { createContext, runInContext } from "node:vm";

/**
 * A script engine as bare as a phone's: no browser, no Node, and nothing that Node's engine knows but Hermes doesn't.
 * Its clock goes on only when told to, so that nobody waits for an advert or a transition.
 */

/** What core-js-compat's table doesn't grant to Hermes, and most of Intl. The app may bring its own. */
const UNKNOWN_TO_HERMES: Record<string, string> = {
  globalThis:
    "AsyncDisposableStack Atomics DisposableStack FinalizationRegistry Float16Array SharedArrayBuffer SuppressedError Temporal WebAssembly",
  Array: "fromAsync",
  "Array.prototype": "toReversed toSorted toSpliced",
  "Object.getPrototypeOf(Int8Array.prototype)": "toReversed toSorted with",
  Uint8Array: "fromBase64 fromHex",
  "Uint8Array.prototype": "setFromBase64 setFromHex toBase64 toHex",
  "ArrayBuffer.prototype": "transfer transferToFixedLength",
  "Map.prototype": "getOrInsert getOrInsertComputed",
  Promise: "try withResolvers",
  RegExp: "escape",
  Iterator: "concat zip zipKeyed",
  Intl: "DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf",
};

const strip = Object.entries(UNKNOWN_TO_HERMES)
  .flatMap(([owner, names]) => names.split(" ").map((name) => `delete ${owner}.${name};`))
  .join("\n");

/** Lets `new Date()` and `Date.now()` of a realm follow another clock. */
export const setClock = `(now) => {
  const { Date: Real } = globalThis;
  globalThis.Date = class Date extends Real {
    constructor(...given) { super(...(given.length ? given : [now()])); }
    static now = now;
  };
}`;

type Task = () => void;

/** Does something after so many milliseconds of the phone's time. */
export type Later = (run: Task, after?: number) => void;

interface Timer {
  at: number;
  run: Task;
  every?: number;
}

// All phones begin at the same moment: midnight must not fall between two whose words are compared.
const BEGIN = Date.now();

export class Engine {
  readonly global: Record<string, unknown> = createContext({});
  private readonly timers = new Map<number, Timer>();
  private lastTimer = 0;
  private time = BEGIN;
  private readonly onError: (error: unknown) => void;

  constructor(onError: (error: unknown) => void) {
    this.onError = onError;
    this.evaluate(strip);
    this.evaluate<(now: () => number) => void>(setClock)(this.now);
    const add = (after: number | undefined, run: Task, every?: number): number => {
      this.timers.set(++this.lastTimer, { at: this.time + Math.max(after || 0, 1), run, every });
      return this.lastTimer;
    };
    this.later = (run, after) => void add(after, run);
    const drop = (timer: number) => void this.timers.delete(timer);
    Object.assign(this.global, {
      global: this.evaluate("globalThis"),
      atob,
      btoa,
      TextDecoder,
      TextEncoder,
      setTimeout: (run: (...given: unknown[]) => void, after?: number, ...given: unknown[]) =>
        add(after, () => run(...given)),
      setInterval: (run: (...given: unknown[]) => void, every = 1, ...given: unknown[]) =>
        add(every, () => run(...given), Math.max(every, 1)),
      requestAnimationFrame: (run: (time: number) => void) => add(16, () => run(this.time)),
      clearTimeout: drop,
      clearInterval: drop,
      cancelAnimationFrame: drop,
    });
  }

  readonly later: Later;

  readonly now = (): number => this.time;

  evaluate<T>(script: string, filename?: string): T {
    return runInContext(script, this.global, { filename }) as T;
  }

  /** Lets time pass. Whatever falls due runs in its order, each once all before it has `settled`. */
  async pass(milliseconds: number, settled: () => Promise<void>): Promise<void> {
    const end = this.time + milliseconds;
    for (;;) {
      await settled();
      const [first] = [...this.timers].sort(([, one], [, other]) => one.at - other.at);
      if (!first || first[1].at > end) break;
      const [id, next] = first;
      this.time = Math.max(this.time, next.at);
      if (next.every) next.at = this.time + next.every;
      else this.timers.delete(id);
      try {
        next.run();
      } catch (error) {
        this.onError(error);
      }
    }
    this.time = end;
  }
}
