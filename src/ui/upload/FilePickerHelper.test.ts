/*
 * Checks what the phone's document choice makes of Android's nameless documents: the mocked one
 * carries a number for a name, and the real name appears only once `copy` has put it into a
 * folder.
 */
import { FilePickerHelper } from "./FilePickerHelper";

/**
 * Each case fills this before it picks, since a mocked `File` takes its type when it is made and
 * its name when it is copied.
 */
const mockSystem = { type: null as string | null, name: "" };
jest.mock("expo-file-system", () => {
  class File {
    static pickFileAsync = async () => ({ canceled: false, result: new File() });
    uri = "content://media/document/msf%3A1000000033";
    name = "msf:1000000033";
    size = 9;
    type = mockSystem.type;
    copy = async (folder: Directory) => {
      const { name } = mockSystem;
      folder.files.push({ uri: `file:///cache/${name}`, name });
    };
  }
  class Directory {
    files: object[] = [];
    create() {}
    list = () => this.files;
  }
  return { File, Directory, Paths: {} };
});

const pdf = "application/pdf";

test.each([
  ["作业.pdf", pdf, { name: "作业.pdf", type: pdf }],
  ["云端作业", pdf, { name: "云端作业.pdf", type: pdf }],
  ["作业.wps", null, { name: "作业.wps", type: "application/octet-stream" }],
])("Android's document %s of the type %s is sent as %o", async (name, type, sent) => {
  Object.assign(mockSystem, { name, type });
  const onPicked = jest.fn();
  await FilePickerHelper.showOpenFilePicker(onPicked);
  expect(onPicked).toHaveBeenCalledWith([{ uri: `file:///cache/${name}`, ...sent }]);
});
