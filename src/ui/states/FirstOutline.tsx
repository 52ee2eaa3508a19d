import type { ReactNode } from "react";

/** Only browsers show an outline before the app itself can draw. */
export const FirstOutline = ({ children }: { children: ReactNode }) => children;
