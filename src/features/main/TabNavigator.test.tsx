/*
 * Renders a navigator with one page and a bar that both print the bottom inset they are given, to
 * prove that only the bar receives the real one.
 */
import { NavigationContainer } from "@react-navigation/native";
import { render, screen } from "@testing-library/react-native";
import { SafeAreaProvider, useSafeAreaInsets } from "react-native-safe-area-context";
import { Text } from "../../ui/kit/Text";
import { TabNavigator, TabScreen } from "./TabNavigator";

/**
 * Reads the inset from the nearest provider, so its text depends on where in the tree it stands.
 */
const Bottom = ({ of }: { of: string }) => (
  <Text>
    {of} {useSafeAreaInsets().bottom}
  </Text>
);

const Page = () => <Bottom of="page" />;

test("the tab bar alone keeps clear of the home indicator", async () => {
  const metrics = {
    frame: { x: 0, y: 0, width: 375, height: 812 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  };
  const options = { title: "", headerShown: false } as const;
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <TabNavigator tabBar={() => <Bottom of="bar" />}>
          <TabScreen name="page" component={Page} options={options} initialParams={{}} />
        </TabNavigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  // The navigator wraps its screens in a provider with bottom 0, while the bar stands outside it
  // and still gets 34.
  expect(screen.getByText("page 0")).toBeVisible();
  expect(screen.getByText("bar 34")).toBeVisible();
});
