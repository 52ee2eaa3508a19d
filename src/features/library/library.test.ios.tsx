/*
 * Opens the library as a learner, presses a document and checks the screen, the count and the
 * sharing.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, press, shown, wait } from "../../shell/testApp";

test("iPhones show a document on a page of the app, which can be shared, and count it as read", async () => {
  const school = await openAsLearner("library");
  await press("家庭消防自查清单");
  expect(shown()).toBe("libraryDetail");
  expect(screen.getByRole("heading", { name: "家庭消防自查清单" })).toBeTruthy();
  // The single PUT comes from the press in the list, as the detail screen sends none itself.
  expect((await school.requests("PUT")).map(({ path }) => path)).toEqual([
    "/api/app/library/pv/20011",
  ]);
  await fireEvent.press(screen.getByLabelText("分享"));
  await wait(300);
  expect(screen.getByText("微信好友")).toBeTruthy();
});
