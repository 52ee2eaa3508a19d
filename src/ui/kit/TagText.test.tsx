/*
 * Checks that `TagText` puts its tags before the title in reading order, and that a `false` among
 * them leaves no trace in the text.
 */
import { render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { TagText } from "./TagText";
import { Text } from "./Text";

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
