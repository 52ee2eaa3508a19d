/*
 * Checks the text that `PriceView` draws for a price in hundredths, and how `priceSign` recolours
 * a configured sign.
 */
import { render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { globalStore } from "../../school/globalStore";
import { openStores } from "../../school/testStores";
import { PriceView, type PriceViewProps } from "./PriceView";
import { priceSign } from "./priceSign";

/**
 * Covers a lower-case and an upper-case `fill`, which both take the new colour, and `none`, which
 * must stay.
 */
const SIGN = '<svg><path fill="#000"/><path FILL="#FF0000"/><path fill="none"/></svg>';

beforeEach(() => {
  openStores();
  globalStore.configStore.setConfigs({ other_setting: { price_svg: SIGN } });
});

// 1299 reads as 12.99 and 5 as 0.05; without decimals 1299 is cut to 12, not rounded to 13. The
// number 0 reads as free, the string "0" as ¥0.
test.each<[string, PriceViewProps]>([
  ["¥12.99", { price: 1299 }],
  ["¥12", { price: 1299, isShowPointNumber: false }],
  ["¥12", { price: 1200 }],
  ["¥0.05", { price: 5 }],
  ["12.99元", { price: 1299, unit: "元", isUnitEnd: true }],
  ["免费", { price: 0 }],
  ["¥0", { price: 0, isNeedShowFree: false }],
  ["¥0", { price: "0" }],
  ["", { price: 0, isMidLinePrice: true }],
  ["免费", { price: 0, isMidLinePrice: true, isAlwaysShowPrice: true }],
  ["", { price: undefined }],
])("%p is drawn for %p", async (text, props) => {
  await render(
    <View testID="price">
      <PriceView {...props} />
    </View>,
  );
  expect(screen.getByTestId("price")).toHaveTextContent(text);
});

test("the school's own sign takes the colour of the price", () => {
  expect(priceSign("red")).toBe(
    '<svg><path fill="red"/><path fill="red"/><path fill="none"/></svg>',
  );
});
