/*
 * Drives the list of attachments through its sheet against a school held in memory: uploading, the
 * limit, removal, refusal and failed uploads. `Homework` owns the list as a real form would and
 * mirrors it into `files`, where the tests read it. Where a document shall arrive, `choose`
 * replaces the picker; the refusal tests leave the picker real and feed it through `mockPick`.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import type { AttachmentBean } from "../../school/practise/questionBeans";
import { openStores, signIn } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { FilePickerHelper } from "./FilePickerHelper";
import { FileUploader } from "./FileUploader";

const mockPick = jest.fn();
jest.mock("expo-file-system", () => ({ File: { pickFileAsync: () => mockPick() } }));

let school: SchoolInMemory;
let files: readonly AttachmentBean[] = [];

function Homework() {
  const [own, setOwn] = useState<readonly AttachmentBean[]>([]);
  files = own;
  return <FileUploader files={own} maxCount={2} onChange={setOwn} />;
}

/** Chooses a document. A phone would give a record that only its own forms can send, so a `File` stands in for it. */
async function choose(name: string) {
  // Replaced for one call only: the spy then falls back to the real picker, which the refusal
  // tests need.
  jest
    .spyOn(FilePickerHelper, "showOpenFilePicker")
    .mockImplementationOnce(async (onPicked) =>
      onPicked([new File(["text"], name, { type: "application/pdf" })]),
    );
  await openChoice();
}

async function openChoice() {
  await fireEvent.press(screen.getByLabelText("添加附件"));
  await fireEvent.press(screen.getByText("选择附件(50M内)"));
}

beforeEach(async () => {
  ({ school } = openStores());
  await signIn(school);
  // Empties the record of requests after the sign-in, so that a refused document can be shown to
  // have sent none.
  await school.forgetRequests();
  await render(
    <Provider>
      <Homework />
    </Provider>,
  );
});

test("a document goes to the school's storage, until there are enough", async () => {
  await choose("作业.pdf");
  await waitFor(() => expect(screen.getByText("作业.pdf")).toBeTruthy());
  // What else the storage says of it goes back with the answer.
  const said = { mimeType: "application/pdf" };
  expect(files).toMatchObject([{ name: "作业.pdf", url: files[0]?.path, ...said }]);
  const content = await school.fetch(files[0]?.path ?? "");
  expect(content.status).toBe(200);
  // The second document reaches the `maxCount` of 2, so the adding tile goes; removing one brings
  // it back.
  await choose("附录.docx");
  await waitFor(() => expect(screen.queryByLabelText("添加附件")).toBeNull());
  await fireEvent.press(await screen.findByLabelText("删除作业.pdf"));
  expect(files.map(({ name }) => name)).toEqual(["附录.docx"]);
  expect(screen.getByLabelText("添加附件")).toBeTruthy();
});

test.each([
  ["a large one", 50_000_001, "application/pdf", "附件最大支持50M,请重新选择附件"],
  ["one of an unknown kind", 9, "*/*", "不支持此类型,请重新选择附件"],
])("%s is refused", async (_, size, type, text) => {
  const result = { uri: "file:///a", name: "a", size, type };
  mockPick.mockResolvedValue({ canceled: false, result });
  await openChoice();
  await waitFor(() => expect(overlays.toast?.text).toBe(text));
  // The refusal comes before any upload, so not even a signature is asked for.
  expect(await school.requests()).toEqual([]);
});

test.each([
  [502, "请重试"],
  [413, "文件太大，请换小一点的"],
])("an upload that fails with %i leaves the list as it was", async (status, text) => {
  await school.answer({ path: "/api/storage", status, text: "<html>" });
  await choose("a.pdf");
  await waitFor(() => expect(overlays.toast?.text).toBe(text));
  // `onChange` is called only after the storage has answered, so a failure has nothing to undo.
  expect(files).toEqual([]);
});
