import { Dimensions, type LayoutRectangle } from "react-native";
import { adapterSize } from "../../core/style/ScaledStyleSheet";

export type Placement = "top" | "bottom" | "left" | "right";

interface Point {
  left: number;
  top: number;
}

/** A bubble that would reach beyond the screen's end stands above its trigger instead of below it. */
export function sideWithRoom(
  placement: Placement,
  trigger: LayoutRectangle,
  height: number,
  end: number,
): Placement {
  const foot = trigger.y + trigger.height + adapterSize(7) + height;
  return placement === "bottom" && foot > end ? "top" : placement;
}

/** Where a bubble stands on the screen, and where in the bubble the triangle that points at its trigger. */
export function getPlacement(
  placement: Placement,
  trigger: LayoutRectangle,
  { width, height }: Pick<LayoutRectangle, "width" | "height">,
  horizontalMargin = 5,
): { bubble: Point; triangle: Point } {
  const { x, y } = trigger;
  const [middle, centre] = [x + trigger.width / 2, y + trigger.height / 2];

  if (placement === "left" || placement === "right") {
    const isRight = placement === "right";
    return {
      bubble: {
        left: isRight ? x + trigger.width + adapterSize(5) : x - width - adapterSize(10),
        top: centre - height / 2,
      },
      triangle: {
        left: isRight ? -adapterSize(5) : width - adapterSize(5),
        top: height / 2 - adapterSize(10),
      },
    };
  }

  const screen = Dimensions.get("window").width;
  const margin = adapterSize(horizontalMargin);
  let left = middle - width / 2;
  if (left < 0) left = margin;
  else if (left + width > screen) left = screen - width - margin;
  const isAbove = placement === "top";
  return {
    bubble: {
      left,
      top: isAbove ? y - height - adapterSize(7) : y + trigger.height + adapterSize(7),
    },
    triangle: {
      left: middle - left - adapterSize(10),
      top: isAbove ? height - adapterSize(5) : -adapterSize(5),
    },
  };
}
