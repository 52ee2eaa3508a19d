import type { Subscription } from "./EventListenerHelper";

/** News for a page that may only just be opening: it waits until some page takes it, and is taken once. */
export class WaitingEvent<Data> {
  private waiting: { data: Data } | undefined;
  private readonly listeners = new Set<(data: Data) => void>();

  send(data: Data): void {
    this.waiting = { data };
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
    const { data } = this.waiting;
    this.waiting = undefined;
    listener(data);
  }
}
