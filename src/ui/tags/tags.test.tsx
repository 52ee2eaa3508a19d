/*
 * Checks where a bubble is put beside its trigger, how ImageExt replaces a picture that fails, and
 * how TagText sets tags before a title. The placement is tested as plain arithmetic, the other two
 * by what they render.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Dimensions, View } from "react-native";
import { image } from "../../core/pictures/images";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { getPlacement, type Placement } from "./getPlacement";
import { ImageExt } from "./ImageExt";
import { TagText } from "./TagText";

const WIDTH = Dimensions.get("window").width;

// The trigger is 40 wide and the bubble 100, so at x 300 the middle is 320 and the bubble starts
// at 270. At x 0 it would start at -30 and is held at the margin. Beside the trigger the top is
// 100 + 20 - 25 = 95.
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
  // A triangle at the side points along the other axis, so the check below applies to top and
  // bottom alone.
  if (placement === "left" || placement === "right") return;
  // Half of the triangle's own width.
  expect(bubble.left + triangle.left + adapterSize(10)).toBe(x + 20);
});

test("a picture that fails gives way to the avatar, until another one is tried", async () => {
  const avatar = image("module_common_ic_head_default");
  const draw = (uri: string) => <ImageExt testID="picture" source={{ uri }} />;
  // Reads the source afresh at each call, since the picture changes between the checks.
  const shown = () => screen.getByTestId("picture", { includeHiddenElements: true }).props.source;

  await render(draw("https://school.test/a.jpg"));
  await fireEvent(screen.getByTestId("picture", { includeHiddenElements: true }), "error", {});
  expect(shown()).toEqual(avatar);
  // The address that failed comes last: after b.jpg it is tried again, so a failure isn't
  // remembered for good.
  for (const uri of ["https://school.test/b.jpg", "https://school.test/a.jpg"]) {
    await screen.rerender(draw(uri));
    expect(shown()).toEqual({ uri });
  }
});

// The false stands for a tag written as "condition && tag"; it must leave no text behind.
test("tags stand before the title, without those whose condition failed", async () => {
  await render(
    <View testID="title">
      <TagText tags={[false, <Text key="group">三人团</Text>]} lineHeight={22}>
        会计入门
      </TagText>
    </View>,
  );
  expect(screen.getByTestId("title")).toHaveTextContent("三人团会计入门");
});
