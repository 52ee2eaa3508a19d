import { Dimensions, View } from "react-native";
import { showAlert } from "../../core/dialogs/dialogs";
import { getStatusBarHeight } from "../../core/platform/platform";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import RichText from "./RichText";

/** Shows HTML from the server in an alert; what is longer than the window scrolls inside it. */
export function showHtmlAlert(html: string, title: string): void {
  const maxHeight = Dimensions.get("window").height - getStatusBarHeight() - 180;
  void showAlert(
    <View style={createStyle({ width: 280, maxWidth: "100%", padding: 15, alignSelf: "center" })}>
      <RichText nodes={html} webViewStyle={{ maxHeight, overflow: "scroll" }} />
    </View>,
    title,
  );
}
