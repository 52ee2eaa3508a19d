/*
 * Checks which values the slider reports for finger moves and for a screen reader's actions. The
 * events are made by hand, so the layout has to be reported first: a width of 226 leaves the 26
 * wide thumb 200 to travel.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { SvlSlider } from "./SvlSlider";

/** The finger stands so far from the left edge of the slider, and of the screen. */
const at = (x: number) => ({ nativeEvent: { pageX: x, locationX: x } });

test("follows the finger, which no list takes over, until the phone itself does", async () => {
  const [onChange, onAfterChange] = [jest.fn(), jest.fn()];
  await render(<SvlSlider label="题数" max={10} {...{ onChange, onAfterChange }} />);
  const slider = screen.getByLabelText("题数");
  await fireEvent(slider, "layout", { nativeEvent: { layout: { width: 226 } } });

  // What is answered here keeps Android's lists still.
  await act(async () => expect(slider.props.onResponderGrant(at(53))).toBe(true));
  await fireEvent(slider, "responderMove", at(113));
  await fireEvent(slider, "responderTerminate");
  // 53 less half a thumb is 40 of 200, hence 2 of 10; 113 gives 100 of 200, hence 5.
  expect(onChange.mock.calls).toEqual([[2], [5]]);
  expect(onAfterChange.mock.calls).toEqual([[5]]);
});

test("a phone's screen reader moves it step by step", async () => {
  const onChange = jest.fn();
  await render(<SvlSlider label="题数" max={10} value={4} step={2} onChange={onChange} />);
  const slider = screen.getByLabelText("题数");
  for (const actionName of ["increment", "decrement"])
    await fireEvent(slider, "accessibilityAction", { nativeEvent: { actionName } });
  // The second action counts from the 6 that the slider keeps itself, though `value` is still 4.
  expect(onChange.mock.calls).toEqual([[6], [4]]);
});
