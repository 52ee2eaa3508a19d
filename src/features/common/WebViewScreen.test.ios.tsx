import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { setGlobalStore } from "../../core/globalStore";
import { installTestHost } from "../../core/host/testHost";
import { RootStore } from "../../core/RootStore";
import { navigationRef } from "../../core/router/navigationRef";
import type { RouteParams } from "../../core/router/routeTable";
import WebViewScreen from "./WebViewScreen";

jest.mock("react-native-webview", () => ({ WebView: () => null }));
jest.mock("../../core/dialogs/dialogs", () => ({ showToast: jest.fn() }));

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();

test("a document is fetched at once and can then be previewed", async () => {
  const host = installTestHost();
  setGlobalStore(new RootStore());
  const initialParams = { uri: "https://school.test/a.pdf", title: "讲义", needMenu: true };
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="web" component={WebViewScreen} initialParams={initialParams} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(host.callsOf("AppActionModule.downloadFileInfo")).toHaveLength(1);
  const preview = () => fireEvent.press(screen.getByLabelText("预览"));
  await preview();
  expect(showToast).toHaveBeenLastCalledWith("课件下载中...");

  host.answers["AppActionModule.isValidateCompleteItemWithFileUrl"] = "1";
  await preview();
  expect(host.callsOf("AppActionModule.openDocumentPreview")).toEqual([
    ["https://school.test/a.pdf", "讲义"],
  ]);

  host.answers["AppActionModule.openDocumentPreview"] = () =>
    Promise.reject(new Error("文件已损坏"));
  await preview();
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith("文件已损坏"));
});
