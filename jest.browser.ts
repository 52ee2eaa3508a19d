/*
 * Copies Node's own globals into jsdom after the base setup, but only under names that jsdom
 * lacks.
 */
import JsdomEnvironment from "jest-environment-jsdom";

/** jsdom, with what every browser has and jsdom lacks. */
export default class BrowserEnvironment extends JsdomEnvironment {
  override async setup() {
    await super.setup();
    const missing = {
      fetch,
      Headers,
      Request,
      Response,
      ReadableStream,
      TextDecoder,
      TextEncoder,
      structuredClone,
    };
    for (const [name, value] of Object.entries(missing)) {
      if (!(name in this.global)) Object.assign(this.global, { [name]: value });
    }
    // An empty list lets callers loop over the entries without a check.
    this.global.performance.getEntriesByType ??= () => [];
  }
}
