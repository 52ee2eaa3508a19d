import { useIsFocused } from "@react-navigation/native";
import { StatusBar } from "react-native";

/** White signs in the phone's status bar, for a page that is dark under it, and only while that is in front. */
export const LightStatusBar = () =>
  useIsFocused() ? <StatusBar barStyle="light-content" /> : null;
