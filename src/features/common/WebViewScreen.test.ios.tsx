/*
 * Checks how the web screen treats a document on iOS: opening it asks the host for the file, and
 * the preview button answers by how far that file has come.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { openStores } from "../../school/testStores";
import { openScreen } from "../../shell/testApp";

jest.mock("react-native-webview", () => ({ WebView: () => null }));

test("a document is fetched at once and can then be previewed", async () => {
  const { host } = openStores();
  await openScreen("web", { uri: "https://school.test/a.pdf", title: "讲义", needMenu: true });
  expect(host.callsOf("AppActionModule.downloadFileInfo")).toHaveLength(1);
  const preview = () => fireEvent.press(screen.getByLabelText("预览"));
  await preview();
  expect(overlays.toast?.text).toBe("课件下载中...");

  // The button asks the host again at each press, so this new answer counts without the screen
  // being drawn anew.
  host.answers["AppActionModule.isValidateCompleteItemWithFileUrl"] = "1";
  await preview();
  expect(host.callsOf("AppActionModule.openDocumentPreview")).toEqual([
    ["https://school.test/a.pdf", "讲义"],
  ]);

  // The text of a refused preview is what the learner gets to see.
  host.answers["AppActionModule.openDocumentPreview"] = () =>
    Promise.reject(new Error("文件已损坏"));
  await preview();
  await waitFor(() => expect(overlays.toast?.text).toBe("文件已损坏"));
});
