import { UploadRecordConsts } from "../events/eventNames";
import { hostEvents } from "./hostEvents";

/**
 * The push message that the learner has opened. It may be what starts the app, and then waits until the tab host
 * stands.
 */

type Open = (message: unknown) => void;

let waiting: { message: unknown } | undefined;
let open: Open | undefined;

export const pushMessages = {
  /** From the app's start on. */
  listen(): void {
    hostEvents.addListener(UploadRecordConsts.PUSH_MESSAGE_ROUTER, (message) => {
      if (open) open(message);
      else waiting = { message };
    });
  },

  /** Hands over the messages to come, and the one that waits. */
  openWith(opener: Open): { remove(): void } {
    open = opener;
    if (waiting) opener(waiting.message);
    waiting = undefined;
    return {
      remove() {
        if (open === opener) open = undefined;
      },
    };
  },
};
