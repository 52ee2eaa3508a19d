import { reaction } from "mobx";
import { makeStore } from "../../core/makeStore";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { globalStore } from "../globalStore";
import { MainApi } from "./MainApi";
import type { MessageKindBean } from "./mainBeans";

/** On a slow device the first page comes up to so long (ms) after the start has asked for what it shows. */
export const START_TIME = 5000;

/** What the home page shares with the rest of the app. */
export class IndexStore {
  private stopObserving = () => {};
  /** When (ms) the start, or a sign-in, has asked for the count. */
  private countedAt = Number.NEGATIVE_INFINITY;

  constructor() {
    makeStore(this);
    this.configUnReadMsg();
  }

  /** Whether the home page lets the learner pick a campus. */
  get showSchoolSelect(): boolean {
    return globalStore.configStore.isCrossSchoolBuy() || !globalStore.accountStore.isLogin;
  }

  /** Once the start-up tasks run, each sign-in loads the unread count. */
  configUnReadMsg(): void {
    taskStartManager.addTask(() => {
      this.stopObserving();
      this.stopObserving = reaction(
        () => globalStore.accountStore.isLogin,
        () => {
          this.countedAt = performance.now();
          void this.loadUnRadMsg();
        },
        { fireImmediately: true },
      );
    }, TaskTypeEnum.INIT);
  }

  /** The learner comes to a page that shows the count. For the first one the start or a sign-in has asked for it. */
  comeBack(): void {
    const isCounted = performance.now() - this.countedAt < START_TIME;
    this.countedAt = Number.NEGATIVE_INFINITY;
    if (!isCounted) void this.loadUnRadMsg();
  }

  async loadUnRadMsg(): Promise<void> {
    // The last count stays where no answer comes.
    if (globalStore.accountStore.isLogin) await this.loadMessageKinds().catch(() => undefined);
  }

  /** Each kind of messages, with its latest one; counts the unread ones. */
  async loadMessageKinds(): Promise<MessageKindBean[]> {
    const answer = MainApi.getUnReadMsgList();
    const count = answer.then((kinds) => kinds.reduce((sum, { not_read }) => sum + not_read, 0));
    await globalStore.learner.renew("unReadMsgCount", count);
    return answer;
  }
}
