import { makeAutoObservable } from "mobx";
import { isWeb } from "../platform/platform";

/** Covers the app while the learner has to wait for an answer. Phones have the host's loading dialog instead. */
class LoadingOverlay {
  isShown = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  show(): void {
    this.isShown = isWeb();
  }

  hide(): void {
    this.isShown = false;
  }
}

export const loadingOverlay = new LoadingOverlay();
