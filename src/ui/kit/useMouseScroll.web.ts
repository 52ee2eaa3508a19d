import { type RefObject, useEffect } from "react";
import type { ScrollViewInstance } from "react-native";

/** Less is a click. */
const SLACK = 5;
/** How long a browser takes to scroll smoothly. */
const GLIDE = 500;

/** Lets the mouse drag a ScrollView as a finger does. It comes to rest on a multiple of `step`, if that isn't 0. */
export function useMouseScroll(
  view: RefObject<ScrollViewInstance | null>,
  step: number,
  isEnabled = true,
): void {
  useEffect(() => {
    // Its `scrollTo` is that of a ScrollView, its `scroll` the browser's own.
    const element = view.current as unknown as HTMLElement | null;
    if (!element || !isEnabled) return;
    const snapType = element.style.scrollSnapType;
    let end: (() => void) | undefined;
    let snapping: ReturnType<typeof setTimeout>;

    const start = (down: PointerEvent) => {
      if (down.pointerType !== "mouse" || down.button !== 0) return;
      const { scrollLeft, scrollTop } = element;
      let isDragged = false;

      const move = ({ clientX, clientY }: PointerEvent) => {
        const [x, y] = [clientX - down.clientX, clientY - down.clientY];
        isDragged ||= Math.hypot(x, y) > SLACK;
        if (!isDragged) return;
        clearTimeout(snapping);
        element.style.scrollSnapType = "none";
        element.scroll({ left: scrollLeft - x, top: scrollTop - y, behavior: "instant" });
      };
      const release = () => {
        end?.();
        if (!isDragged) return;
        // The browser takes the end of the drag for a click.
        window.addEventListener("click", swallow, { capture: true, once: true });
        setTimeout(() => window.removeEventListener("click", swallow, true));
        element.scroll({
          left: restOf(element.scrollLeft, scrollLeft, step),
          top: restOf(element.scrollTop, scrollTop, step),
          behavior: "smooth",
        });
        snapping = setTimeout(() => {
          element.style.scrollSnapType = snapType;
        }, GLIDE);
      };
      end = () => {
        window.removeEventListener("pointermove", move);
        window.removeEventListener("pointerup", release);
        end = undefined;
      };
      window.addEventListener("pointermove", move);
      window.addEventListener("pointerup", release);
    };

    element.style.userSelect = "none";
    element.addEventListener("pointerdown", start);
    return () => {
      element.removeEventListener("pointerdown", start);
      end?.();
      clearTimeout(snapping);
    };
  }, [view, step, isEnabled]);
}

/** A quarter of a step is enough to go on to the next. */
function restOf(now: number, before: number, step: number): number {
  if (!step) return now;
  const steps = Math.floor(Math.abs(now - before) / step + 0.75) * Math.sign(now - before);
  return (Math.round(before / step) + steps) * step;
}

const swallow = (event: Event) => event.stopPropagation();
