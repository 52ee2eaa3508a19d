import { observableShallow } from "mobx";
import { makeStore } from "../makeStore";
import { isWeb } from "../platform/platform";

/** Covers the app while the learner has to wait for an answer. Phones have the host's loading dialog instead. */
class LoadingOverlay {
  /** The calls that the learner waits for. */
  calls = new Set<object>();

  constructor() {
    makeStore(this, { calls: observableShallow });
  }

  get isShown(): boolean {
    return isWeb() && this.calls.size > 0;
  }

  begin(call: object): void {
    this.calls.add(call);
  }

  end(call: object): void {
    this.calls.delete(call);
  }

  /** The learner has left the page that waits. */
  leave(): void {
    this.calls.clear();
  }
}

export const loadingOverlay = new LoadingOverlay();
