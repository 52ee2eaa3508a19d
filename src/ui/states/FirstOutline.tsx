import type { ReactNode } from "react";

/** In a browser the page has an outline before the app can draw. */
export const FirstOutline = ({ children }: { children: ReactNode }) => children;
