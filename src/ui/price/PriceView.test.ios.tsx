/*
 * Checks on iOS how the unit before a price depends on the stored review status and on whether the
 * goods are physical.
 */
import { render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { openStores } from "../../school/testStores";
import { PriceView } from "./PriceView";

test.each([
  ["￥12.99", "1", false],
  ["学币12.99", "0", false],
  ["¥12.99", "0", true],
])(
  "%p is drawn where the review has answered %p and physical goods are %p",
  async (text, appCompareStatus, isEntityPrice) => {
    // Must come before the render, which reads the status: "0" gives 学币 unless the goods are
    // physical.
    openStores({ "AppActionModule.appCompareStatus": appCompareStatus });
    await render(
      <View testID="price">
        <PriceView price={1299} isEntityPrice={isEntityPrice} />
      </View>,
    );
    expect(screen.getByTestId("price")).toHaveTextContent(text);
  },
);
