import {
  addEventListener,
  type EventName,
  type Events,
  type Subscription,
} from "../../core/events/EventListenerHelper";

/** Listens to the app events that reload a list or a page. */
export class RefreshListenerDelegate {
  private subscriptions: Subscription[] = [];

  registerListeners(
    keys: EventName | EventName[] | undefined,
    callback: (data: Events[EventName]) => void,
  ): void {
    for (const key of [keys ?? []].flat()) {
      this.subscriptions.push(addEventListener(key, callback));
    }
  }

  unRegisterListeners(): void {
    for (const subscription of this.subscriptions.splice(0)) subscription.remove();
  }
}
