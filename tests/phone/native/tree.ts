/*
 * Holds the views that the renderer commits, and tells the app where they stand. The renderer
 * makes and clones nodes through `manager`; completing a root swaps the tree and plans a round of
 * telling, which updates the layout and sends events for changed boxes. A question through
 * `measures` doesn't wait for that round but updates the layout itself. Clones keep their tag and
 * boxes are found by tag, so an old copy of a node still leads to its view's box.
 */
import { type Box, Layout } from "../layout/Layout.ts";
import type { Platform } from "./device.ts";
import type { Later } from "./engine.ts";

/** React's own record of a view. */
export interface Fiber {
  /** The component, for what isn't a view. */
  type: unknown;
  memoizedProps: Record<string, unknown> | null;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

export interface ViewNode {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  fiber: Fiber;
  /**
   * The fiber of the view it was appended to. Unset for a node that has only gone into a root's
   * set.
   */
  parent?: Fiber;
  children: ViewNode[];
}

type Dispatch = (target: Fiber, event: string, data: object) => void;
type Done = (...place: number[]) => void;
type Place = Pick<
  Box,
  "parent" | "x" | "y" | "left" | "top" | "width" | "height" | "scroll" | "children"
>;

/** Of a view that isn't there any more. */
const NOWHERE: Place = {
  x: 0,
  y: 0,
  left: 0,
  top: 0,
  width: 0,
  height: 0,
  scroll: { x: 0, y: 0 },
  children: [],
};

/** The native side's view tree, as React Native builds and questions it. */
export class ViewTree {
  root: ViewNode[] = [];
  /** Is told of each view that is new, or has another look or place. */
  onChange: (box: Box) => void = () => {};
  /**
   * Does nothing until the renderer registers its own, so events sent before that are lost.
   */
  protected dispatch: Dispatch = () => {};
  private readonly platform: Platform;
  private readonly places = new Layout();
  private readonly later: Later;
  private isTelling = false;

  constructor(platform: Platform, later: Later) {
    this.platform = platform;
    this.later = later;
  }

  /** What the renderer builds the tree with. */
  readonly manager = {
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 32,
    unstable_getCurrentEventPriority: () => 16,
    registerEventHandler: (dispatch: Dispatch) => {
      this.dispatch = dispatch;
    },
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: ViewNode["props"] | null,
      fiber: Fiber,
    ): ViewNode => ({ tag, name, props: props ?? {}, fiber, children: [] }),
    // The renderer appends the children anew. They need a fresh array, as pushing into the old one
    // would change the tree that is still on show.
    cloneNodeWithNewChildren: (node: ViewNode): ViewNode => ({ ...node, children: [] }),
    // Lays the new props over the old, so only changed ones need be given. The children array is
    // shared with the original.
    cloneNodeWithNewProps: (node: ViewNode, props: object): ViewNode => ({
      ...node,
      props: { ...node.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, props: object): ViewNode => ({
      ...node,
      props: { ...node.props, ...props },
      children: [],
    }),
    appendChild(parent: ViewNode, child: ViewNode) {
      parent.children.push(child);
      child.parent = parent.fiber;
    },
    createChildSet: (): ViewNode[] => [],
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot: (_root: number, children: ViewNode[]) => {
      this.root = children;
      this.tell();
    },
    setIsJSResponder() {},
    dispatchCommand: (view: ViewNode, command: string, given: never[] = []) => {
      if (command === "scrollTo") this.scroll(view, ...given);
      // `scroll` cuts 1e6 back to the end of the content. What the command is given then falls to
      // isAnimated, whereas scrollTo brings x and y first.
      if (command === "scrollToEnd") this.scroll(view, 1e6, 1e6, ...given);
    },
    sendAccessibilityEvent() {},
  };

  /** What the app asks about the tree. */
  readonly measures = {
    measure: (view: ViewNode, done: Done) => {
      const { x, y, width, height, left, top } = this.boxOf(view);
      done(x, y, width, height, left, top);
    },
    measureInWindow: (view: ViewNode, done: Done) => done(...this.frame(view)),
    // As if nothing between the two had been scrolled.
    measureLayout: (view: ViewNode, other: ViewNode, onFail: () => void, done: Done) => {
      const [{ width, height }, end] = [this.boxOf(view), this.boxOf(other)];
      let [x, y] = [0, 0];
      let box: Place | undefined = this.boxOf(view);
      // Adds up offsets from parent to parent: 20 down in a box that is 100 down in the other view
      // makes 120. Parents run out if the other view isn't above this one, or if only one of the
      // two still exists.
      for (; box && box !== end; box = box.parent) [x, y] = [x + box.x, y + box.y];
      if (box) done(x, y, width, height);
      else onFail();
    },
    getBoundingClientRect: (view: ViewNode) => this.frame(view),
    getInnerSize: (view: ViewNode): [width: number, height: number] => {
      const { width, height } = this.boxOf(view);
      return [width, height];
    },
    getScrollSize: (view: ViewNode): [width: number, height: number] => {
      // The last child is taken for the content, as in `scroll`. Without children the content has
      // no size.
      const { width, height } = this.boxOf(view).children.at(-1) ?? NOWHERE;
      return [width, height];
    },
    getScrollPosition: (view: ViewNode) => {
      const { x, y } = this.boxOf(view).scroll;
      return [x, y];
    },
    getChildNodes: () => [],
    getParentNode: ({ parent }: ViewNode) => parent,
    isConnected: () => true,
    setNativeProps: (view: ViewNode, props: object) => {
      Object.assign(view.props, props);
      // The node is changed in place and not cloned, so the layout has to be told which one it is.
      this.places.restyle(view);
      this.tell();
    },
  };

  /** Where everything stands now. */
  layout(): Layout {
    this.places.update(this.root);
    return this.places;
  }

  private boxOf({ tag }: ViewNode): Place {
    return this.layout().boxes.get(tag) ?? NOWHERE;
  }

  protected frame(view: ViewNode): [left: number, top: number, width: number, height: number] {
    const { left, top, width, height } = this.boxOf(view);
    return [left, top, width, height];
  }

  send({ fiber, tag }: ViewNode, event: string, data: object): void {
    this.dispatch(fiber, event, { ...data, target: tag });
  }

  /** Tells the app what stands elsewhere than before. */
  private tell(): void {
    if (this.isTelling) return;
    this.isTelling = true;
    this.later(() => {
      // Cleared before any event goes out, so that a change the app makes in answer plans another
      // round. All commits made before this moment share this one.
      this.isTelling = false;
      this.places.update(this.root);
      for (const box of this.places.takeChanged()) {
        const { view, x, y, width, height, told } = box;
        // Place and size as one string, such as "0,44,375,768". A new box has none yet and so
        // counts as moved, while one that only looks different gets no topLayout.
        box.told = [x, y, width, height].join();
        if (view.props.onLayout && box.told !== told)
          this.send(view, "topLayout", { layout: { x, y, width, height } });
        // Android tells of the offset at which a list begins.
        if (view.props.contentOffset && !told && this.platform === "android") this.tellScroll(view);
        this.onChange(box);
      }
    });
  }

  protected scroll(view: ViewNode, x = 0, y = 0, isAnimated = false): void {
    const { width, height, scroll, children } = this.boxOf(view);
    const content = children.at(-1) ?? NOWHERE;
    // With 2000 of content in a list 800 high, y ends between 0 and 1200. Content shorter than the
    // list leaves it at 0.
    const next = {
      x: Math.max(0, Math.min(x, content.width - width)),
      y: Math.max(0, Math.min(y, content.height - height)),
    };
    // A view that is gone ends here too: its sizes are 0, so `next` is 0, 0 and the shared NOWHERE
    // is never written to.
    if (next.x === scroll.x && next.y === scroll.y) return;
    Object.assign(scroll, next);
    this.tellScroll(view, isAnimated);
  }

  /** The app hears of it a moment later, with the offset of now. */
  private tellScroll(view: ViewNode, isAnimated = false): void {
    const { width, height, scroll, children } = this.boxOf(view);
    const content = children.at(-1) ?? NOWHERE;
    const event = {
      contentOffset: { ...scroll },
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
    };
    this.later(() => {
      this.send(view, "topScroll", event);
      // The offset has jumped to its goal at once even when animated, so the end follows directly
      // on the one scroll event.
      if (isAnimated) this.send(view, "topMomentumScrollEnd", event);
    });
  }
}
