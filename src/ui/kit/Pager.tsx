import {
  Children,
  createContext,
  type ReactNode,
  use,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { useMouseScroll } from "./useMouseScroll";
import { useScrollEnd } from "./useScrollEnd";

export interface PagerProps {
  /** The pages. */
  children: ReactNode;
  /** The page on show. */
  index: number;
  /** The pager has come to rest on a page, after a swipe or a slide of its own. */
  onRest: (index: number) => void;
  /** A finger or the mouse holds the pages. */
  onHold?: (isHeld: boolean) => void;
  swipeable?: boolean;
  /** Whether a change of `index` slides. */
  animated?: boolean;
  /** Draws the neighbours ahead of the swipe that shows them. */
  preload?: boolean;
  /** Pages that take much memory don't stay once others are on show. */
  forgets?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** False inside of a page that isn't on show. */
export const OnShowContext = createContext(true);

/** Pages side by side, as wide as the pager. A page is drawn once it comes into view, and stays. */
export function Pager({
  children,
  index,
  onRest,
  onHold,
  swipeable = true,
  animated = true,
  preload = false,
  forgets = false,
  style,
}: PagerProps) {
  const pages = Children.toArray(children);
  const isOnShow = use(OnShowContext);
  const view = useRef<ScrollViewInstance>(null);
  const windowWidth = useWindowDimensions().width;
  const [ownWidth, setOwnWidth] = useState(0);
  const width = ownWidth || windowWidth;
  // Never changed: a phone jumps to each new `contentOffset`.
  const [opening] = useState({ x: index * width, y: 0 });

  const [drawn, setDrawn] = useState([index]);
  const draw = (...shown: number[]) =>
    setDrawn((known) => {
      const added = shown.filter((page) => !known.includes(page));
      return added.length ? [...known, ...added] : known;
    });
  if (!drawn.includes(index)) draw(index);
  /** The page that was on show last. While it slides away it can still be pressed. */
  const [rested, setRested] = useState(index);

  /** Where the pager stands, and where it slides to on its own. */
  const at = useRef({ page: -1, width: 0, isSliding: false }).current;
  useLayoutEffect(() => {
    if (at.page === index && at.width === width) return;
    const slides = animated && at.width === width;
    Object.assign(at, { page: index, width, isSliding: slides });
    view.current?.scrollTo({ x: index * width, animated: slides });
  }, [index, width, animated, at]);

  useLayoutEffect(() => {
    // Back to the page's place: two fingers on a picture may have moved it a little before they enlarge the picture.
    if (!swipeable) view.current?.scrollTo({ x: at.page * width, animated: false });
  }, [swipeable]);

  const { scrolling, hold } = useScrollEnd({
    onHold,
    onEnd({ x }) {
      at.isSliding = false;
      at.page = Math.min(Math.max(Math.round(x / width), 0), pages.length - 1);
      setRested(at.page);
      if (forgets) setDrawn([at.page]);
      onRest(at.page);
    },
    onMove({ x }) {
      // The pages that it only slides past needn't be drawn.
      if (!at.isSliding) draw(Math.floor(x / width), Math.ceil(x / width));
    },
  });
  useMouseScroll(view, width, swipeable, hold);

  const isDrawn = (page: number) =>
    drawn.includes(page) || (preload && Math.abs(page - index) === 1);
  return (
    <ScrollView
      ref={view}
      horizontal
      // On Android a swipe would otherwise turn a pager that stands around this one.
      nestedScrollEnabled
      pagingEnabled={!isWeb()}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEnabled={swipeable}
      contentOffset={opening}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
      style={[styles.pager, style]}
      {...scrolling}
    >
      {pages.map((page, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
          key={position}
          style={[styles.page, { width }]}
          aria-hidden={position !== index}
          {...(isWeb() && { inert: position !== index && position !== rested })}
        >
          <OnShowContext value={isOnShow && position === index}>
            {isDrawn(position) ? page : null}
          </OnShowContext>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  pager: { flex: 1, web: { scrollSnapType: "x mandatory" } },
  page: { web: { scrollSnapAlign: "start" } },
});
