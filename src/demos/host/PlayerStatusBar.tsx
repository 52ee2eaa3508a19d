import { useIsFocused } from "@react-navigation/native";
import { StatusBar, useWindowDimensions, View } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";

export function useIsLandscape(): boolean {
  const { width, height } = useWindowDimensions();
  return width > height;
}

/** The status bar over a player: gone in landscape, unless the player is locked. */
export function PlayerStatusBar({ isLockScreen = false }: { isLockScreen?: boolean }) {
  const isHidden = useIsLandscape() && !isLockScreen;
  const isFocused = useIsFocused();
  // The system lets the page show through its bar, which is black here.
  return (
    <>
      <StatusBar hidden={isHidden} barStyle={isFocused ? "light-content" : "dark-content"} />
      <View style={{ height: isHidden ? 0 : getStatusBarHeight(), backgroundColor: "black" }} />
    </>
  );
}
