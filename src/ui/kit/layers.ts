import type { RefObject } from "react";
import type { ViewInstance } from "react-native";

/** On phones the mask of a dialog keeps touches from the page behind it, and that is all there is to do. */
export function useLayer(_layer: RefObject<ViewInstance | null>, _onEscape?: () => void): void {}
