import { render, screen } from "@testing-library/react-native";
import { Image } from "./Image";

// In its place tests usually have one that doesn't care for screen readers.
jest.mock("react-native/Libraries/Image/Image", () =>
  jest.requireActual("react-native/Libraries/Image/Image"),
);

test("a picture has its name, but is no stop of its own for screen readers, or its button would have none", async () => {
  await render(
    <>
      <Image picture="module_common_back" alt="返回" />
      <Image picture="module_common_back" testID="ornament" />
    </>,
  );
  for (const picture of [screen.getByLabelText("返回"), screen.getByTestId("ornament")])
    expect(picture).not.toHaveProp("accessible", true);
});
