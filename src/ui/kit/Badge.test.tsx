/*
 * Checks what a badge reads, how wide it is, and when it draws nothing.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { Badge, type BadgeProps } from "./Badge";

const size = (points: number) => adapterSize(points);

// A dot or a single character is as wide as the diameter; longer texts take one scaled font size
// per character, so "99+" is 3 times 10.
test.each<[BadgeProps, string, number]>([
  [{ text: 7 }, "7", size(20)],
  [{ text: 12 }, "12", 2 * size(10)],
  [{ text: 150 }, "99+", 3 * size(10)],
  [{ text: 12345 }, "99+", 3 * size(10)],
  [{ text: 1000, overflowCount: 999 }, "999+", 4 * size(10)],
  [{ text: "0" }, "0", size(20)],
  [{ text: 3, dot: true }, "", size(5)],
])("%p reads %p", async (props, text, width) => {
  await render(<Badge {...props} />);
  expect(screen.root).toHaveTextContent(text);
  expect(StyleSheet.flatten(screen.root?.props.style).width).toBe(width);
});

// The number 0 draws nothing, unlike the text "0" above.
test.each([0, "", undefined])("%p has no badge", async (text) => {
  await render(<Badge text={text} />);
  expect(screen.toJSON()).toBeNull();
});
