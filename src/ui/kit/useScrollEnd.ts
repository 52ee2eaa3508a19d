import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Offset = NativeScrollEvent["contentOffset"];

/** Not every browser reports the end of a scroll, so on every platform a pause (ms) counts as the end. */
const PAUSE = 80;

interface Options {
  onEnd: (offset: Offset) => void;
  onMove?: (offset: Offset) => void;
  /** A finger or the mouse holds the view. */
  onHold?: (isHeld: boolean) => void;
}

/** The properties of a ScrollView that calls `onEnd` once it rests and nothing holds it. `hold` is for the mouse. */
export function useScrollEnd(options: Options) {
  const latest = useRef(options);
  latest.current = options;
  const scroll = useRef<{
    offset?: Offset;
    isHeld: boolean;
    timer?: ReturnType<typeof setTimeout>;
  }>({ isHeld: false }).current;
  useEffect(() => () => clearTimeout(scroll.timer), [scroll]);

  const wait = () => {
    clearTimeout(scroll.timer);
    const { isHeld, offset } = scroll;
    if (!isHeld && offset) scroll.timer = setTimeout(() => latest.current.onEnd(offset), PAUSE);
  };
  const hold = (isHeld: boolean) => {
    scroll.isHeld = isHeld;
    latest.current.onHold?.(isHeld);
    wait();
  };
  const [grasp, release] = [() => hold(true), () => hold(false)];
  const scrolling = {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
      // Copied, since a browser's event reads it anew each time.
      scroll.offset = { x: contentOffset.x, y: contentOffset.y };
      latest.current.onMove?.(scroll.offset);
      wait();
    },
    onTouchStart: grasp,
    onTouchEnd: release,
    onTouchCancel: release,
    onScrollBeginDrag: grasp,
    onScrollEndDrag: release,
  };
  return { scrolling, hold };
}
