import { Dimensions, View } from "react-native";
import { showAlert } from "../../core/dialogs/dialogs";
import { getStatusBarHeight } from "../../core/platform/platform";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import RichText from "../html/RichText";

/** What the school has written about a lesson; what is longer than the window scrolls in its dialog. */
export function showLessonContent(html: string): void {
  const maxHeight = Dimensions.get("window").height - getStatusBarHeight() - 180;
  void showAlert(
    <View style={createStyle({ width: 280, maxWidth: "100%", padding: 15, alignSelf: "center" })}>
      <RichText nodes={html} webViewStyle={{ maxHeight, overflow: "scroll" }} />
    </View>,
    "课时内容",
  );
}
