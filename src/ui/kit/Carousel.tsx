import { type Dispatch, type ReactNode, type SetStateAction, useCallback, useState } from "react";
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { Pager } from "./Pager";
import { SlidePicture } from "./slidePicture";
import { Touchable } from "./Touchable";
import { useLessMotion } from "./useLessMotion";
import { useTurns } from "./useTurns";

export interface CarouselProps extends Turning {
  bannerComponents?: ReactNode[];
  /** Pictures in place of components. */
  bannerImages?: ImageSourcePropType[];
  /** A tap on one of the pictures. */
  onPress?: (index: number) => void;
}

interface Turning {
  isAutoScroll?: boolean;
  /** Milliseconds from one slide to the next. */
  scrollInterval?: number;
  /** The first slide follows the last without a way back past all the others. */
  isSeamlessScroll?: boolean;
  /** Gives the height. */
  style?: StyleProp<ViewStyle>;
  /** A dot; its `marginBottom` is the distance of the row from the lower edge. */
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
}

/** Slides over a row of dots. They turn by themselves, but not under a finger or the keyboard's focus. */
export function Carousel({
  bannerImages,
  bannerComponents = [],
  onPress,
  ...turning
}: CarouselProps) {
  const pictures = bannerImages?.map((source, index) => (
    <Touchable
      key={String(index)}
      style={styles.picture}
      activeOpacity={1}
      label={`第${index + 1}张，共${bannerImages.length}张`}
      onPress={onPress && (() => onPress(index))}
    >
      <Image source={source} style={styles.picture} resizeMode="cover" />
    </Touchable>
  ));
  const slides = pictures ?? bannerComponents;
  return <Slides key={slides.length} slides={slides} {...turning} />;
}

function Slides({
  slides,
  isAutoScroll = true,
  scrollInterval = 1000,
  isSeamlessScroll = false,
  style,
  dotStyle,
  dotActiveStyle,
}: Turning & { slides: ReactNode[] }) {
  const count = slides.length;
  // A seamless carousel begins with a copy of its last slide and ends with one of its first.
  const copies = isSeamlessScroll && count > 1 ? 1 : 0;
  const pages = copies ? [slides[count - 1], ...slides, slides[0]] : slides;
  const slideOf = (page: number) => (page - copies + count) % count;

  const [{ page, isSliding }, setPosition] = useState({ page: copies, isSliding: false });
  const shown = slideOf(page);

  const [isHeld, setHeld] = useState(false);
  const [isFocused, setFocused] = useState(false);
  /** Under the mouse the slides stand still: a browser drops a click on what moves away. */
  const [isPointedAt, setPointedAt] = useState(false);
  const next = (shown + copies + 1) % pages.length;
  /** The pages whose picture is still on its way. */
  const [loading, setLoading] = useState<readonly number[]>([]);
  const isUsed = isHeld || isFocused || isPointedAt;
  const stands = useLessMotion() || isUsed || loading.includes(next);
  const view = useTurns({
    isOn: isAutoScroll && !stands && count > 1,
    turn: next,
    wait: scrollInterval,
    takeNext: () => setPosition({ page: next, isSliding: true }),
  });

  return (
    <View
      ref={view}
      style={style}
      onFocus={({ target }) => setFocused(isByKeyboard(target))}
      onBlur={() => setFocused(false)}
      onPointerEnter={({ nativeEvent }) => setPointedAt(nativeEvent.pointerType === "mouse")}
      onPointerLeave={() => setPointedAt(false)}
    >
      <Pager
        index={page}
        animated={isSliding}
        preload
        onHold={setHeld}
        // From a copy it jumps, unseen, to the slide itself.
        onRest={(at) => setPosition({ page: slideOf(at) + copies, isSliding: false })}
      >
        {pages.map((slide, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide may stand here twice
          <Slide key={position} page={position} setLoading={setLoading}>
            {slide}
          </Slide>
        ))}
      </Pager>
      {count > 1 ? (
        <View style={styles.dots} pointerEvents="none">
          {slides.map((_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: dots have nothing but their place
              key={index}
              style={[styles.dot, dotStyle, index === shown && [styles.active, dotActiveStyle]]}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

interface SlideProps {
  page: number;
  setLoading: Dispatch<SetStateAction<readonly number[]>>;
  children: ReactNode;
}

function Slide({ page, setLoading, children }: SlideProps) {
  // Always the same function, so that a turn doesn't draw the picture anew.
  const tell = useCallback(
    (isLoading: boolean) =>
      setLoading((known) => {
        const others = known.filter((other) => other !== page);
        return isLoading ? [...others, page] : others;
      }),
    [page, setLoading],
  );
  return (
    <View style={styles.slide}>
      <SlidePicture value={tell}>{children}</SlidePicture>
    </View>
  );
}

/** A browser gives the focus to whatever is tapped, too. */
const isByKeyboard = (target: unknown) => !isWeb() || (target as Element).matches(":focus-visible");

const styles = ScaledStyleSheet.create({
  slide: { flex: 1 },
  picture: { width: "100%", height: "100%" },
  dots: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "flex-end",
  },
  dot: {
    width: 6,
    height: 6,
    marginHorizontal: 3,
    marginBottom: 10,
    borderRadius: 3,
    backgroundColor: "rgba(255,255,255,0.5)",
  },
  active: { backgroundColor: "#fff" },
});
