import type { ViewInstance } from "react-native";
import { captureRef } from "react-native-view-shot";

/** A picture of a view, as it stands on the screen: a PNG as Base64 text. */
export const capturePng = (view: ViewInstance): Promise<string> =>
  captureRef(view, { format: "png", quality: 0.8, result: "base64" });
