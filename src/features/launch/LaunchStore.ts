import { showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { makeStore } from "../../core/makeStore";
import { ReadMapConst, readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter } from "../../core/router/RouterManager";
import { LaunchApi, type LaunchItemBean } from "./LaunchApi";

/** How many seconds an advert stays that names no time. */
const DEFAULT_TIME = 3;
/** How long (ms) the app waits to hear whether there is an advert. */
const PATIENCE = 8000;

/**
 * The advert and its countdown, after which the app goes on to home. The countdown runs only while the launch screen
 * is in front, and doesn't wait for the picture.
 */
export class LaunchStore {
  launchItem: LaunchItemBean | null = null;
  /** Seconds. */
  remainTime = DEFAULT_TIME;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    makeStore(this);
    void this.requestLaunchData();
  }

  private async requestLaunchData(): Promise<void> {
    try {
      this.setLaunchData(await LaunchApi.getOpenUp());
    } catch {
      this.fastJumpToHome();
      setTimeout(() => showToast("网络加载中..."), 1000);
    }
  }

  private setLaunchData(item: LaunchItemBean): void {
    if (!item.up_img) {
      this.fastJumpToHome();
    } else if (this.timer) {
      this.launchItem = item;
      this.remainTime = item.watch_time > 0 ? item.watch_time : DEFAULT_TIME;
      this.setUpDownTimer();
    }
  }

  /** Counts down once there is an advert. Before that it waits for the school's answer, but not for ever. */
  setUpDownTimer(): void {
    if (this.launchItem) this.next(1000, this.tick);
    else this.next(PATIENCE, this.linkToHome);
  }

  stopDownTimer(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  /** The picture or the film can be seen: its first second begins now. */
  onLoad(): void {
    NativeAction.nativeLinkToAppPage();
    if (this.timer) this.setUpDownTimer();
  }

  linkToHome(): void {
    // Whatever covers the advert by now was opened from it, or is home itself.
    if (globalRouter.getCurrentRoute()?.name !== "launch") return;
    const isSchoolWanted = readMapManager.get(ReadMapConst.SWITCH_SCHOOL_ENABLE);
    // The host still shows its own splash page when no picture has come.
    NativeAction.nativeLinkToAppPage();
    globalRouter.redirect(isSchoolWanted ? "school" : "home");
    NativeAction.appLinkToMainSuccess();
  }

  private fastJumpToHome(): void {
    NativeAction.nativeLinkToAppPage();
    if (this.timer) this.next(250, this.linkToHome);
  }

  private tick(): void {
    this.remainTime = Math.max(this.remainTime - 1, 0);
    if (this.remainTime > 0) this.setUpDownTimer();
    else this.next(200, this.linkToHome);
  }

  private next(delay: number, step: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(step, delay);
  }
}
