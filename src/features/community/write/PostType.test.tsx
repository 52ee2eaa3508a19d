/*
 * Follows a learner from the button on a group's page through the sheet of choices to the writing
 * page. The picker is replaced by mocks that hand over files at once, while uploads and posts go
 * to the test school.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";
import { MediaPickerHelper } from "../../../ui/upload/MediaPickerHelper";

const picture = new File(["picture"], "a.png", { type: "image/png" });

async function openChoices() {
  const school = await openAsLearner("communityGroupDetail", { id: 1 });
  await fireEvent.press(screen.getByLabelText("发布帖子"));
  await wait(500);
  return school;
}

test("a picture is uploaded before the learner writes", async () => {
  await openChoices();
  jest
    .spyOn(MediaPickerHelper, "showOpenImagePicker")
    .mockImplementationOnce(async (onPicked) => onPicked([picture]));
  await press("选择图片");
  expect(shown()).toBe("communityPost");
  expect(screen.getAllByLabelText("删除图片")).toHaveLength(1);
  // The sheet's heading is gone, so it closed when the writing page took over.
  expect(screen.queryByText("快来分享帖子吧~")).toBeNull();
});

test("after a failed upload and a refused file the learner chooses again at once", async () => {
  const school = await openChoices();
  // Neither the failed upload nor the empty pick after it may leave the sheet blocked: it stays
  // open on the group's page, and the next press works without waiting for PATIENCE.
  await school.answer({ path: "/api/app/public/images", status: 502 });
  const pick = jest.spyOn(MediaPickerHelper, "showOpenImagePicker");
  pick.mockImplementationOnce(async (onPicked) => onPicked([picture]));
  await press("选择图片");
  pick.mockImplementationOnce(async (onPicked) => onPicked([]));
  await press("选择图片");
  expect(shown()).toBe("communityGroupDetail");
  await press("文字");
  expect(shown()).toBe("communityPost");
});

test("a film that waits for its text is still one when the learner goes on from a text alone", async () => {
  const place = { groupType: 2, groupId: 1 };
  const film = { ...place, type: 2, files: '["/a.mp4"]', is_text: 0 };
  const school = await openAsLearner("communityPost", film);
  await fireEvent.changeText(screen.getByPlaceholderText(/^帖子标题/), "晨读");
  await fireEvent.changeText(screen.getByPlaceholderText(/^描述一下/), "第一天");
  // Both openings share the draft of group 1. The second asks for type 1 without files, yet the
  // draft still holds the film and its type 2, and those are sent.
  await openScreen("communityPost", { ...place, type: 1, files: "[]", is_text: 1 });
  await press("发布");
  const [post] = await school.requests("POST", "/api/app/community/post");
  expect(post?.body).toMatchObject({ resources: ["/a.mp4"], resource_type: 2 });
});
