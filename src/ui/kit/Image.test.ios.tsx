import { render, screen } from "@testing-library/react-native";
import { Image } from "./Image";

// In its place tests usually have one that doesn't care for screen readers.
jest.mock("react-native/Libraries/Image/Image", () =>
  jest.requireActual("react-native/Libraries/Image/Image"),
);

test("screen readers stop at a picture with a name, and at no other", async () => {
  await render(
    <>
      <Image picture="module_common_back" alt="返回" />
      <Image picture="module_common_back" testID="ornament" />
    </>,
  );
  expect(screen.getByLabelText("返回")).toHaveProp("accessible", true);
  expect(screen.getByTestId("ornament")).not.toHaveProp("accessible", true);
});
