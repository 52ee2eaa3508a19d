/*
 * Turns touches, mouse events and trackpad wheels into calls of `useZoom`, which holds the scale
 * and the offset. The listeners are attached to the frame directly, once for each mount, and reach
 * the newest callbacks and `isZoomed` through the `controls` ref. `followFingers` and
 * `followMouse` keep their own small state between events, and one abort signal ends both.
 */
import { useEffect, useRef } from "react";
import { Animated } from "react-native";
import { Picture } from "./Picture";
import { type Point, useZoom } from "./useZoom";
import type { ZoomPictureProps } from "./ZoomPicture";

/** How long a click waits for a second one. */
const CLICK_DELAY = 250;

interface Controls extends Pick<ReturnType<typeof useZoom>, "moveBy" | "zoomBy" | "toggle"> {
  isZoomed: boolean;
  onTap: () => void;
}

/** In a browser fingers, the mouse and a trackpad enlarge and move it. */
export function ZoomPicture({ url, onTap, isShown, isZoomed, onZoom }: ZoomPictureProps) {
  const zoom = useZoom(isShown, onZoom);
  const frame = useRef<HTMLDivElement>(null);
  const controls = useRef<Controls>({ ...zoom, isZoomed, onTap });
  // Renewed at each render, because the listeners outlive it: with the first render's values they
  // would go on reading an old `isZoomed` and calling an old `onTap`.
  controls.current = { ...zoom, isZoomed, onTap };

  useEffect(() => {
    const listeners = new AbortController();
    if (frame.current) {
      followFingers(frame.current, controls, listeners.signal);
      followMouse(frame.current, controls, listeners.signal);
    }
    return () => listeners.abort();
  }, []);

  return (
    <div ref={frame} style={{ display: "flex", flex: 1, touchAction: isZoomed ? "none" : "pan-x" }}>
      <Animated.View style={zoom.style}>
        <Picture url={url} />
      </Animated.View>
    </div>
  );
}

type Current = { current: Controls };

function followFingers(frame: HTMLElement, controls: Current, signal: AbortSignal): void {
  // The last reading of the fingers. Each move passes on only the difference from it.
  let before = fingers([]);
  const start = ({ touches }: TouchEvent) => {
    before = fingers(touches);
  };
  const move = (event: TouchEvent) => {
    // One finger turns the page while the picture isn't enlarged.
    if (!event.cancelable || (event.touches.length === 1 && !controls.current.isZoomed)) return;
    event.preventDefault();
    const now = fingers(event.touches);
    // The picture first follows the middle of the fingers, then grows around that new middle.
    controls.current.moveBy({ x: now.x - before.x, y: now.y - before.y });
    // With one finger the distance is 0, so nothing is divided by it. Fingers that go from 100 to
    // 150 apart give a factor of 1.5.
    if (before.distance) controls.current.zoomBy(now.distance / before.distance, now);
    before = now;
  };
  frame.addEventListener("touchstart", start, { signal });
  // A lifted finger shifts the middle to the one that stays. Without a new reading the next move
  // would make the picture jump by that shift.
  frame.addEventListener("touchend", start, { signal });
  frame.addEventListener("touchmove", move, { signal, passive: false });
}

/** The middle between the first two fingers, and their distance. */
function fingers([one, two]: Iterable<Touch>): Point & { distance: number } {
  if (!one) return { x: 0, y: 0, distance: 0 };
  const other = two ?? one;
  return {
    x: (one.clientX + other.clientX) / 2,
    y: (one.clientY + other.clientY) / 2,
    distance: Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY),
  };
}

function followMouse(frame: HTMLElement, controls: Current, signal: AbortSignal): void {
  let isDragged = false;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  // A tap that still waits when the picture goes away must not call `onTap` afterwards.
  signal.addEventListener("abort", () => clearTimeout(waiting));

  const down = () => {
    isDragged = false;
  };
  const move = ({ buttons, movementX, movementY }: MouseEvent) => {
    // `buttons` is 1 while the main button alone is held, so plain hovering moves nothing.
    if (buttons !== 1 || !controls.current.isZoomed) return;
    isDragged = true;
    controls.current.moveBy({ x: movementX, y: movementY });
  };
  const click = ({ clientX, clientY }: MouseEvent) => {
    // The browser sends a click after a drag too; it must not count as a tap.
    if (isDragged) return;
    const isSecond = waiting !== undefined;
    clearTimeout(waiting);
    waiting = undefined;
    if (isSecond) controls.current.toggle({ x: clientX, y: clientY });
    else waiting = setTimeout(() => controls.current.onTap(), CLICK_DELAY);
  };
  const wheel = (event: WheelEvent) => {
    // Browsers report two fingers on a trackpad as a wheel with the Ctrl key.
    if (!event.ctrlKey) return;
    event.preventDefault();
    // The exponent makes equal steps there and back cancel out: a `deltaY` of -100 enlarges about
    // 2.72 times, and 100 shrinks by the same factor.
    controls.current.zoomBy(Math.exp(-event.deltaY / 100), { x: event.clientX, y: event.clientY });
  };
  frame.addEventListener("mousedown", down, { signal });
  frame.addEventListener("mousemove", move, { signal });
  frame.addEventListener("click", click, { signal });
  // `preventDefault` has an effect only in a listener that isn't passive; without it the browser
  // would enlarge the whole page.
  frame.addEventListener("wheel", wheel, { signal, passive: false });
}
