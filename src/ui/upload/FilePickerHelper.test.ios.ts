/*
 * Runs the phone's document choice against a mocked file system that reports no type.
 */
import { FilePickerHelper } from "./FilePickerHelper";

const mockDocument = { uri: "file:///tmp/a.wps", name: "a.wps", size: 9, type: null };
jest.mock("expo-file-system", () => ({
  File: { pickFileAsync: async () => ({ canceled: false, result: mockDocument }) },
}));

test("a document goes to the school also when the iPhone doesn't know its kind", async () => {
  const onPicked = jest.fn();
  await FilePickerHelper.showOpenFilePicker(onPicked);
  expect(onPicked).toHaveBeenCalledWith([
    { uri: "/tmp/a.wps", type: "multipart/form-data", name: "a.wps" },
  ]);
});
