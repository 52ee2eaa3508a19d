import { Linking } from "react-native";
import { showNoPromiseConfirm } from "../dialogs/dialogs";
import { NativeAction } from "./NativeAction";

/** A phone asks only once whether the app may use its camera or calendar; after a no, this leads to the settings. */
export function offerSettings(name: string): void {
  showNoPromiseConfirm({
    title: `未获得授权使用${name}`,
    message: `请在【设置】-【隐私】-【${name}】中，打开“ ${NativeAction.getAppName()} ”的开关`,
    confirmText: "去设置",
    onConfirm: () => Linking.openSettings(),
  });
}
