import { type RefObject, useEffect, useEffectEvent } from "react";
import type { ScrollViewInstance } from "react-native";

/** A shorter move is a click. */
const SLACK = 5;
/** How long a browser takes to scroll smoothly. */
const GLIDE = 500;

/** Of views within each other the innermost that scrolls in the direction of the drag takes it. */
let isTaken = false;

/** Lets the mouse drag a ScrollView as a finger does. It comes to rest on a multiple of `step`, if that isn't 0. */
export function useMouseScroll(
  view: RefObject<ScrollViewInstance | null>,
  step = 0,
  isEnabled = true,
  onHold?: (isHeld: boolean) => void,
): void {
  const hold = useEffectEvent((isHeld: boolean) => onHold?.(isHeld));
  useEffect(() => {
    // Its `scrollTo` is that of a ScrollView, its `scroll` the browser's own.
    const element = view.current as unknown as HTMLElement | null;
    if (!element || !isEnabled) return;
    const { scrollSnapType } = element.style;
    let end: (() => void) | undefined;
    let snapping: ReturnType<typeof setTimeout>;

    const start = (down: PointerEvent) => {
      if (down.pointerType !== "mouse" || down.button !== 0 || keepsDrags(down.target, element)) {
        return;
      }
      const { scrollLeft, scrollTop } = element;
      let isDragged = false;
      isTaken = false;

      const move = ({ clientX, clientY }: PointerEvent) => {
        const [x, y] = [clientX - down.clientX, clientY - down.clientY];
        if (!isDragged) {
          if (Math.hypot(x, y) < SLACK) return;
          const isAcross = Math.abs(x) > Math.abs(y);
          if (isTaken || isAcross !== element.scrollWidth > element.clientWidth) return end?.();
          isTaken = true;
          isDragged = true;
          clearTimeout(snapping);
          element.style.scrollSnapType = "none";
          element.style.userSelect = "none";
          getSelection()?.removeAllRanges();
          hold(true);
        }
        element.scroll({ left: scrollLeft - x, top: scrollTop - y, behavior: "instant" });
      };
      const release = () => {
        end?.();
        if (!isDragged) return;
        // The browser takes the end of the drag for a click.
        window.addEventListener("click", swallow, { capture: true, once: true });
        setTimeout(() => window.removeEventListener("click", swallow, true));
        element.style.userSelect = "";
        element.scroll({
          left: restOf(element.scrollLeft, scrollLeft, step),
          top: restOf(element.scrollTop, scrollTop, step),
          behavior: "smooth",
        });
        snapping = setTimeout(() => {
          element.style.scrollSnapType = scrollSnapType;
        }, GLIDE);
        hold(false);
      };
      end = () => {
        window.removeEventListener("pointermove", move);
        window.removeEventListener("pointerup", release);
        end = undefined;
      };
      window.addEventListener("pointermove", move);
      window.addEventListener("pointerup", release);
    };

    element.addEventListener("pointerdown", start);
    element.addEventListener("dragstart", prevent);
    return () => {
      element.removeEventListener("pointerdown", start);
      element.removeEventListener("dragstart", prevent);
      end?.();
      clearTimeout(snapping);
    };
  }, [view, step, isEnabled]);
}

/** A text field selects its text, and what forbids touch scrolling (a slider, say) has a use for the drag. */
function keepsDrags(target: EventTarget | null, within: HTMLElement): boolean {
  let element = target as Element | null;
  for (; element && element !== within; element = element.parentElement) {
    if (element.matches("input, textarea, [contenteditable]")) return true;
    if (getComputedStyle(element).touchAction === "none") return true;
  }
  return false;
}

/** A quarter of a step is enough to go on to the next. */
function restOf(now: number, before: number, step: number): number {
  if (!step) return now;
  const steps = Math.floor(Math.abs(now - before) / step + 0.75) * Math.sign(now - before);
  return (Math.round(before / step) + steps) * step;
}

const swallow = (event: Event) => event.stopPropagation();
const prevent = (event: Event) => event.preventDefault();
