/*
 * Checks the daily limit on coupon offers, and the cases in which an offer must leave no trace.
 * The sheet's port and the router's answer are mocks, while the count goes through AsyncStorage,
 * so one visit sees what the visit before has saved. A fake clock fixes the day.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import { APP_SHOW_COUPON } from "../../../school/common/storageKeys";
import { CouponBean } from "../../../school/coupon/CouponBean";
import { MainApi } from "../../../school/main/MainApi";
import { ports } from "../../../school/ports";
import { openStores } from "../../../school/testStores";
import { offerNewUserCoupons } from "./offerNewUserCoupons";

const show = jest.fn();
ports.showCouponSheet = show;

const isOnTabs = jest.spyOn(globalRouter, "isCurrentRouteTop");

/**
 * A missing key is read as the text "null", which parses to null: the sign that nothing was
 * counted.
 */
const stored = async () => JSON.parse((await AsyncStorage.getItem(APP_SHOW_COUPON)) ?? "null");
const COUPONS = [Object.assign(new CouponBean(), { id: 1 })];

beforeEach(() => {
  // Months count from zero, so this is 5 March, nine o'clock, stored as "2025/03/05".
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 9) });
  openStores();
  show.mockClear();
  isOnTabs.mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

test("coupons are shown three times a day, and each offer counts", async () => {
  jest.spyOn(MainApi, "getNewUserCoupon").mockResolvedValue(COUPONS);
  const seen = [];
  for (let visit = 0; visit < 5; visit++) {
    await offerNewUserCoupons();
    seen.push(show.mock.calls.length);
  }
  // Visits four and five show nothing, yet they still raise the stored count to 5.
  expect(seen).toEqual([1, 2, 3, 3, 3]);
  expect(show).toHaveBeenCalledWith(1, COUPONS, true);
  expect(await stored()).toEqual({ count: 5, time: "2025/03/05" });

  // One minute past midnight is another day: the count starts again at 1 and the sheet appears a
  // fourth time.
  jest.setSystemTime(new Date(2025, 2, 6, 0, 1));
  await offerNewUserCoupons();
  expect(show).toHaveBeenCalledTimes(4);
  expect(await stored()).toEqual({ count: 1, time: "2025/03/06" });
});

test("without coupons, or once the learner has gone on, nothing is shown or counted", async () => {
  // There are coupons this time, but the router says that the tabs are no longer on top.
  isOnTabs.mockReturnValue(false);
  jest.spyOn(MainApi, "getNewUserCoupon").mockResolvedValue(COUPONS);
  await offerNewUserCoupons();
  isOnTabs.mockReturnValue(true);
  const getNewUserCoupon = jest.spyOn(MainApi, "getNewUserCoupon").mockResolvedValue([]);
  await offerNewUserCoupons();
  // A refused request is treated like an empty list and doesn't reach the caller.
  getNewUserCoupon.mockRejectedValue(new Refusal("", 500));
  await offerNewUserCoupons();
  expect(show).not.toHaveBeenCalled();
  expect(await stored()).toBeNull();
});
