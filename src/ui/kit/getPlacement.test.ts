/*
 * Checks where a bubble and its triangle stand around a trigger of 40 by 40, at both screen edges
 * and between them.
 */
import { Dimensions } from "react-native";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { getPlacement, type Placement, sideWithRoom } from "./getPlacement";

const WIDTH = Dimensions.get("window").width;

// Centred on x = 300, a bubble 100 wide starts at 300 + 20 - 50 = 270. At x = 0 that would be -30,
// so the margin takes its place.
test.each<[string, Placement, number, { left: number; top: number }]>([
  ["in the middle", "bottom", 300, { left: 270, top: 140 + adapterSize(7) }],
  ["at the left edge", "bottom", 0, { left: adapterSize(5), top: 140 + adapterSize(7) }],
  [
    "at the right edge",
    "top",
    WIDTH - 40,
    { left: WIDTH - 100 - adapterSize(5), top: 100 - 50 - adapterSize(7) },
  ],
  ["at the left edge, where it isn't moved", "left", 0, { left: -100 - adapterSize(10), top: 95 }],
  ["in the middle", "right", 300, { left: 340 + adapterSize(5), top: 95 }],
])("a bubble stands by its trigger %s, %s of it", (_, placement, x, expected) => {
  const trigger = { x, y: 100, width: 40, height: 40 };
  const { bubble, triangle } = getPlacement(placement, trigger, { width: 100, height: 50 });
  expect(bubble).toEqual(expected);
  // Beside the trigger the triangle is centred by height, so the horizontal check doesn't apply.
  if (placement === "left" || placement === "right") return;
  // Half of the triangle's own width.
  expect(bubble.left + triangle.left + adapterSize(10)).toBe(x + 20);
});

test("a bubble stands above a trigger at the screen's end", () => {
  // Without the gap the bubble's foot is at 540 or 640, against an end of 600.
  const side = (y: number) => sideWithRoom("bottom", { x: 0, y, width: 40, height: 40 }, 100, 600);
  expect([side(400), side(500)]).toEqual(["bottom", "top"]);
});
