import { type ReactNode, useEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View, type ViewInstance } from "react-native";
import { globalColors } from "../../core/style/colors";
import type { PullToRefreshProps } from "./PullToRefresh";

/**
 * The `refreshControl` of a scroll view in the browser, which has none of its own. A finger pulls the indicator down
 * from the top of the page; a mouse wheel or touchpad does when it turns on beyond the top.
 */

/** How far the indicator must come down for a refresh. */
const ENOUGH = 64;

interface Props extends PullToRefreshProps {
  children?: ReactNode;
}

export function PullToRefresh({ refreshing, onRefresh, children }: Props) {
  const frame = useRef<ViewInstance>(null);
  const [distance, setDistance] = useState(0);
  const latest = useRef({ refreshing, onRefresh });
  latest.current = { refreshing, onRefresh };

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const gone = new AbortController();
    const release = (pulled: number) => {
      setDistance(0);
      if (pulled >= ENOUGH && !latest.current.refreshing) latest.current.onRefresh();
    };
    followFinger(element, gone.signal, setDistance, release);
    followWheel(element, gone.signal, setDistance, release);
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
          <ActivityIndicator size="small" color={globalColors.mainColor} />
        </View>
      ) : null}
    </View>
  );
}

type Report = (distance: number) => void;

function followFinger(element: HTMLElement, signal: AbortSignal, pull: Report, release: Report) {
  let start: Touch | undefined;
  let distance = 0;

  element.addEventListener(
    "touchstart",
    ({ touches, target }) => {
      start = touches.length === 1 && isAtTop(target) ? touches[0] : undefined;
      distance = 0;
    },
    { signal, passive: true },
  );
  element.addEventListener(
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
        distance = Math.max(1, down / 2);
        pull(distance);
      }
    },
    { signal, passive: false },
  );
  const end = ({ type }: TouchEvent) => {
    if (distance > 0) release(type === "touchend" ? distance : 0);
    distance = 0;
  };
  element.addEventListener("touchend", end, { signal });
  element.addEventListener("touchcancel", end, { signal });
}

/** Turns that follow each other this closely (ms) are one movement. */
const PAUSE = 300;

function followWheel(element: HTMLElement, signal: AbortSignal, pull: Report, release: Report) {
  let distance = 0;
  let isPull = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const end = () => {
    timer = undefined;
    if (isPull) release(distance);
    distance = 0;
  };
  element.addEventListener(
    "wheel",
    ({ deltaY, target }) => {
      // The rest of a movement that has just brought the page to its top isn't meant as a pull.
      if (timer === undefined) isPull = deltaY < 0 && isAtTop(target);
      clearTimeout(timer);
      timer = setTimeout(end, PAUSE);
      if (!isPull) return;
      distance = Math.max(0, distance - deltaY / 3);
      pull(distance);
    },
    { signal, passive: true },
  );
  signal.addEventListener("abort", () => clearTimeout(timer));
}

/** A list may lie in a page that scrolls, and hold things that scroll. */
function isAtTop(target: EventTarget | null): boolean {
  for (let node = target as Element | null; node; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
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
