import {
  createContext,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type ViewInstance,
} from "react-native";

/** How far a page has scrolled, for what in it is drawn only near the screen. */
export class PagePlace {
  private y = 0;
  private readonly followers = new Set<() => void>();

  constructor(private readonly findView: () => ScrollViewInstance | null | undefined) {}

  /** Calls back whenever the page or its content has moved. */
  follow(follower: () => void): () => void {
    this.followers.add(follower);
    return () => void this.followers.delete(follower);
  }

  readonly moved = (): void => {
    for (const follower of this.followers) follower();
  };

  scrolled({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    this.y = nativeEvent.contentOffset.y;
    this.moved();
  }

  /** How much of a view lies above the screen; negative below the top, and none while the page isn't drawn. */
  hiddenPart(view: ViewInstance): number | undefined {
    const content = this.findView()?.getInnerViewRef() as ViewInstance | null | undefined;
    // While a finger moves the page, phones tell the places of views as they were before. Between each other they hold.
    const { top, width } = view.getBoundingClientRect();
    return content && width > 0 ? this.y - (top - content.getBoundingClientRect().top) : undefined;
  }
}

export const PagePlaceContext = createContext<PagePlace | undefined>(undefined);

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

/** A page that scrolls as a whole, also one with long lists among other things (`PageRows`). */
export function PageScroll({ ref, onScroll, onContentSizeChange, ...props }: Props) {
  const view = useRef<ScrollViewInstance>(null);
  const [place] = useState(() => new PagePlace(() => view.current));
  useImperativeHandle(ref, () => view.current as ScrollViewInstance, []);
  return (
    <PagePlaceContext value={place}>
      <ScrollView
        scrollEventThrottle={16}
        {...props}
        ref={view}
        onScroll={(event) => {
          onScroll?.(event);
          place.scrolled(event);
        }}
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          place.moved();
        }}
      />
    </PagePlaceContext>
  );
}
