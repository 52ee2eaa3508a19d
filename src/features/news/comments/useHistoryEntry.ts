import type { RefObject } from "react";
import type { ViewInstance } from "react-native";

/** A phone has a back key. */
export function useHistoryEntry(_panel: RefObject<ViewInstance | null>): void {}
