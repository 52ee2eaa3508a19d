/*
 * Checks the form that stands between a correct password and a finished sign-in. A common helper
 * signs in as far as the form; the tests then cover pictures under way, storage that fails, and
 * details changed elsewhere while the form is open.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { type ImagePickerResult, launchImageLibraryAsync } from "expo-image-picker";
import { overlays } from "../../../core/dialogs/overlays";
import { openStores } from "../../../school/testStores";
import { openScreen } from "../../../shell/testApp";

// Jest lifts this call above the imports, so the app gets the mocked picker too.
jest.mock("expo-image-picker");

/**
 * Changes the school before the page opens, so that the form already comes with the given data. It
 * returns when the form's button is there.
 */
async function signInToForm(data = {}) {
  const { school } = openStores();
  await school.change(data);
  await openScreen("login");
  await fireEvent.press(screen.getByText("密码登录"));
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000003");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入密码"), "Abc-1234");
  await fireEvent.press(screen.getByText("登录"));
  await screen.findByText("完成");
  return school;
}

test("the form waits for a picture, from the album until the server has it", async () => {
  await signInToForm();

  // Both are replaced as soon as the app asks for a picture or sends one. Until the test calls
  // them, the album and the server stay pending.
  let pick = (_: ImagePickerResult) => {};
  let answer = (_: Response) => {};
  jest.mocked(launchImageLibraryAsync).mockImplementation(
    () =>
      new Promise((resolve) => {
        pick = resolve;
      }),
  );
  // Set only after the sign-in, whose own requests must not hang on this promise.
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const expectAnswer = async (text: string) => {
    await fireEvent.press(await screen.findByText("完成"));
    expect(overlays.toast?.text).toBe(text);
  };

  await fireEvent.press(screen.getByText("最多1张"));
  await fireEvent.press(screen.getByText("从手机相册选择"));
  // The form already refuses while the album is open, before there is anything to upload.
  await expectAnswer("图片上传中，请稍候");
  const picture = { mimeType: "image/png", uri: "file:///me.png", width: 1, height: 1 };
  await act(async () => pick({ canceled: false, assets: [picture] }));
  await expectAnswer("图片上传中，请稍候");
  const data = [{ path: "/me.png", originalName: "me.png" }];
  await act(async () => answer(Response.json({ code: 200, data })));
  await screen.findByText("1张/1");
  // The message is now about a missing detail, which shows that the picture no longer holds the
  // form back.
  await expectAnswer("请完善学历");
});

test("the form is the learner's even if the device can't store who is signing in", async () => {
  jest.spyOn(AsyncStorage, "setItem").mockRejectedValue(new Error("full"));
  const school = await signInToForm();
  const [request] = await school.requests("GET", "/api/app/user/collect");
  // With nothing stored, the token must come from what the app holds in memory.
  expect(request?.headers.authorization).toMatch(/^Bearer .+/);
});

test("what the learner has given on another device meanwhile stays", async () => {
  const city = { province_id: 330000, city_id: 330100, district_id: 330108 };
  // These settings and the city let the form pass its checks without further typing.
  const school = await signInToForm({
    learnerAttributes: { 1: { is_required: 2 }, 2: { is_required: 2 } },
    learners: { 3: city },
  });
  const goal = { attr_id: 6, type: 4, attr_val: "考研" };
  await school.change({ learners: { 3: { birthday: "1999-05-06", attr: [goal] } } });
  await fireEvent.changeText(screen.getByDisplayValue("晚风吹过"), "晚风");
  await fireEvent.press(screen.getByText("完成"));
  await school.settled();
  const { learners } = await school.data();
  // The form was loaded before the birthday and the goal existed. They survive because sending
  // reads the school's answers anew and lays only the learner's own changes over them.
  expect(learners[3]).toMatchObject({ nickname: "晚风", birthday: "1999-05-06", attr: [goal] });
});
