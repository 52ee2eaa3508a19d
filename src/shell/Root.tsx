import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StatusBar, StyleSheet, View, type ViewInstance } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { NativeAction } from "../core/host/NativeAction";
import { HttpUpdateUrl } from "../core/http/HttpUpdateUrl";
import { loadingOverlay } from "../core/http/loadingOverlay";
import { isWeb } from "../core/platform/platform";
import { SearchHistoryUtils } from "../core/storage/keys";
import { LruHistoryHelper } from "../core/storage/LruHistoryHelper";
import { TaskTypeEnum, taskStartManager } from "../core/tasks";
import { Alerts } from "../ui/kit/Alerts";
import { useLayer } from "../ui/kit/layers";
import { ImageModalHost, ModalHost } from "../ui/kit/ModalHost";
import { PortalHost } from "../ui/kit/Portal";
import { Toasts } from "../ui/kit/Toasts";
import { LoadingStateView } from "../ui/states/LoadingStateView";
import { guardMiniProgram } from "./miniProgram";
import { Navigator, prepareNavigator } from "./Navigator";

/** The whole app: the navigator, and above it whatever may be shown over any screen. */
export function Root() {
  const [start, setStart] = useState<{ isSwitchSchool: boolean } | null>(null);

  useEffect(() => {
    taskStartManager.addTask(async () => {
      const isSwitchSchool = await needsSchool();
      prepareNavigator(isSwitchSchool);
      setStart({ isSwitchSchool });
      guardMiniProgram();
    }, TaskTypeEnum.LAST);
    void taskStartManager.start();
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar barStyle="dark-content" />
      <Page>{start ? <Navigator isSwitchSchool={start.isSwitchSchool} /> : null}</Page>
      <ModalHost />
      <ImageModalHost />
      <PortalHost />
      <Alerts />
      <LoadingOverlay />
      <Toasts />
    </SafeAreaProvider>
  );
}

/** The lowest layer: out of reach while a dialog is open. */
function Page({ children }: { children: ReactNode }) {
  const layer = useRef<ViewInstance>(null);
  useLayer(layer);
  return (
    <View ref={layer} style={styles.page}>
      {children}
    </View>
  );
}

/** True while an app that serves many schools doesn't know which one the learner wants. */
async function needsSchool(): Promise<boolean> {
  if (isWeb() || !NativeAction.isSaasSchool()) return false;
  const chosen = await LruHistoryHelper.getHistory(SearchHistoryUtils.SP_IS_SWITCH_SCHOOL);
  await HttpUpdateUrl.getSaasBaseInfo();
  return chosen.length === 0;
}

const LoadingOverlay = observer(function LoadingOverlay() {
  if (!loadingOverlay.isShown) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <LoadingStateView />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  overlay: { zIndex: 10001, overflow: "hidden" },
});
