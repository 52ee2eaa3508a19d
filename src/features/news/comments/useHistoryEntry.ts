import type { RefObject } from "react";
import type { ViewInstance } from "react-native";

/** Phones have no browser history. */
export function useHistoryEntry(_panel: RefObject<ViewInstance | null>): void {}
