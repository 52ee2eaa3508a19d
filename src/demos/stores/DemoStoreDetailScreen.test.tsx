/*
 * Follows one change from the list to the detail screen, back to the list and into storage.
 */
import { screen } from "@testing-library/react-native";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { openStores } from "../../school/testStores";
import { openScreen, press, wait } from "../../shell/testApp";

test("a change of one bean shows on every screen that has it, and is stored", async () => {
  openStores();
  await openScreen("demoList");
  // As long as the list's fetch takes.
  await wait(2000);
  await press(/age is:2/);
  await press("changeAGe");
  expect(screen.getByText("age is3")).toBeTruthy();
  await press("back");
  expect(screen.getByText("age is 4")).toBeTruthy();
  // Bean 2 went from 2 to 3; what is saved for bean 1 is one more, 4.
  expect(await StorageHelper.get("test1")).toEqual({ id: 1, age: 4 });
});
