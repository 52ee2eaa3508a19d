import { ScreenFrame } from "../ui/page/ScreenFrame";

/** What stands around every page of the stack. */
export const pageLayout = ScreenFrame;
