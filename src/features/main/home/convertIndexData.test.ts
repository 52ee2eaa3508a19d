/*
 * Feeds small floors through the conversion and checks the kinds of rows, their tab targets, their
 * places and which floors have a tab. The floors are built from plain objects as the school would
 * send them, so the reading of the beans is tested along with it.
 */
import { listOf } from "../../../core/beans";
import { HomeFloorBean } from "../../../school/main/mainBeans";
import { convertIndexData, hasTab } from "./convertIndexData";

const items = (count: number) => Array.from({ length: count }, (_, index) => ({ id: index + 1 }));

/**
 * Takes pairs of a channel and a number of items. Items carry nothing but an id, since the rows
 * depend on how many there are and not on what they say.
 */
const convert = (...floors: [channel: object, count: number][]) =>
  convertIndexData(
    listOf(
      HomeFloorBean,
      floors.map(([channel_info, count]) => ({ channel_info, list: items(count) })),
    ),
  );

// The last column lists the dataType of each row, where -1 is the title. Nine courses with style 2
// give a title and six cards; with style 3 they give a title and one card that holds them all.
// Types written as text, such as "31", are read as numbers.
test.each([
  ["courses", { type: 1 }, 2, [-1, 1, 1]],
  [
    "courses with teachers, of which six",
    { type: 1, style_type: 2 },
    9,
    [-1, ...Array(6).fill(100)],
  ],
  ["courses side by side", { type: 1, style_type: 3 }, 9, [-1, 101]],
  ["courses under other numbers", { type: 12 }, 1, [-1, 1]],
  ["public lessons", { type: 5, style_type: 2 }, 4, [-1, 5]],
  ["public lessons with pictures", { type: 5, style_type: 1 }, 4, [-1, 102]],
  ["classes", { type: 10, style_type: 1 }, 1, [-1, 10]],
  ["classes with teachers", { type: 10, style_type: 0 }, 1, [-1, 103]],
  ["micro-lessons", { type: 21 }, 8, [-1, 21]],
  ["a floor of nothing", { type: 1 }, 0, []],
  ["an advert with a title", { type: 18, is_first_show: 1 }, 0, [-1, 18]],
  ["an advert without", { type: 18, is_first_show: 2 }, 0, [18]],
  ["mini programs", { type: "31" }, 0, [31]],
  ["books", { type: "30" }, 8, [30]],
  ["no books", { type: 30 }, 0, []],
])("%s", (_, channel, count, rows) => {
  expect(convert([channel, count]).map(({ dataType }) => dataType)).toEqual(rows);
});

test("each tab leads to the first row of its floor", () => {
  const rows = convert(
    [{ id: 7, type: 6 }, 2],
    [{ id: 8, type: 18 }, 0],
    [{ id: 9, type: 18, is_first_show: 1 }, 0],
  );
  // Floor 7 has a title and two cards, and only its title carries the id. Floor 8 has no title, so
  // the advert itself carries it.
  expect(rows.map(({ sectionId }) => sectionId)).toEqual([
    7,
    undefined,
    undefined,
    8,
    9,
    undefined,
  ]);
});

test("the last card shown closes its floor, also where the floor has more", () => {
  const rows = convert([{ type: 7 }, 8], [{ type: 7 }, 1]);
  const closing = rows
    .filter(({ place }) => place && place.at === place.of - 1)
    .map(({ index }) => index);
  // The first floor takes the indexes 0 to 6, a title and six of its eight cards. The second has
  // its title at 7 and its only card at 8.
  expect(closing).toEqual([6, 8]);
});

test("floors with something to show get a tab, books and clock-ins don't", () => {
  const floor = (id: number, type: unknown, list: object[]) => ({
    channel_info: { id, type },
    list,
  });
  const floors = listOf(HomeFloorBean, [
    floor(1, 18, []),
    floor(2, 1, []),
    floor(3, "31", [{}]),
    floor(4, 30, [{}]),
    floor(5, 1, [{}]),
  ]);
  // Floor 1 is an advert and needs no items, floor 2 is empty, and floors 3 and 4 get no tab
  // although they have an item.
  expect(floors.filter(hasTab).map(({ channel_info }) => channel_info.id)).toEqual([1, 5]);
});
