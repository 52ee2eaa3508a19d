import { screen } from "@testing-library/react-native";
import { openAsLearner, press, shown } from "../../shell/testApp";

test("iPhones show a document on a page of the app, and count it as read", async () => {
  const school = await openAsLearner("library");
  await press("家庭消防自查清单");
  expect(shown()).toBe("libraryDetail");
  expect(screen.getByRole("heading", { name: "家庭消防自查清单" })).toBeTruthy();
  expect((await school.requests("PUT")).map(({ path }) => path)).toEqual([
    "/api/app/library/pv/20011",
  ]);
});
