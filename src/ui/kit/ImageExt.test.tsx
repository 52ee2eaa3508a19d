/*
 * Checks when `ImageExt` shows its fallback: instead of a picture that failed, and behind one that
 * is still loading.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { image } from "../../core/pictures/images";
import { ImageExt } from "./ImageExt";

test("a picture that fails gives way to the avatar, until another one is tried", async () => {
  const avatar = image("module_common_ic_head_default");
  const draw = (uri: string) => <ImageExt testID="picture" source={{ uri }} />;
  const shown = () => screen.getByTestId("picture", { includeHiddenElements: true }).props.source;

  await render(draw("https://school.test/a.jpg"));
  await fireEvent(screen.getByTestId("picture", { includeHiddenElements: true }), "error", {});
  expect(shown()).toEqual(avatar);
  // A failure counts only until the address changes. Going on to b forgets that a failed, so a is
  // tried again on its return.
  for (const uri of ["https://school.test/b.jpg", "https://school.test/a.jpg"]) {
    await screen.rerender(draw(uri));
    expect(shown()).toEqual({ uri });
  }
});

test("only a picture that has to come stands behind another one meanwhile", async () => {
  const placeholder = () =>
    screen.getByTestId("picture", { includeHiddenElements: true }).props.defaultSource;
  await render(<ImageExt testID="picture" source={{ uri: "https://school.test/a.jpg" }} />);
  expect(placeholder()).toBeTruthy();
  // A picture packaged with the app has no address to load from, so `uriOf` gives undefined and
  // nothing is put behind it.
  await screen.rerender(<ImageExt testID="picture" source={image("module_common_back")} />);
  expect(placeholder()).toBeUndefined();
});
