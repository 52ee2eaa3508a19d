/*
 * Checks which pictures a rating is drawn with and which ratings the taps report. `drawnStars`
 * turns the row into a string with one character for each star.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Rate } from "./Rate";

// Each picture gets its key as its uri, by which STARS recognises it.
jest.mock("../../core/pictures/images", () => ({ image: (key: string) => ({ uri: key }) }));

const STARS: Record<string, string> = {
  module_common_icon_ques_collect: "0",
  module_common_halfStar: "½",
  module_common_icon_ques_collect_hover: "1",
};
const drawnStars = () =>
  screen.container
    .queryAll(({ type }) => type === "Image")
    .map(({ props }) => STARS[props.source.uri])
    .join("");

// Only a rating that ends in .5 has a half star; 4.3 fills the fifth.
test.each([
  [0, "00000"],
  [4, "11110"],
  [4.3, "11111"],
  ["4.5", "1111½"],
  [0.5, "½0000"],
])("a rating of %p is drawn as %s", async (rate, drawn) => {
  await render(<Rate rate={rate} readonly />);
  expect(drawnStars()).toBe(drawn);
});

// The 4.5 at the start is no tap, so the first tap still gives a half.
test.each([
  [false, [3, 3, 1]],
  [true, [2.5, 3, 0.5]],
])(
  "with half stars %p, taps on the third, the third and the first star give %p",
  async (halfStart, rates) => {
    const onGetRate = jest.fn();
    await render(<Rate rate={4.5} halfStart={halfStart} onGetRate={onGetRate} />);
    for (const star of ["3星", "3星", "1星"]) await fireEvent.press(screen.getByLabelText(star));
    expect(onGetRate.mock.calls.flat()).toEqual(rates);
  },
);
