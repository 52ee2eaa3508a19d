import { reaction } from "mobx";
import { BackHandler, Keyboard } from "react-native";
import { type PlainRecord, readId, toRecord } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { overlays } from "../../core/dialogs/overlays";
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
import { LESSON_WATCHED } from "../../school/play/playVocabulary";
import { uploadProgressServerManager } from "../../school/play/timingGuards";
import { WatchProgressReporter } from "../../school/play/WatchProgressReporter";
import { openFromOutside } from "../../ui/page/openFromOutside";

/** What the host tells the app as long as it runs: its players, push messages and Android's back key. */
export function followHost(): () => void {
  Keyboard.dismiss();
  // After a start without network the school's settings come later.
  const stopDomain = reaction(
    () => globalStore.configStore.getSvlDomain(),
    (domain) => NativeAction.initSdkDomain(domain),
    { fireImmediately: true },
  );
  const stopLearner = reaction(
    () => globalStore.accountStore.isLogin && globalStore.accountStore.learner,
    // What a visitor watches is theirs after their sign-in, too.
    (_, before) => before && closeFilm(),
  );
  const subscriptions = [
    ...(isAndroid() ? followAndroid() : followIOS()),
    pushMessages.openWith((message) =>
      openFromOutside(
        () => handlePushMessageRouter(message),
        String(toRecord(message).school_site ?? ""),
      ),
    ),
  ];
  return () => {
    stopDomain();
    stopLearner();
    // The app begins anew at another school.
    closeFilm();
    for (const subscription of subscriptions) subscription.remove();
  };
}

const { FLOAT_PLAY_STATUS, FLOAT_PLAY_PROGRESS, PLAY_BACK_PROGRESS } = UploadRecordConsts;

const listen = (event: string, listener: (data: PlainRecord) => void) =>
  addNativeEventListener(event, (data) => listener(toRecord(data)));

/** The player is closed. What is heard next is another film, and the pages below show how far the lesson is now. */
function endFilm(): void {
  WatchProgressReporter.stopUploadClearAccumulateTimer();
  sendEvent(LESSON_WATCHED);
}

/** The film in the small window. It mustn't go on in the name of another learner, or at another school. */
function closeFilm(): void {
  WatchProgressReporter.stopUploadClearAccumulateTimer();
  NativeAction.closeFloatVideoPlayerView();
}

function followAndroid(): Subscription[] {
  return [
    leaveOnSecondBack(),
    listen(AndroidVideoUtil.KEY_PLAYER_CLOSE_WINDOW, endFilm),
    listen(AndroidVideoUtil.KEY_PLAYER_CLOSE_VIDEO, endFilm),
    listen(AndroidVideoUtil.KEY_PLAYER_STATUS_VIDEO, hearStatus),
    listen(AndroidVideoUtil.KEY_PLAYER_STATUS_CHANGE, hearStatus),
    listen(AndroidVideoUtil.KEY_PLAYER_PROGRESS_CHANGE, hearProgress),
  ];
}

function followIOS(): Subscription[] {
  return [
    listen(FLOAT_PLAY_STATUS, (event) => {
      hearStatus(event);
      if (Number(event.playStatus) === SVLVideoPlayStatusEnum.SVLVideoPlayStatusStopped) endFilm();
    }),
    listen(FLOAT_PLAY_PROGRESS, hearProgress),
    listen(PLAY_BACK_PROGRESS, (progress) => {
      if (!uploadProgressServerManager.uploadProgressClick()) return;
      const current_time = checkEmpty(progress.current_time) ? 10 : progress.current_time;
      NativePlayBridge.commitPlayBackProgress({ ...progress, current_time });
    }),
  ];
}

const hearStatus = ({ playStatus }: PlainRecord) =>
  WatchProgressReporter.hearStatus(Number(playStatus));

// In whole seconds: a player may tell an end that lies a moment behind the last one.
const hearProgress = ({ chapter_id, currentTime, duration }: PlainRecord) =>
  WatchProgressReporter.hearProgress(
    readId(chapter_id),
    Math.round(Number(currentTime)),
    Math.round(Number(duration)),
  );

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
      // The app may go on in the background. Whoever comes back begins anew.
      lastBackPressed = 0;
      overlays.removeToast();
      BackHandler.exitApp();
    }
    return true;
  });
}
