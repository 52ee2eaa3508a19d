import type { ReactNode } from "react";

/** Only browsers translate pages. */
export const apart = (children: ReactNode): ReactNode => children;
