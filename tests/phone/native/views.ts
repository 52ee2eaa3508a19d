import { createHash } from "node:crypto";
import { type Fiber, type ViewNode, ViewTree } from "./tree.ts";

export interface Button {
  name: string;
  /** What it does, by the code of it and of the components around it, which all buttons of a kind share. */
  action: string;
  press(): void;
}

export const isButton = ({ props }: ViewNode) =>
  /^(button|checkbox|link|radio|switch|tab)$/.test(String(props.role));

/** What a learner sees of the views, and does with them. */
export class Views extends ViewTree {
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
      .filter(isButton)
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
    const isNamed = (view: ViewNode) =>
      view.props.accessibilityLabel === name || (view.name === "RCTText" && textOf(view) === name);
    this.touch(this.find(isNamed, name));
  }

  type(placeholder: string, text: string): void {
    const field = this.find(({ props }) => props.placeholder === placeholder, placeholder);
    this.send(field, "topChange", { text, eventCount: 1 });
  }

  /** Goes to the foot of the page, which is its largest list. */
  scrollToEnd(): void {
    const { getInnerSize, getScrollSize } = this.measures;
    const areaOf = (view: ViewNode) => getInnerSize(view)[0] * getInnerSize(view)[1];
    const [page] = this.visible()
      .filter(({ name }) => name === "RCTScrollView")
      .filter((view) => getScrollSize(view)[1] > getInnerSize(view)[1])
      .sort((one, other) => areaOf(other) - areaOf(one));
    if (!page) throw new Error("Nothing can be scrolled");
    this.scroll(page, 0, getScrollSize(page)[1]);
  }

  /** Scrolls to a view that its list hides. */
  private reveal(view: ViewNode): void {
    const box = this.layout().boxes.get(view.tag);
    let list = box?.parent;
    while (list && list.view.name !== "RCTScrollView") list = list.parent;
    if (!box || !list) return;
    const middle = box.top + box.height / 2 - list.top;
    if (middle >= 0 && middle <= list.height) return;
    const { x, y } = list.scroll;
    this.scroll(list.view, x, y + middle - list.height / 2);
  }

  /** A finger touches the middle of a view. */
  private touch(view: ViewNode): void {
    this.reveal(view);
    const [left, top, width, height] = this.frame(view);
    const place = { pageX: left + width / 2, pageY: top + height / 2 };
    const touch = { identifier: 0, target: view.tag, timestamp: 1, ...place };
    const event = { ...touch, changedTouches: [touch] };
    this.send(view, "topTouchStart", { ...event, touches: [touch] });
    this.send(view, "topTouchEnd", { ...event, touches: [] });
  }

  private find(fits: (view: ViewNode) => boolean, what: string): ViewNode {
    const found = this.visible().findLast(fits);
    if (!found) throw new Error(`There is no "${what}" in: ${this.texts().join(" ")}`);
    return found;
  }
}

/** As a screen reader sees it. */
export const isShown = ({ props }: ViewNode) =>
  props.activityState !== 0 &&
  props.display !== "none" &&
  !props.accessibilityElementsHidden &&
  props.importantForAccessibility !== "no-hide-descendants";

export function textOf({ name, props, children }: ViewNode): string {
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
