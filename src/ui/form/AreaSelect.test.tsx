/*
 * Runs the area picker against a replaced fetch, which answers area requests from `levels` and
 * notes them in `asked`. Taking a key out of `levels` makes that level fail, and putting it back
 * lets the next request succeed. The tests use this to follow the picker from its first place
 * through a failed level to the retry on opening.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { openStores } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { Text } from "../kit/Text";
import { AreaSelect } from "./AreaSelect";

const initFullName = jest.fn();
const onChange = jest.fn();

/** What the server names below each area; a level that is missing can't be loaded. */
let levels: Record<number, [id: number, area_name: string][]>;
/**
 * The parent ids in the order of the requests, 0 for the provinces.
 */
let asked: number[];

beforeEach(() => {
  levels = {
    0: [
      [1, "浙江省"],
      [2, "海南省"],
    ],
    1: [
      [11, "杭州市"],
      [12, "宁波市"],
    ],
    2: [[21, "三沙市"]],
    11: [[111, "上城区"]],
    12: [[121, "海曙区"]],
    21: [],
  };
  asked = [];
  const { school } = openStores();
  globalThis.fetch = async (input, init) => {
    // Other addresses have no match and give NaN, so they go on to the school's fetch. The check
    // is for NaN because 0 is a real parent.
    const parent = Number(/sonArea\/(\d+)/.exec(String(input))?.[1]);
    if (Number.isNaN(parent)) return school.fetch(input, init);
    asked.push(parent);
    const level = levels[parent];
    // Rejects as fetch does without a network, where an error status would still resolve.
    if (!level) throw new TypeError("offline");
    const data = level.map(([id, area_name]) => ({ id, area_name }));
    return new Response(JSON.stringify({ code: 200, data }));
  };
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const open = async (ids: { provinceId?: number; cityId?: number; districtId?: number } = {}) => {
  await render(
    <Provider>
      <AreaSelect {...ids} initFullName={initFullName} onChange={onChange}>
        <Text>所在城市</Text>
      </AreaSelect>
    </Provider>,
  );
};
const press = (text: string) => fireEvent.press(screen.getByText(text));

// Without a fourth entry the confirmed name equals the initial one. No level knows 99 or 98, so
// the wheels fall back to the first city, 11, and its first district, 111. Without any ids the
// initial name is empty, though the wheels already stand at the first place.
test.each([
  [{}, "", [1, 11, 111], "浙江省杭州市上城区"],
  [{ provinceId: 1, cityId: 12, districtId: 121 }, "浙江省宁波市海曙区", [1, 12, 121]],
  [{ provinceId: 1, cityId: 99, districtId: 98 }, "浙江省杭州市上城区", [1, 11, 111]],
])("%j opens at its place", async (ids, initial, expected, fullName = initial) => {
  await open(ids);
  await waitFor(() => expect(initFullName.mock.calls).toEqual([[initial]]));
  await press("所在城市");
  await press("确定");
  const [provinceId, cityId, districtId] = expected;
  expect(onChange.mock.calls).toEqual([[{ provinceId, cityId, districtId, fullName }]]);
  // One request for each level: opening and confirming add none once the place is complete.
  expect(asked).toHaveLength(3);
});

test("a city is enough where it has no districts, once the school has said so", async () => {
  // Without key 21 the districts of 三沙市 can't be loaded, which differs from the empty list that
  // says there are none.
  const { 21: districts = [], ...others } = levels;
  levels = others;
  await open({ provinceId: 1, cityId: 12, districtId: 121 });
  await waitFor(() => expect(initFullName).toHaveBeenCalledTimes(1));
  await press("所在城市");
  await press("海南省");
  await screen.findByText("三沙市");
  await press("确定");
  // The failed level leaves the store without a place, so confirming only shows this message.
  expect(overlays.toast?.text).toBe("数据正在请求中，请重新选择");
  expect(onChange).not.toHaveBeenCalled();

  levels[21] = districts;
  // The picker slides out first.
  await fireEvent.press(await screen.findByText("所在城市"));
  await press("确定");
  const place = { provinceId: 2, cityId: 21, districtId: 0, fullName: "海南省三沙市" };
  expect(onChange.mock.calls).toEqual([[place]]);
  // The initial name is reported after mounting, not after later turns.
  expect(initFullName).toHaveBeenCalledTimes(1);
});

test("opening the picker asks again for a level that could not be loaded", async () => {
  const { 1: cities = [], ...others } = levels;
  levels = others;
  await open();
  await waitFor(() => expect(asked).toEqual([0, 1]));
  levels[1] = cities;
  await press("所在城市");
  await screen.findByText("上城区");
  // The provinces are kept from the first request; the failed level 1 is asked for again, and only
  // then is 11 known.
  expect(asked).toEqual([0, 1, 1, 11]);
});
