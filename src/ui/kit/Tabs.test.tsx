/*
 * Checks that titles, swipes and the `page` prop lead to the right page, and that `onChange` tells
 * only of the learner's own choices. The tests share one mock and run on fake timers, both set up
 * afresh before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Tabs, type TabsProps } from "./Tabs";
import { Text } from "./Text";

const orders = ["全部", "待付款", "已完成"].map((title, id) => ({ title, key: `status-${id}` }));
const onChange = jest.fn();

const draw = (props?: Partial<TabsProps<(typeof orders)[number]>>) => (
  <Tabs tabs={orders} onChange={onChange} {...props}>
    {orders.map(({ title }) => (
      <Text key={title}>{title}的订单</Text>
    ))}
  </Tabs>
);
/**
 * `getByText` throws unless exactly one text matches, so this also fails when two pages can be
 * found at once.
 */
const shownPage = () => screen.getByText(/的订单$/).props.children.join("");

beforeEach(() => {
  jest.useFakeTimers();
  onChange.mockReset();
});
afterEach(() => jest.useRealTimers());

test("a press on a title shows its page and tells it once", async () => {
  await render(draw());
  await fireEvent.press(screen.getByRole("tab", { name: "待付款" }));
  // This tab is already on show, so `goToTab` returns before it reports anything.
  await fireEvent.press(screen.getByRole("tab", { name: "待付款" }));
  expect(shownPage()).toBe("待付款的订单");
  expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("待付款");
  expect(onChange.mock.calls).toEqual([[orders[1], 1]]);
});

test("a swipe tells the page that it ends on", async () => {
  await render(draw({ initialPage: 1 }));
  const pager = screen.getByText("待付款的订单").parent?.parent?.parent;
  if (!pager) throw new Error("No pager");
  await fireEvent(pager, "layout", { nativeEvent: { layout: { width: 300 } } });
  // Pages are 300 wide, so the third begins at 600; 590 is close enough to count as that one.
  await fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x: 590, y: 0 } } });
  // The swipe is reported only after the scrolling has been still for a while.
  await act(() => jest.advanceTimersByTime(200));
  expect(shownPage()).toBe("已完成的订单");
  expect(onChange.mock.calls).toEqual([[orders[2], 2]]);
});

test("the screen can show another page by its place or its key", async () => {
  await render(draw({ page: 2 }));
  expect(shownPage()).toBe("已完成的订单");
  await screen.rerender(draw({ page: "status-1" }));
  expect(shownPage()).toBe("待付款的订单");
  // A page set through the prop doesn't pass through `goToTab`, which is what calls `onChange`.
  expect(onChange).not.toHaveBeenCalled();
});
