import { addNativeEventListener } from "../events/EventListenerHelper";
import { UploadRecordConsts } from "./hostVocabulary";

/**
 * The push message that the learner has opened. It may be what starts the app, and then waits until the tab host
 * stands.
 */

interface Opener {
  open: (message: unknown) => void;
}

let opener: Opener | undefined;
let waiting: { message: unknown } | undefined;

export const pushMessages = {
  /** From the app's start on. */
  listen(): void {
    addNativeEventListener(UploadRecordConsts.PUSH_MESSAGE_ROUTER, (message) => {
      if (opener) opener.open(message);
      else waiting = { message };
    });
  },

  /** Hands over the messages to come, and the one that waits. */
  openWith(open: Opener["open"]): { remove(): void } {
    const own = { open };
    opener = own;
    if (waiting) open(waiting.message);
    waiting = undefined;
    return {
      remove() {
        // By now another tab host may have taken over.
        if (opener === own) opener = undefined;
      },
    };
  },
};
