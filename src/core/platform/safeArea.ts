import { hostModules } from "./hostModules";

/** The host's bottom inset, asked synchronously; 0 where the host gives none. */
export function safeAreaBottom(): number {
  const insets = hostModules.AppActionModule?.getNativeSafeAreaInsets?.();
  return Number(insets?.bottom) || 0;
}
