/*
 * Runs the phone picker against a mocked expo-image-picker and a file system that holds one file
 * in memory. A test sets the answer of the album or camera, calls one method of the helper and
 * then looks at the two callbacks, `onPicked` and `onFailed`, and at the alert or toast shown. The
 * expected files are those of the Android branch, which passes on paths and not content.
 */
import * as phone from "expo-image-picker";
import { overlays } from "../../core/dialogs/overlays";
import { installTestHost } from "../../core/host/testHost";
import { MediaPickerHelper } from "./MediaPickerHelper";

jest.mock("expo-image-picker");
const mockFile = { content: Buffer.from(""), offset: 0, close: jest.fn() };
jest.mock("expo-file-system", () => ({
  FileMode: {},
  File: class {
    /**
     * Every open hands out the same object, so the offset that `blankPhoneFile` sets is the one
     * used below. The size is taken at this moment: content must be in place before the pick.
     */
    open = () =>
      Object.assign(mockFile, {
        size: mockFile.content.length,
        // Gives a copy, as blanking works in place: without a call of `writeBytes` the content
        // would stay as it was.
        readBytes: async (length: number) =>
          new Uint8Array(mockFile.content).slice(mockFile.offset, mockFile.offset + length),
        writeBytes: async (bytes: Uint8Array) => mockFile.content.set(bytes, mockFile.offset),
      });
  },
}));
installTestHost();
const { launchImageLibraryAsync, launchCameraAsync, requestCameraPermissionsAsync } =
  jest.mocked(phone);

const onPicked = jest.fn();
const onFailed = jest.fn();

const picked = (...assets: object[]) =>
  ({ canceled: false, assets }) as unknown as phone.ImagePickerResult;
const cameraIs = (granted: boolean) =>
  requestCameraPermissionsAsync.mockResolvedValue({ granted } as phone.CameraPermissionResponse);

beforeEach(() => {
  // Clears the calls but not the answers, so a `mockResolvedValue` lasts into later tests.
  jest.clearAllMocks();
  overlays.toast = null;
});

test("only pictures that the server takes leave the album, and the learner is told", async () => {
  const types = ["image/heic", "image/JPEG", "image/webp", "image/png"];
  launchImageLibraryAsync.mockResolvedValue(
    picked(...types.map((mimeType) => ({ mimeType, uri: `file:///${mimeType}` }))),
  );
  await MediaPickerHelper.showOpenImagePicker(onPicked);
  expect(onPicked.mock.calls).toEqual([
    [
      [
        { uri: "file:///image/JPEG", type: "image/*", name: "image.png" },
        { uri: "file:///image/png", type: "image/*", name: "image.png" },
      ],
    ],
  ]);
  expect(overlays.alerts.at(-1)?.message).toBe("请重新选择上传格式");
});

test("a learner who keeps the camera from the app is led to the settings, and it stays closed", async () => {
  cameraIs(false);
  await MediaPickerHelper.showOpenImageCamera(onPicked, onFailed);
  expect(overlays.alerts.at(-1)?.title).toBe("未获得授权使用相机");
  expect(launchCameraAsync).not.toHaveBeenCalled();
  expect(onFailed).toHaveBeenCalledTimes(1);
});

test.each([
  ["cancelled", () => launchCameraAsync.mockResolvedValue({ canceled: true, assets: null })],
  [
    "broken",
    () => {
      jest.spyOn(console, "error").mockReturnValueOnce();
      launchCameraAsync.mockRejectedValue(new Error("no camera"));
    },
    "请检查网络设置，或稍微再试",
  ],
])("a %s choice counts as a failure", async (_, answer, notice = undefined) => {
  cameraIs(true);
  answer();
  await MediaPickerHelper.showOpenVideoCamera(onPicked, onFailed);
  expect(onFailed).toHaveBeenCalledTimes(1);
  expect(onPicked).not.toHaveBeenCalled();
  expect(overlays.toast?.text).toBe(notice);
});

test("a video may have 50 million bytes and not one more", async () => {
  const video = { uri: "file:///v", mimeType: "video/3gpp", fileName: "a.MOV" };
  // The second size equals 50 * 1_000_000 and passes. It shows no toast of its own; the one from
  // the first size is still there.
  for (const fileSize of [50_000_001, 50_000_000]) {
    launchImageLibraryAsync.mockResolvedValueOnce(picked({ ...video, fileSize }));
    await MediaPickerHelper.showOpenVideoPicker(onPicked, onFailed);
    expect(overlays.toast?.text).toBe("最大50M");
  }
  expect(onPicked.mock.calls).toEqual([
    [[{ uri: "file:///v", type: "video/3gpp", name: "video.mp4" }]],
  ]);
  // A film that is too large ends without either callback.
  expect(onFailed).not.toHaveBeenCalled();
});

test("a film no longer tells its place when it leaves the album", async () => {
  // The outer part has 0x1a = 26 bytes: a head of 8 and a part of 0x12 = 18, which is again a head
  // of 8, with 10 bytes of text.
  const film = (notes: string) => Buffer.from(`\0\0\0\x1amoov\0\0\0\x12${notes}`);
  mockFile.content = film("udta+31.2+121/");
  launchImageLibraryAsync.mockResolvedValue(picked({ type: "video", uri: "file:///v" }));
  // Checked during the callback, because the blanked bytes must be written before the file is
  // handed over.
  onPicked.mockImplementationOnce(() =>
    expect(mockFile.content).toEqual(film(`free${"\0".repeat(10)}`)),
  );
  await MediaPickerHelper.showOpenVideoPicker(onPicked, onFailed);
  expect(onPicked).toHaveBeenCalledTimes(1);
  expect(onFailed).not.toHaveBeenCalled();
  expect(mockFile.close).toHaveBeenCalled();
});
