/** What has the focus while no control has it: the page or the dialog as a whole. */
const FRAMES = "body, [role=group], [role=dialog]";
/** Tabs and buttons may stand beside what scrolls. */
const CONTROLS = "button, [role=button], [role=tab]";

const scrolls = (view: HTMLElement) =>
  view.scrollHeight > view.clientHeight && /auto|scroll/.test(getComputedStyle(view).overflowY);

/** Not on the page below, behind another tab or under a dialog. */
function isOnShow(view: HTMLElement): boolean {
  const { left, top, width, height } = view.getBoundingClientRect();
  return view.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

const sizeOf = (view: HTMLElement) => view.clientWidth * view.clientHeight;

/**
 * Keys scroll what is around the focus. Where nothing there scrolls, the largest part of the page that does takes the
 * focus, and this very key moves it.
 */
export function scrollByKeys({ key, target, defaultPrevented }: KeyboardEvent): void {
  const focused = target as HTMLElement;
  const isForPage = focused.matches(key === " " ? FRAMES : `${FRAMES}, ${CONTROLS}`);
  if (!isForPage || defaultPrevented || !/^( |Home|End|(Page|Arrow)(Up|Down))$/.test(key)) return;
  const views = [...document.querySelectorAll<HTMLElement>("div")].filter(scrolls);
  if (views.some((view) => view.contains(focused))) return;
  const [main] = views.filter(isOnShow).sort((one, other) => sizeOf(other) - sizeOf(one));
  if (!main) return;
  main.tabIndex = -1;
  main.style.outline = "none";
  main.focus({ preventScroll: true });
}
