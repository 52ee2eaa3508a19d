/*
 * Drives the grid of pictures through its sheet against a school held in memory, with a mocked
 * album. `Form` keeps the list in its own state, fed by `onChange`, so that the tests see both the
 * calls and the grid that results. Two tests delay the server's answer to let the list change
 * while an upload is under way.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { openStores } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { ImageUploader, type UploadedPicture } from "./ImageUploader";
import { MediaPickerHelper } from "./MediaPickerHelper";

const pictures = (count: number): readonly UploadedPicture[] =>
  Array.from({ length: count }, (_, index) => ({ path: `p${index}`, name: `${index}` }));

const file = (name: string) => new File(["picture"], name, { type: "image/png" });
const onChange = jest.fn();
const onUploading = jest.fn();
let school: SchoolInMemory;

/** Opens the album, in which the learner chooses these. */
async function choose(...names: string[]) {
  jest
    .spyOn(MediaPickerHelper, "showOpenImagePicker")
    .mockImplementation(async (onPicked) => onPicked(names.map(file)));
  await fireEvent.press(screen.getByLabelText(/^添加图片/));
  await fireEvent.press(screen.getByText("从手机相册选择"));
  await waitFor(() => expect(screen.queryByText("从手机相册选择")).toBeNull());
}

beforeEach(async () => {
  ({ school } = openStores());
  // The learner isn't signed in; this session makes the token "pending" valid for the uploads.
  await school.change({ sessions: { pending: { learner_id: 3, created_at: 0 } } });
  onChange.mockReset();
});

function Form({ count }: { count: number }) {
  const [shown, setShown] = useState(() => pictures(count));
  // The mock records each call and also updates the state, as a real form would. It is set while
  // rendering because `mockReset` removes it before each test.
  onChange.mockImplementation(setShown);
  return (
    <ImageUploader
      pictures={() => shown}
      token="pending"
      onChange={onChange}
      onUploading={onUploading}
    />
  );
}

const open = (count: number) =>
  render(
    <Provider>
      <Form count={count} />
    </Provider>,
  );

test("all chosen pictures are sent, and kept as far as there is room", async () => {
  await open(7);
  await choose("a", "b", "c", "d");
  await waitFor(() => expect(onChange).toHaveBeenCalledTimes(1));
  const [kept] = onChange.mock.calls[0];
  // Seven pictures and four new ones make eleven, cut to nine: of a, b, c and d only the first two
  // fit. All four still travelled, in a single request, as the one token below shows.
  expect(kept.map(({ name }: { name: string }) => name).slice(6)).toEqual(["6", "a", "b"]);
  const sentTokens = (await school.requests()).map(({ headers }) => headers.authorization);
  expect(sentTokens).toEqual(["Bearer pending"]);
  expect(screen.queryByLabelText(/^添加图片/)).toBeNull();
});

test("an upload without an answer is told and leaves the pictures alone", async () => {
  await open(2);
  globalThis.fetch = () => Promise.reject(new TypeError("offline"));
  await choose("a");
  await waitFor(() => expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试"));
  expect(screen.getAllByLabelText("删除图片")).toHaveLength(2);
  expect(screen.getByText("最多9张")).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
  // The count of uploads must fall back to zero after a failure too, or a form that waits for it
  // would stay blocked.
  expect(onUploading).toHaveBeenLastCalledWith(false);
});

test("a picture that arrives after the learner has left takes nothing away that they have added since", async () => {
  let kept: readonly UploadedPicture[] = [];
  const openForm = () =>
    render(
      <Provider>
        <ImageUploader
          pictures={() => kept}
          token="pending"
          onChange={(all) => {
            kept = all;
          }}
        />
      </Provider>,
    );
  const { unmount } = await openForm();
  // Holds the first upload back for half a second, so that "b", chosen in the second grid, arrives
  // before it.
  await school.answer({ path: "/api/app/public/images", delay: 500 });
  await choose("late");
  await unmount();
  await openForm();
  await choose("b");
  await waitFor(() => expect(kept.map(({ name }) => name)).toEqual(["b"]));
  // The grid that has gone still calls its `pictures`, which reads the current `kept`. Had it
  // remembered the empty list of its own time, "late" would replace "b".
  await waitFor(() => expect(kept.map(({ name }) => name)).toEqual(["b", "late"]));
});

test("a picture that the learner removes goes at once, and stays gone when another one arrives", async () => {
  await open(2);
  await school.answer({ path: "/api/app/public/images", delay: 500 });
  await choose("late");
  await fireEvent.press(screen.getAllByLabelText("删除图片")[0] as never);
  expect(screen.getAllByLabelText("删除图片")).toHaveLength(1);
  // The first call is the removal, the second the late upload, which must build on the list
  // without "0".
  await waitFor(() => expect(onChange).toHaveBeenCalledTimes(2));
  const [kept] = onChange.mock.lastCall;
  expect(kept.map(({ name }: UploadedPicture) => name)).toEqual(["1", "late"]);
});
