import { reaction } from "mobx";
import { BackHandler, Keyboard } from "react-native";
import { type PlainRecord, toRecord } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import {
  addNativeEventListener,
  type Subscription,
  sendEvent,
} from "../../core/events/EventListenerHelper";
import { AndroidVideoUtil, UploadRecordConsts } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { pushMessages } from "../../core/host/pushMessages";
import { isAndroid } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { checkEmpty } from "../../core/text/checkEmpty";
import { SVLVideoPlayStatusEnum } from "../../school/common/constants";
import { globalStore } from "../../school/globalStore";
import { handlePushMessageRouter } from "../../school/navigation/pushTargets";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { uploadProgressServerManager } from "../../school/play/timingGuards";
import { WatchProgressReporter } from "../../school/play/WatchProgressReporter";
import { LESSON_WATCHED } from "../../school/study/studyVocabulary";
import { openFromOutside } from "../../ui/page/followCover";

/** What the host tells the app as long as it runs: its players, push messages and Android's back key. */
export function followHost(): () => void {
  Keyboard.dismiss();
  // After a start without network the school's settings come later.
  const stopDomain = reaction(
    () => globalStore.configStore.getSvlDomain(),
    (domain) => NativeAction.initSdkDomain(domain),
    { fireImmediately: true },
  );
  const subscriptions = [
    ...(isAndroid() ? followAndroid() : followIOS()),
    pushMessages.openWith((message) => openFromOutside(() => handlePushMessageRouter(message))),
  ];
  return () => {
    stopDomain();
    for (const subscription of subscriptions) subscription.remove();
  };
}

const { FLOAT_PLAY_STATUS, FLOAT_PLAY_PROGRESS, PLAY_BACK_PROGRESS } = UploadRecordConsts;

const listen = (event: string, listener: (data: PlainRecord) => void) =>
  addNativeEventListener(event, (data) => listener(toRecord(data)));

/** The study detail takes care of the films that it has opened. */
const isStudyOpen = () => globalRouter.isInStack("studyDetail");

/** The player is closed. The pages below it show how far the lesson is now. */
const showProgress = () => sendEvent(LESSON_WATCHED, true);

function followAndroid(): Subscription[] {
  const stop = () => {
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    showProgress();
  };
  return [
    leaveOnSecondBack(),
    listen(AndroidVideoUtil.KEY_PLAYER_CLOSE_WINDOW, stop),
    listen(AndroidVideoUtil.KEY_PLAYER_CLOSE_VIDEO, stop),
    listen(AndroidVideoUtil.KEY_PLAYER_STATUS_VIDEO, ({ playStatus }) =>
      WatchProgressReporter.configPlayStatus(Number(playStatus)),
    ),
    listen(AndroidVideoUtil.KEY_PLAYER_STATUS_CHANGE, ({ playStatus }) => {
      if (!isStudyOpen()) WatchProgressReporter.onVideoPlayStatusChange(Number(playStatus));
    }),
    listen(AndroidVideoUtil.KEY_PLAYER_PROGRESS_CHANGE, reportProgress),
  ];
}

function followIOS(): Subscription[] {
  return [
    listen(FLOAT_PLAY_STATUS, ({ playStatus }) => {
      const status = Number(playStatus);
      // Reports need the status, and this player has no second event for it.
      if (isStudyOpen()) WatchProgressReporter.configPlayStatus(status);
      else WatchProgressReporter.onVideoPlayStatusChange(status);
      if (status === SVLVideoPlayStatusEnum.SVLVideoPlayStatusStopped) showProgress();
    }),
    listen(FLOAT_PLAY_PROGRESS, reportProgress),
    listen(PLAY_BACK_PROGRESS, (progress) => {
      if (!uploadProgressServerManager.uploadProgressClick()) return;
      const current_time = checkEmpty(progress.current_time) ? 10 : progress.current_time;
      NativePlayBridge.commitPlayBackProgress({ ...progress, current_time });
    }),
  ];
}

/** Seconds between two reports of a player that names its lesson. */
const REPORT_EVERY = 5;

function reportProgress({ chapter_id, currentTime, duration }: PlainRecord): void {
  const isNamed = !checkEmpty(chapter_id);
  const chapter = isNamed ? chapter_id : WatchProgressReporter.getCurrentItem().chapter_id;
  if (!chapter || (!isNamed && isStudyOpen())) return;
  WatchProgressReporter.onVideoProgressChange(
    String(chapter),
    Number(currentTime),
    Number(duration),
  );
  // Otherwise the same seconds would be reported twice.
  if (!isNamed || WatchProgressReporter.isCounting()) return;
  if (!uploadProgressServerManager.uploadProgressClick(REPORT_EVERY * 1000)) return;
  WatchProgressReporter.recordLearnStartTime();
  void WatchProgressReporter.uploadProgressToServer(REPORT_EVERY);
}

const LEAVE_WITHIN = 2000;

/** On the tabs the back key leaves the app, but only when pressed twice. */
function leaveOnSecondBack(): Subscription {
  let lastBackPressed = 0;
  return BackHandler.addEventListener("hardwareBackPress", () => {
    if (!globalRouter.isCurrentRouteTop()) return false;
    const now = Date.now();
    if (Math.abs(now - lastBackPressed) > LEAVE_WITHIN) {
      showToast("再按一次退出程序");
      lastBackPressed = now;
    } else {
      BackHandler.exitApp();
    }
    return true;
  });
}
