/*
 * Starts the app and draws its outermost layer. When `Root` mounts, it queues a task that prepares
 * the navigator, and `start` then opens the last school, if the app has a choice of them, and runs
 * the queue. The state that the task stores in `first` replaces the loading view with the
 * navigator. The cover for running requests lies in a portal, apart from both.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { loadingOverlay } from "../core/http/loadingOverlay";
import { isWeb } from "../core/platform/platform";
import { navigationRef } from "../core/router/navigationRef";
import { globalRouter } from "../core/router/RouterManager";
import { LruHistoryHelper } from "../core/storage/LruHistoryHelper";
import { TaskTypeEnum, taskStartManager } from "../core/tasks";
import { SearchHistoryUtils } from "../school/common/storageKeys";
import { choosesSchool } from "../school/sites/choosesSchool";
import { openLastSchool } from "../school/sites/openLastSchool";
import { Portal } from "../ui/kit/Portal";
import { Provider } from "../ui/kit/Provider";
import { WaitingView } from "../ui/kit/WaitingView";
import { Boundary } from "../ui/page/ScreenFrame";
import { LoadingStateView } from "../ui/states/LoadingStateView";
import { askForStart } from "./askForStart";
import { guardMiniProgram } from "./miniProgram";
import { Navigator, prepareNavigator } from "./Navigator";

/** The whole app: the navigator, and above it whatever may be shown over any screen. */
export function Root() {
  const [first, setFirst] = useState<ReturnType<typeof prepareNavigator> | null>(null);

  useEffect(() => {
    // Queued before `start()`, which may run the queue at once.
    taskStartManager.addTask(async () => {
      // The history is read only if the app has schools to choose from; otherwise the answer is
      // false without it.
      setFirst(prepareNavigator(choosesSchool() && (await needsSchool())));
      guardMiniProgram();
    }, TaskTypeEnum.LAST);
    void start();
    // On phones this is the disposer of a `when`, so unmounting stops the wait for a campus; in a
    // browser it is nothing.
    return askForStart();
  }, []);

  // In a browser the page itself shows that it loads.
  if (!first && isWeb()) return null;
  return (
    <Boundary>
      <Provider>
        <StatusBar barStyle="dark-content" />
        {first ? <Navigator first={first} /> : <LoadingStateView />}
        <Portal>
          <LoadingOverlay />
        </Portal>
      </Provider>
    </Boundary>
  );
}

async function start(): Promise<void> {
  // The school is opened before the tasks run, so they find it in place.
  if (choosesSchool()) await openLastSchool();
  await taskStartManager.start();
}

/** Whether no school has been chosen yet. */
async function needsSchool(): Promise<boolean> {
  const chosen = await LruHistoryHelper.getHistory(SearchHistoryUtils.SP_IS_SWITCH_SCHOOL);
  return chosen.length === 0;
}

/**
 * `Cover` mounts anew each time the overlay appears, which starts its patience afresh.
 */
const LoadingOverlay = observer(function LoadingOverlay() {
  return loadingOverlay.isShown ? <Cover /> : null;
});

/** Most answers come so soon that a spinner would only flash. */
const PATIENCE = 300;

/**
 * The view fills the screen from the first moment, and only the spinner waits: a request of 200 ms
 * shows none, one of 500 ms shows it for the last 200.
 */
function Cover() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const patience = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(patience);
  }, []);
  // An upload may take minutes: going back takes the cover away.
  useEffect(() => {
    // The page is noted when the cover mounts. A change of state that leaves it in place does
    // nothing; any other calls `leave()`.
    const isOnPage = globalRouter.followPage();
    return navigationRef.addListener("state", () => isOnPage() || loadingOverlay.leave());
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>{isSlow ? <WaitingView /> : null}</View>
  );
}

const styles = StyleSheet.create({ overlay: { zIndex: 10001, overflow: "hidden" } });
