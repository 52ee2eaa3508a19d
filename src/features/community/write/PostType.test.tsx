import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";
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
  expect(screen.queryByText("快来分享帖子吧~")).toBeNull();
});

test("after a failed upload and a refused file the learner chooses again at once", async () => {
  const school = await openChoices();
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
