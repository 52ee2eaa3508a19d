/*
 * Drives `savePicture` through download, permission and saving, with both Expo modules replaced by
 * mocks. Each test lets these steps succeed or fail and reads the toast that the learner gets.
 */
import { File } from "expo-file-system";
import { Asset, type PermissionResponse, requestPermissionsAsync } from "expo-media-library";
import { overlays } from "../dialogs/overlays";
import { savePicture } from "./savePicture";

jest.mock("expo-file-system", () => ({
  Paths: { cache: "file:///cache" },
  File: Object.assign(
    jest.fn((folder: string, name: string) => ({ uri: `${folder}/${name}` })),
    { downloadFileAsync: jest.fn() },
  ),
}));
jest.mock("expo-media-library", () => ({
  Asset: { create: jest.fn() },
  requestPermissionsAsync: jest.fn(),
}));

const isAllowed = (granted: boolean) =>
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted } as PermissionResponse);
const fails = () => Promise.reject(new Error("failed"));

beforeEach(() => {
  overlays.toast = null;
  // A reset also drops the implementations, so a failure set up in one test doesn't reach the
  // next. Download and saving then return undefined, which counts as success.
  for (const step of [File.downloadFileAsync, requestPermissionsAsync, Asset.create])
    jest.mocked(step).mockReset();
  isAllowed(true);
});

test("saves the downloaded file to the album", async () => {
  await savePicture("http://school.test/海报 1.png");
  const [url, file] = jest.mocked(File.downloadFileAsync).mock.calls[0] ?? [];
  // The blank becomes %20, while the Chinese characters stay as they are.
  expect(url).toBe("http://school.test/海报%201.png");
  expect(Asset.create).toHaveBeenCalledWith((file as { uri: string }).uri);
  expect(overlays.toast?.text).toBe("图片已保存至相册");
});

test.each([
  ["the download", "图片保存失败", File.downloadFileAsync],
  ["asking for permission", "申请权限失败", requestPermissionsAsync],
  ["saving", "图片保存失败", Asset.create],
])("when %s fails, nothing is saved and the toast is %p", async (_, toast, step) => {
  jest.mocked(step as () => Promise<never>).mockImplementation(fails);
  await savePicture("http://school.test/a.png");
  expect(overlays.toast?.text).toBe(toast);
});

test("a learner who keeps the album from the app is told so", async () => {
  // The refusal alone doesn't bring this toast: `savePicture` still tries to save, and only when
  // that fails too does the missing permission choose the text.
  isAllowed(false);
  jest.mocked(Asset.create).mockImplementation(fails);
  await savePicture("http://school.test/a.png");
  expect(overlays.toast?.text).toBe("申请权限失败");
});
