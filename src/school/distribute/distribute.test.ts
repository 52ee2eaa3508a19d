/*
 * Runs the distribution code against a school held in memory. A test sets the school's answer for
 * a path, acts through the store, the router helper or the API, and then looks at the requests
 * made, the stored id or the page opened. The binding tests share the helpers at the top of their
 * block; the last test needs no school and checks a bean alone.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { plainToClass } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { openStores, signIn } from "../testStores";
import { DistributeApi } from "./DistributeApi";
import { DistributeRouterHelper } from "./DistributeRouterHelper";
import { DistributeCustomerBean } from "./distributeBeans";
import { ShareGoodsTypeEnum } from "./distributeVocabulary";

let school: SchoolInMemory;
// The binding tests compare complete lists of requests, so each test has to start with a school
// that has none on record.
beforeEach(() => {
  ({ school } = openStores());
});

describe("binding the learner to a distributor", () => {
  const path = (uid: string) => `/api/distribute/item/bind/${uid}`;
  // Without an argument `undefined` reaches the store, whose default then makes it look for a
  // stored id.
  const bind = (uid?: string) => globalStore.distributeStore.bindDistribute(uid);
  // Id 0 stands for a visitor and signs nobody in.
  const enter = async (id: number) => (id ? signIn(school, id) : undefined);
  const bound = async () =>
    (await school.requests()).map(({ path }) => path).filter((asked) => asked.includes("/bind/"));

  test("is tried again until it succeeds", async () => {
    await enter(1);
    await school.answer({ path: path("9"), code: 500 });
    await bind("9");
    expect(await StorageHelper.get("distribute_uid")).toBe("9");
    await school.answer({ path: path("9"), data: null });
    await bind();
    // The second call finds the stored "9", succeeds and empties it. The third finds nothing and
    // returns before any request, hence two requests in all and not three.
    await bind();
    expect(await bound()).toEqual([path("9"), path("9")]);
  });

  // The numbers are who follows the link, who signs in next, and the requests before and after
  // that. A visitor has no token, so the first row starts at 0; in the second row learner 2 isn't
  // the follower, so the count stays at 1.
  test.each([
    ["a visitor's waits for whoever signs in", 0, 2, 0, 1],
    ["a learner's waits for them", 1, 2, 1, 1],
    ["a learner's waits for them, also after a new sign-in", 1, 1, 1, 2],
  ])("%s", async (_, follower, next, before, after) => {
    // The failure keeps the id stored; a successful binding would leave nothing to wait for the
    // next sign-in.
    await school.answer({ path: path("9"), code: 500 });
    await enter(follower);
    await bind("9");
    expect(await bound()).toHaveLength(before);
    globalStore.accountStore.loginOut();
    await enter(next);
    // No call to `bind` comes before this count: signing in itself sets off the new try.
    expect(await bound()).toHaveLength(after);
  });

  test("is done for whoever is signed in to the app around the page alone", async () => {
    // Sets the token without a sign-in, since `bindDistribute` asks for a token, not for
    // `isLogin`, before it sends.
    globalStore.accountStore.token = "of the app";
    await bind("9");
    expect(await bound()).toEqual([path("9")]);
  });

  test("takes the link that was opened last", async () => {
    await enter(1);
    // The answer for 8 comes late, after 9 has been stored and has failed. The call for 8 must
    // then see that the stored id is no longer its own; emptying it regardless would lose 9.
    await school.answer({ path: path("8"), data: null, delay: 20 });
    await school.answer({ path: path("9"), code: 500 });
    await Promise.all([bind("8"), bind("9")]);
    expect(await StorageHelper.get("distribute_uid")).toBe("9");
  });

  test("keeps an id from a link within its part of the path", async () => {
    await enter(1);
    await bind("../../app/cancel?x=");
    // Slashes, `?` and `=` are sent encoded, which keeps the id one part of the path. Left as they
    // are, the two `..` would climb to `/api/distribute/app/cancel`.
    expect(await bound()).toEqual([path(encodeURIComponent("../../app/cancel?x="))]);
  });
});

// The empty list is the reply for a learner without an application. Only 2 and 4 open the centre,
// which is handed the status; a refusal leads back to recruitment.
test.each([
  [[], ["distributeRecruit"]],
  [{ status: 1 }, ["distributeRecruit"]],
  [{ status: 2 }, ["distribute", { status: 2 }]],
  [{ status: 3, refuse_reason: "资料不全" }, ["distributeRecruit"]],
  [{ status: 4 }, ["distribute", { status: 4 }]],
])("an application %p leads to %p", async (data, opened) => {
  // The stub keeps the router from really navigating and records the arguments; it is restored at
  // the end so that later tests get the real `push`.
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  await school.answer({ path: "api/app/distribute/apply/result", data });
  await DistributeRouterHelper.enter();
  expect(push.mock.calls).toEqual([opened]);
  push.mockRestore();
});

test("an invitation's poster belongs to no item, and lies at the school", async () => {
  await school.answer({ path: "api/distribute/item/share/0/3/0", data: { img_src: ["a.png"] } });
  const posters = await DistributeApi.getShareImage(0, ShareGoodsTypeEnum.NONE, 0);
  expect(posters).toEqual(["http://school.test/a.png"]);
});

test("a customer's row hides the number and tells how long the bond holds", () => {
  // Months count from 0, so 2 is March; dividing by 1000 gives seconds, and 86400 more is the next
  // day.
  const day = new Date(2026, 2, 8).getTime() / 1000;
  const record = { mobile: "13800000002", updated_at: day, untie_at: day + 86400 };
  // Status 1 is still bound, so the range stays open although `untie_at` is filled; status 2 below
  // shows that date. The record has no `recent_order_time`, whose default 0 gives "-".
  const bound = plainToClass(DistributeCustomerBean, { ...record, status: 1 });
  expect(bound.getMobile()).toBe("138****0002");
  expect(bound.getTimeRange()).toBe("2026/03/08 ~ 至今");
  expect(bound.getRecentOrderTime()).toBe("-");
  const unbound = plainToClass(DistributeCustomerBean, { ...record, status: 2 });
  expect(unbound.getTimeRange()).toBe("2026/03/08 ~ 2026/03/09");
});
