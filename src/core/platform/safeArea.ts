import { initialWindowMetrics } from "react-native-safe-area-context";
import { hostModules } from "./hostModules";

/** What the phone keeps at the window's top; 0 while it doesn't tell. */
export const safeAreaTop = (): number => initialWindowMetrics?.insets.top ?? 0;

/** The host's bottom inset, asked synchronously; 0 where the host gives none. */
export function safeAreaBottom(): number {
  const insets = hostModules.AppActionModule?.getNativeSafeAreaInsets?.();
  return Number(insets?.bottom) || 0;
}
