/*
 * Renders each wrapper under fixed insets and compares the heights found around the page's text,
 * in drawing order: the top spacer's, then the bottom one's.
 */
import { render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Text } from "../kit/Text";
import { wrapWithBottomSafe, wrapWithSafe } from "./wrapWithSafe";

/**
 * Top and bottom differ, so a height of 24 or 48 tells which spacer it belongs to.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
};

const page = <Text>page</Text>;

test.each<[string, ReactNode, number[]]>([
  ["a page", wrapWithSafe(page), [24, 48]],
  ["a page with a bar at its end", wrapWithBottomSafe(page), [24, 48]],
  ["a page that begins behind the status bar", wrapWithSafe(page, false), [48]],
])("%s keeps clear of Android's bars", async (_, wrapped, heights) => {
  await render(<SafeAreaProvider initialMetrics={metrics}>{wrapped}</SafeAreaProvider>);
  const siblings = screen.getByText("page").parent?.children ?? [];
  // A sibling without a height adds nothing to the list, so a missing top spacer leaves just [48].
  const found = siblings.flatMap((view) =>
    typeof view === "string" ? [] : (StyleSheet.flatten(view.props.style)?.height ?? []),
  );
  expect(found).toEqual(heights);
});
