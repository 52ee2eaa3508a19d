/*
 * Mounts the list with a fetch that counts its calls and runs the refresh handler of the scroll
 * view's control directly, then waits for the row of the second fetch.
 */
import { act, render, screen } from "@testing-library/react-native";
import { installTestHost } from "../../core/host/testHost";
import { setGlobalStore } from "../../school/globalStore";
import { RootStore } from "../../school/RootStore";
import { Text } from "../kit/Text";
import { RefreshListView } from "./RefreshListView";

test("an iPhone's list loads anew when it is pulled down", async () => {
  installTestHost();
  setGlobalStore(new RootStore());
  // The count is the row's id, so the text tells the fetches apart.
  let times = 0;
  await render(
    <RefreshListView
      testID="list"
      onFetch={async () => [{ id: ++times }]}
      renderItem={({ item }) => <Text>{`第${item.id}次`}</Text>}
    />,
  );
  await screen.findByText("第1次");
  const { refreshControl } = screen.getByTestId("list").props;
  await act(async () => refreshControl.props.onRefresh());
  expect(await screen.findByText("第2次")).toBeTruthy();
});
