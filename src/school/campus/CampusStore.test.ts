/*
 * Tests how `CampusStore` picks the current campus from the stored choice and the list of all.
 * `start` stores a choice if one is given, mocks the list and runs `task`, which can be repeated
 * on the same store to play a later load.
 */
import { plainToClass } from "../../core/beans";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { SCHOOL } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { CampusApi, ProvinceBean } from "./CampusApi";
import { CAMPUS_CHANGED, type CampusStore } from "./CampusStore";

const school = (school_id: number) => ({
  school_id,
  school_name: `S${school_id}`,
  district_name: "D",
});
/**
 * Each argument is one city, given as the ids of its campuses: `province([], [1])` has an empty
 * city before one with campus 1.
 */
const province = (...cities: number[][]) =>
  plainToClass(ProvinceBean, {
    province_name: "P",
    city: cities.map((ids) => ({ city_name: "C", schools: ids.map(school) })),
  });

let campuses: CampusStore;

beforeEach(() => {
  openStores();
  campuses = globalStore.campusStore;
});

/**
 * The choice must be stored before `task` runs, since that reads it first.
 */
const start = async (provinces: ProvinceBean[], stored?: object) => {
  if (stored) await StorageHelper.save(SCHOOL, { currentSchool: stored });
  jest.spyOn(CampusApi, "getCampusNav").mockResolvedValue(provinces);
  await campuses.task();
};

test("the tree becomes rows below their headings, and the first campus the current one", async () => {
  await start([province([1, 2])]);
  expect(campuses.campusList.map(({ value, school, id }) => [value, school, id])).toEqual([
    ["P", "", 0],
    ["C", "", 0],
    ["D", "S1", 1],
    ["D", "S2", 2],
  ]);
  expect(campuses.isSingleSchool).toBe(false);
  expect(campuses.getSchoolId()).toBe(1);
});

// Id 9 isn't in the list, so the campus is reset to id 0. For `province([], [1])` the rows are P,
// C, C and S1; the third is a heading, whose id is 0.
test.each([
  ["the stored one", [province([1, 2])], { id: 2 }, 2],
  ["none when the stored one has gone", [province([1, 2])], { id: 9 }, 0],
  ["none when the first city has no campus", [province([], [1])], undefined, 0],
  ["none without a list", [], undefined, 0],
])("the current campus is %s", async (_, provinces, stored, id) => {
  await start(provinces, stored);
  expect(campuses.getSchoolId()).toBe(id);
});

// The first load moves the id from 0 to 1 and sends the event. In the second, `task` makes the
// stored campus 2 current before the list arrives, so choosing it again changes no id.
test("open pages load anew when the list brings another campus", async () => {
  const reload = jest.fn();
  const listening = addEventListener(CAMPUS_CHANGED, reload);
  await start([province([1, 2])]);
  expect(reload).toHaveBeenCalledTimes(1);
  await start([province([1, 2])], { id: 2 });
  expect(reload).toHaveBeenCalledTimes(1);
  listening.remove();
});

test("a learner who has chosen a campus doesn't wait for the list of all", async () => {
  await StorageHelper.save(SCHOOL, { currentSchool: { id: 2 } });
  // This promise never settles, so `task` can only end by giving up the wait.
  jest.spyOn(CampusApi, "getCampusNav").mockReturnValue(new Promise(() => {}));
  await campuses.task();
  expect(campuses.getSchoolId()).toBe(2);
});

test("an unreachable server leaves everything as it was", async () => {
  await start([province([1, 2])]);
  jest.spyOn(CampusApi, "getCampusNav").mockRejectedValue(new TypeError("Network request failed"));
  await campuses.task();
  expect(campuses.campusList).toHaveLength(4);
  expect(campuses.getSchoolId()).toBe(1);
});
