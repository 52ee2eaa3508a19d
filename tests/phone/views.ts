import { createHash } from "node:crypto";

/** The native side's view tree, as React Native builds and questions it. Nothing is laid out: all views are alike. */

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
  parent?: Fiber;
  children: ViewNode[];
}

type Dispatch = (target: Fiber, event: string, data: object) => void;

export interface Button {
  name: string;
  /** What it does, by the code of it and of the components around it, which all buttons of a kind share. */
  action: string;
  press(): void;
}

const PRESSED = ["button", "checkbox", "link", "radio", "switch", "tab"];

const WIDTH = 375;
const HEIGHT = 100;

export class Views {
  root: ViewNode[] = [];
  private dispatch: Dispatch = () => {};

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
    cloneNodeWithNewChildren: (node: ViewNode): ViewNode => ({ ...node, children: [] }),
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
    },
    setIsJSResponder() {},
    dispatchCommand() {},
    sendAccessibilityEvent() {},
  };

  /** What the app asks about the tree. */
  readonly measures = {
    measure: (_: ViewNode, done: (...box: number[]) => void) => done(0, 0, WIDTH, HEIGHT, 0, 0),
    measureInWindow: (_: ViewNode, done: (...box: number[]) => void) => done(0, 0, WIDTH, HEIGHT),
    measureLayout: (_: ViewNode, _in: ViewNode, _no: unknown, done: (...box: number[]) => void) =>
      done(0, 0, WIDTH, HEIGHT),
    getBoundingClientRect: () => [0, 0, WIDTH, HEIGHT],
    getInnerSize: () => [WIDTH, HEIGHT],
    getScrollSize: () => [WIDTH, HEIGHT],
    getScrollPosition: () => [0, 0],
    getChildNodes: () => [],
    getParentNode: ({ parent }: ViewNode) => parent,
    isConnected: () => true,
  };

  /** The views that nothing hides: no other screen and no other tab. */
  private visible(views = this.root): ViewNode[] {
    return views.filter(isShown).flatMap((view) => [view, ...this.visible(view.children)]);
  }

  /** Everything that can be read, piece by piece. */
  texts(): string[] {
    return this.visible()
      .filter(({ name }) => name === "RCTText")
      .map(textOf);
  }

  /** Whether there is anything to look at. */
  isDrawn(): boolean {
    return this.visible().some(({ name }) => /RawText|Image|Input|Web|Svg/.test(name));
  }

  /** What can be pressed now. */
  buttons(): Button[] {
    return this.visible()
      .filter(({ props }) => PRESSED.includes(String(props.role)))
      .map((view) => ({
        name: String(view.props.accessibilityLabel ?? textOf(view)),
        action: actionOf(view.fiber),
        press: () => this.touch(view),
      }));
  }

  /** Whether something is said to be loading. */
  isWaiting(): boolean {
    const isLoading = (text: unknown) => /加载中/.test(String(text));
    return this.visible().some(
      ({ props }) => isLoading(props.accessibilityLabel) || isLoading(props.text),
    );
  }

  dialogs(): string[] {
    return this.visible()
      .filter(({ props }) => /dialog/.test(String(props.role)))
      .map((view) => `[${view.props.accessibilityLabel || ""} ${textOf(view)}]`);
  }

  press(name: string): void {
    const isNamed = (view: ViewNode) => view.name === "RCTText" && textOf(view) === name;
    this.touch(this.find(isNamed, name));
  }

  type(placeholder: string, text: string): void {
    const field = this.find(({ props }) => props.placeholder === placeholder, placeholder);
    this.dispatch(field.fiber, "topChange", { text, eventCount: 1, target: field.tag });
  }

  private touch({ fiber, tag }: ViewNode): void {
    const touch = { identifier: 0, target: tag, pageX: 1, pageY: 1, timestamp: 1 };
    const event = { ...touch, changedTouches: [touch] };
    this.dispatch(fiber, "topTouchStart", { ...event, touches: [touch] });
    this.dispatch(fiber, "topTouchEnd", { ...event, touches: [] });
  }

  private find(fits: (view: ViewNode) => boolean, what: string): ViewNode {
    const found = this.visible().findLast(fits);
    if (!found) throw new Error(`There is no "${what}" in: ${this.texts().join(" ")}`);
    return found;
  }
}

/** As a screen reader sees it. */
const isShown = ({ props }: ViewNode) =>
  props.activityState !== 0 &&
  props.display !== "none" &&
  !props.accessibilityElementsHidden &&
  props.importantForAccessibility !== "no-hide-descendants";

function textOf({ name, props, children }: ViewNode): string {
  return name === "RCTRawText" ? String(props.text) : children.map(textOf).join("");
}

function actionOf(button: Fiber): string {
  const parts: string[] = [];
  for (let fiber = button.return; fiber && parts.length < 16; fiber = fiber.return) {
    if (typeof fiber.type === "function")
      parts.push(String(fiber.type), String(fiber.memoizedProps?.onPress));
  }
  return createHash("md5").update(parts.join()).digest("hex");
}
