/*
 * Tests the store by itself, without a screen, against a school in memory whose answers can be
 * made to fail or come late. It checks that the four requests of a refresh don't depend on each
 * other, that a slow one doesn't hold up the page, and that neither a former campus nor an
 * outdated request leaves its data behind.
 */
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { CampusBean } from "../../../school/campus/CampusStore";
import { globalStore } from "../../../school/globalStore";
import { openStores } from "../../../school/testStores";
import { LoadState } from "../../../ui/states/LoadState";
import { IndexHomeStore } from "./IndexHomeStore";

/**
 * The names are the same as in parts and ALL, so that the test for each path can expect exactly
 * its own part to be missing.
 */
const PATHS = {
  rows: "api/app/recommend/appIndex",
  entrances: "api/app/nav",
  banners: "api/app/banner",
  countdown: "api/app/config/down_setting",
};

let home: IndexHomeStore;
let school: SchoolInMemory;

// The stores have to be opened first, because a new IndexHomeStore reads the current campus at
// once.
beforeEach(() => {
  ({ school } = openStores());
  home = new IndexHomeStore();
});

/**
 * The banners count as there while their place is merely kept, so true doesn't prove that any have
 * arrived.
 */
const parts = () => ({
  rows: home.rowsState === LoadState.Finish && home.rows.length > 0,
  entrances: home.navData.length > 0,
  banners: home.isShowBanner,
  countdown: home.countDownData.is_down === 1,
});

const ALL = { rows: true, entrances: true, banners: true, countdown: true };

test.each(Object.entries(PATHS))(
  "without its %s the rest of the page stands",
  async (part, path) => {
    await school.answer({ path, code: 500 });
    await home.refresh();
    expect(home.isLoading).toBe(false);
    expect(parts()).toEqual({ ...ALL, [part]: false });
    // Loads the missing part as well, so that there is something to keep when the same request
    // fails again.
    await home.refresh();
    await school.answer({ path, code: 500 });
    // The learner comes back.
    await home.refresh(false);
    expect(parts()).toEqual(ALL);
  },
);

test("the page doesn't wait for its slowest part, which comes later", async () => {
  jest.useFakeTimers();
  await school.answer({ path: PATHS.rows, delay: 1400 });
  // Not awaited yet: under fake timers it can't end until the clock is moved on.
  const all = home.refresh();
  // Just past the 1000 ms that the page waits. Three answers are in, so the page shows; the rows
  // follow at 1100 + 300 = 1400 ms.
  await jest.advanceTimersByTimeAsync(1100);
  expect([home.isLoading, home.rowsState]).toEqual([false, LoadState.Loading]);
  expect(parts()).toEqual({ ...ALL, rows: false });
  await jest.advanceTimersByTimeAsync(300);
  await all;
  expect(parts()).toEqual(ALL);
  jest.useRealTimers();
});

test("a place is kept for banners that come late", async () => {
  jest.useFakeTimers();
  await school.answer({ path: PATHS.banners, delay: 1400 });
  const all = home.refresh();
  await jest.advanceTimersByTimeAsync(1100);
  // The list is empty and yet the banner counts as shown, because its answer is still due.
  expect([home.isLoading, home.bannerData.length, home.isShowBanner]).toEqual([false, 0, true]);
  await jest.advanceTimersByTimeAsync(300);
  await all;
  jest.useRealTimers();
});

test("another campus whose parts can't be loaded doesn't show those of the former one", async () => {
  await home.refresh();
  // An id other than the one the store was made with, which makes the next refresh empty banners,
  // entrances and tabs before it asks.
  globalStore.campusStore.setCurrentSchool(Object.assign(new CampusBean(), { id: 2 }));
  for (const path of [PATHS.rows, PATHS.entrances, PATHS.banners]) {
    await school.answer({ path, code: 500 });
  }
  await home.refresh();
  expect([home.navData, home.bannerData, home.tabs]).toEqual([[], [], []]);
});

test("an answer without readable floors is a failure, and not an empty page", async () => {
  await school.answer({ path: PATHS.rows, data: { floors: "none" } });
  await home.refresh();
  expect(home.rowsState).toBe(LoadState.Error);
});

test("a late answer to an earlier request doesn't replace the newer one", async () => {
  await school.answer({ path: PATHS.banners, data: [{ banner_img: "old.jpg" }], delay: 60 });
  const old = home.refresh();
  await home.refresh();
  // The first request has to end before the check, or its late banner would have had no chance to
  // replace the four.
  await old;
  expect(home.bannerData).toHaveLength(4);
});
