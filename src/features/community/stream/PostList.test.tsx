/*
 * Checks that PostStream's takeBack keeps a failed choice when the board before it was empty.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, press, wait } from "../../../shell/testApp";

const POSTS = "/api/app/community/post";

test("where a board without posts was open, another try loads the board that was pressed last and failed", async () => {
  const school = await openAsLearner("communityGroupDetail", { id: 1 });
  const choose = async (board: string) => {
    await fireEvent.press(screen.getByRole("tab", { name: board }));
    await wait(1000);
  };
  await school.answer({ path: POSTS, data: { list: [] } });
  await choose("答疑互助");
  await school.answer({ path: POSTS, status: 502 });
  await choose("打卡日记");
  await press("重试");
  const asked = await school.requests("GET", POSTS);
  // Board 2 came back empty, so no answered choice was left to return to; the failed board 3 stays
  // chosen and 重试 asks for it again.
  expect(asked.map(({ query }) => query.plate_id ?? "")).toEqual(["", "2", "3", "3"]);
});
