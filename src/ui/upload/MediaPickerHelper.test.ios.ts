/*
 * Checks the records that the iPhone's album hands on for pictures and videos: the content itself
 * travels in a data address, under a name made fit for the upload.
 */
import { launchImageLibraryAsync } from "expo-image-picker";
import { MediaPickerHelper } from "./MediaPickerHelper";

jest.mock("expo-image-picker");
// The album mock gives a video no base64, so its content has to be read from the file through this
// class.
jest.mock("expo-file-system", () => ({
  File: class {
    base64 = async () => "VIDEO";
  },
}));

const onPicked = jest.fn();

const pick = (asset: object) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({
    canceled: false,
    assets: [{ uri: "file:///x", width: 1, height: 1, ...asset }],
  });

beforeEach(() => jest.clearAllMocks());

test("a picture travels with its content, which is a JPEG whatever the album holds", async () => {
  pick({ mimeType: "image/heic", base64: "PICTURE" });
  await MediaPickerHelper.showOpenImagePicker(onPicked);
  expect(onPicked).toHaveBeenCalledWith([
    { uri: "data:image/jpeg;base64,PICTURE", type: "multipart/form-data", name: "image.png" },
  ]);
});

test.each([
  ["IMG_1.MOV", "IMG_1.mp4"],
  ["clip.mp4", "video.mp4"],
  [null, "video.mp4"],
])("the video %p is sent as %p", async (fileName, name) => {
  // The type stays QuickTime in the address although the name ends in .mp4: only the name is
  // changed.
  pick({ mimeType: "video/quicktime", fileName });
  await MediaPickerHelper.showOpenVideoPicker(onPicked);
  expect(onPicked).toHaveBeenCalledWith([
    { uri: "data:video/quicktime;base64,VIDEO", type: "multipart/form-data", name },
  ]);
});
