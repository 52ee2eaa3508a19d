import { makeObservable, observable, runInAction } from "mobx";
import { Animated } from "react-native";
import { HEADER_HEIGHT } from "./sizes";

export const POSITIONS = { OPEN: "open", CLOSED: "closed" } as const;
export type Position = (typeof POSITIONS)[keyof typeof POSITIONS];

export interface FoldInputs {
  openHeight: number;
  closedHeight: number;
  horizontal: boolean;
  /** Keeps the calendar open. */
  disablePan: boolean;
  onCalendarToggled?: (isOpen: boolean) => void;
  /** True while a finger may be dragging the calendar, false soon after. */
  onCalendarGesture?: (isGesture: boolean) => void;
}

/** How long (ms) after a drag `onCalendarGesture` reports its end. */
const PAUSE = 500;

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high);

/** Folds the calendar from a month to a week and back. A drag writes straight to the views, nothing is drawn anew. */
export class Fold {
  position: Position;
  readonly height: Animated.Value;
  readonly weekOpacity: Animated.Value;
  /** Of the header that covers a vertical list while it is closed. */
  readonly headerTop: Animated.Value;

  /** Where the calendar stands, or where it springs to. */
  restingHeight: number;
  private draggedHeight: number;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    position: Position,
    public inputs: FoldInputs,
  ) {
    const isOpen = position === POSITIONS.OPEN;
    this.position = position;
    this.restingHeight = isOpen ? inputs.openHeight : inputs.closedHeight;
    this.draggedHeight = this.restingHeight;
    this.height = new Animated.Value(this.restingHeight);
    this.weekOpacity = new Animated.Value(isOpen ? 0 : 1);
    this.headerTop = new Animated.Value(isOpen ? -HEADER_HEIGHT : 0);
    makeObservable(this, { position: observable });
  }

  get isOpen(): boolean {
    return this.position === POSITIONS.OPEN;
  }

  /** Whether a finger that has moved so far drags the calendar. */
  takesDrag(distance: number): boolean {
    this.tellGesture(true);
    if (this.isOpen && !this.inputs.horizontal) return false;
    if (!this.isOpen && distance < 0) return false;
    return Math.abs(distance) > 4;
  }

  startDrag(): void {
    this.height.stopAnimation((height) => {
      this.restingHeight = height;
      this.draggedHeight = height;
    });
  }

  /** The distance is counted from the start of the drag, downwards. */
  drag(distance: number): void {
    const { disablePan, openHeight, closedHeight, horizontal } = this.inputs;
    if (disablePan || (this.restingHeight >= openHeight && distance > 0)) {
      this.tellGesture(false);
      return;
    }
    this.draggedHeight = Math.max(closedHeight, this.restingHeight + distance);
    this.height.setValue(this.draggedHeight);
    if (!horizontal) this.headerTop.setValue(between(-HEADER_HEIGHT, -distance, 0));
    else if (!this.isOpen) this.weekOpacity.setValue(between(0, 1 - distance / 100, 1));
  }

  endDrag(): void {
    this.restingHeight = this.draggedHeight;
    this.bounceToPosition();
  }

  /** Springs to the height given, or else to that of the nearer position. */
  bounceToPosition(target?: number): void {
    const { disablePan, openHeight, closedHeight } = this.inputs;
    // Opening takes less than half the way.
    const threshold = openHeight / 1.75;
    const isNearOpen = disablePan || this.restingHeight >= threshold;
    const height = target ?? (isNearOpen ? openHeight : closedHeight);
    this.settle(height);
    this.spring(this.height, height, 15, 5);
    this.spring(this.headerTop, this.isOpen ? -HEADER_HEIGHT : 0, 1.5, 1);
    Animated.timing(this.weekOpacity, {
      toValue: this.isOpen ? 0 : 1,
      duration: 150,
      useNativeDriver: false,
    }).start();
    this.inputs.onCalendarToggled?.(disablePan || height >= threshold);
    this.tellGesture(false);
  }

  /** Folds or unfolds by a press, for learners who can't drag. */
  toggle(): void {
    const { openHeight, closedHeight } = this.inputs;
    this.bounceToPosition(this.isOpen ? closedHeight : openHeight);
  }

  /** Takes the position that a height belongs to, at once. */
  resetPosition(height: number): void {
    const { openHeight, closedHeight } = this.inputs;
    this.settle(height <= closedHeight + 20 ? closedHeight : openHeight);
    this.height.setValue(this.restingHeight);
    this.headerTop.setValue(this.isOpen ? -HEADER_HEIGHT : 0);
    this.weekOpacity.setValue(this.isOpen ? 0 : 1);
  }

  /** The calendar leaves the screen, perhaps only for a while: it comes to rest at once. */
  rest(): void {
    this.resetPosition(this.restingHeight);
    clearTimeout(this.timer);
    this.inputs.onCalendarGesture?.(false);
  }

  private settle(height: number): void {
    this.restingHeight = height;
    runInAction(() => {
      this.position = height === this.inputs.closedHeight ? POSITIONS.CLOSED : POSITIONS.OPEN;
    });
  }

  private spring(value: Animated.Value, toValue: number, speed: number, bounciness: number): void {
    Animated.spring(value, { toValue, speed, bounciness, useNativeDriver: false }).start();
  }

  private tellGesture(isGesture: boolean): void {
    clearTimeout(this.timer);
    const { onCalendarGesture } = this.inputs;
    if (isGesture) onCalendarGesture?.(true);
    else if (onCalendarGesture) this.timer = setTimeout(() => onCalendarGesture(false), PAUSE);
  }
}
