/** Guards against taps and reports that follow each other too fast. Each keeps one time for the whole app. */

let lastClick = 0;

/** True for a tap that follows another one, on any screen, within the window. Every call starts the window anew. */
export function isFastDoubleClick(window = 2000): boolean {
  const now = Date.now();
  const passed = now - lastClick;
  lastClick = now;
  return passed > 0 && passed < window;
}

let lastUpload: number | undefined;

export const uploadProgressServerManager = {
  /** True when more than the window has passed since it last was; the first window starts with the first call. */
  uploadProgressClick(window = 10000): boolean {
    const now = Date.now();
    lastUpload ??= now;
    // The distance, so that a clock that was set back doesn't hold the reports up.
    if (Math.abs(now - lastUpload) <= window) return false;
    lastUpload = now;
    return true;
  },
};
