import { act, render, screen } from "@testing-library/react-native";
import { Banner, type BannerProps } from "./Banner";
import { Text } from "./Text";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, BannerProps, string[]]>([
  ["every second", {}, ["一", "二", "三", "一"]],
  ["in its own time", { autoplayInterval: 2000 }, ["一", "一", "二", "二"]],
  ["without end", { infinite: true }, ["一", "二", "三", "一"]],
  ["not at all", { autoplay: false }, ["一", "一", "一", "一"]],
])("a banner turns %s", async (_, props, expected) => {
  await render(
    <Banner {...props}>
      {["一", "二", "三"].map((slide) => (
        <Text key={slide}>{slide}</Text>
      ))}
    </Banner>,
  );
  const shown: string[] = [];
  for (const _second of expected) {
    shown.push(screen.getByText(/./).props.children);
    await act(() => jest.advanceTimersByTime(1000));
  }
  expect(shown).toEqual(expected);
});
