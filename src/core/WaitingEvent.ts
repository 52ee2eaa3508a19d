import type { Subscription } from "./events/EventListenerHelper";
import { followLearner } from "./http/httpHooks";

/**
 * News for a page that may only just be opening: it waits until some page takes it, and is taken once. It is for the
 * learner of this moment, and nothing to the next one or at another school.
 */
export class WaitingEvent<Data> {
  private waiting: { data: Data; isSameLearner: () => boolean } | undefined;
  private readonly listeners = new Set<(data: Data) => void>();

  send(data: Data): void {
    this.waiting = { data, isSameLearner: followLearner() };
    this.deliver();
  }

  take(listener: (data: Data) => void): Subscription {
    this.listeners.add(listener);
    this.deliver();
    return { remove: () => void this.listeners.delete(listener) };
  }

  /** The page that opened last is the one that the learner sees. */
  private deliver(): void {
    const listener = [...this.listeners].at(-1);
    if (!listener || !this.waiting) return;
    const { data, isSameLearner } = this.waiting;
    this.waiting = undefined;
    if (isSameLearner()) listener(data);
  }
}
