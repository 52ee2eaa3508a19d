import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { Spinner } from "../kit/Spinner";
import type { PullToRefreshProps } from "./PullToRefresh";

/** How far the indicator must come down for a refresh. */
const ENOUGH = 64;

interface Props extends PullToRefreshProps {
  children?: ReactNode;
}

/** The `refreshControl` of a scroll view in the browser, which has none of its own. */
export function PullToRefresh({ refreshing, onRefresh, children }: Props) {
  const frame = useRef<ViewInstance>(null);
  const [distance, setDistance] = useState(0);
  const latest = useRef({ refreshing, onRefresh });
  latest.current = { refreshing, onRefresh };

  useEffect(() => {
    const gone = new AbortController();
    followFinger(frame.current as unknown as HTMLElement, gone.signal, setDistance, () => {
      if (!latest.current.refreshing) latest.current.onRefresh();
    });
    return () => gone.abort();
  }, []);

  const top = refreshing ? ENOUGH : Math.min(distance, ENOUGH * 1.5);
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      {top > 0 ? (
        <View
          style={[
            styles.indicator,
            { opacity: Math.min(1, top / ENOUGH), transform: [{ translateY: top }] },
          ]}
        >
          <Spinner size="small" />
        </View>
      ) : null}
    </View>
  );
}

/** Tells how far a finger pulls the page down, and when it lets go far enough. */
function followFinger(
  page: HTMLElement,
  signal: AbortSignal,
  onMove: (distance: number) => void,
  onPulled: () => void,
) {
  let start: Touch | undefined;
  let distance = 0;
  const moveTo = (next: number) => {
    distance = next;
    onMove(next);
  };

  page.addEventListener(
    "touchstart",
    ({ touches, target }) => {
      start = touches.length === 1 && isAtTop(target) ? touches[0] : undefined;
      moveTo(0);
    },
    { signal, passive: true },
  );
  page.addEventListener(
    "touchmove",
    (event) => {
      const touch = event.touches[0];
      if (!start || !touch || event.defaultPrevented) return;
      const down = touch.clientY - start.clientY;
      const aside = Math.abs(touch.clientX - start.clientX);
      // What begins in another direction scrolls the page, or something on it.
      if (distance === 0 && down <= aside) start = undefined;
      else {
        event.preventDefault();
        moveTo(Math.max(1, down / 2));
      }
    },
    { signal, passive: false },
  );
  page.addEventListener(
    "touchend",
    () => {
      const isEnough = distance >= ENOUGH;
      moveTo(0);
      if (isEnough) onPulled();
    },
    { signal },
  );
  page.addEventListener("touchcancel", () => moveTo(0), { signal });
}

/** A list may lie in a page that scrolls, and hold things that scroll. */
function isAtTop(target: EventTarget | null): boolean {
  for (let node = target as Element | null; node; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  indicator: {
    position: "absolute",
    top: -44,
    alignSelf: "center",
    width: 36,
    height: 36,
    borderRadius: 18,
    justifyContent: "center",
    backgroundColor: "#fff",
    boxShadow: "0 1px 6px rgba(0,0,0,0.2)",
    pointerEvents: "none",
  },
});
