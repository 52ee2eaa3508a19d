/*
 * Drives the search page through its field and buttons, once with results on the page itself and
 * once as a picker that returns the text. Going back is stubbed, so the page stays mounted after
 * it would have closed and the tests can go on using it.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores } from "../../school/testStores";
import { SearchScreen } from "./SearchScreen";

// The page is rendered without a navigator, where the real `useFocusEffect` would throw.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useFocusEffect: () => {},
}));

const goBack = jest.spyOn(globalRouter, "goBack").mockImplementation(() => {});
/**
 * Finds the field by its default placeholder, which is also its label.
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("请输入内容"), text);
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  openStores();
  goBack.mockClear();
});

test("has the results of the last search, whatever is typed since, and returns to the history", async () => {
  await render(
    <SearchScreen
      searchHistorySaveKey="COURSE_HISTORY"
      needSearchKeyWordList
      renderContentList={(text, search) => (
        <Text>
          第{search}次：{text}
        </Text>
      )}
    />,
  );
  await type("会计");
  await fireEvent.press(await screen.findByText(/初级会计/));
  // Typing alone leaves the results of search 1 standing; they change when the button is pressed.
  await type("英语");
  expect(screen.getByText(/第1次：初级会计/)).toBeTruthy();
  await press("搜索");
  expect(screen.getByText("第2次：英语")).toBeTruthy();

  await fireEvent.press(screen.getByLabelText("清空"));
  await press("英语");
  expect(screen.getByText("第3次：英语")).toBeTruthy();

  // Blanks count as an empty box, so the button reads 取消 and leaves the page.
  await type("  ");
  await press("取消");
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.getByText("历史搜索")).toBeTruthy();
});

test("takes the text back to the screen that asked for it", async () => {
  const onSearch = jest.fn();
  await render(<SearchScreen searchHistorySaveKey="TEACHER_HISTORY" onSearch={onSearch} />);
  await type("林");
  await press("搜索");
  // The chip appears once the text has been saved, hence the waiting query.
  await fireEvent.press(await screen.findByText("林"));
  await type("");
  await press("取消");
  // The button, the chip and 取消 each hand over a text, the last one an empty one.
  expect(onSearch.mock.calls).toEqual([["林"], ["林"], [""]]);
  expect(goBack).toHaveBeenCalledTimes(3);
});
