import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { plainToClass } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { DistributeApi } from "./DistributeApi";
import { DistributeGlobalStore } from "./DistributeGlobalStore";
import { DistributeRouterHelper } from "./DistributeRouterHelper";
import { DistributeCustomerBean } from "./distributeBeans";
import { ShareGoodsTypeEnum } from "./distributeVocabulary";

let school: SchoolInMemory;
beforeEach(() => {
  ({ school } = openStores());
});

const requestedPaths = async () => (await school.requests()).map(({ path }) => path);

describe("binding the learner to a distributor", () => {
  const store = new DistributeGlobalStore();
  const path = (uid: string) => `/api/distribute/item/bind/${uid}`;

  test("is tried again until it succeeds", async () => {
    await school.answer({ path: path("9"), code: 500 });
    await store.bindDistribute("9");
    expect(await StorageHelper.get("distribute_uid")).toBe("9");
    await school.answer({ path: path("9"), data: null });
    await store.bindDistribute();
    await store.bindDistribute();
    expect(await requestedPaths()).toEqual([path("9"), path("9")]);
  });

  test.each([
    ["a visitor's goes to whoever signs in", 0, 2, 2],
    ["a learner's waits for them", 1, 2, 1],
    ["a learner's waits for them, also after a new sign-in", 1, 1, 2],
  ])("%s", async (_, follower, next, requests) => {
    const { accountStore } = globalStore;
    const enter = (id: number) => id && accountStore.loginSuccess(`token-${id}`, id, false);
    await school.answer({ path: path("9"), code: 500 });
    enter(follower);
    await store.bindDistribute("9");
    accountStore.loginOut();
    enter(next);
    await store.bindDistribute();
    expect((await requestedPaths()).filter((asked) => asked === path("9"))).toHaveLength(requests);
  });

  test("takes the link that was opened last", async () => {
    await school.answer({ path: path("8"), data: null, delay: 20 });
    await school.answer({ path: path("9"), code: 500 });
    await Promise.all([store.bindDistribute(8), store.bindDistribute(9)]);
    expect(await StorageHelper.get("distribute_uid")).toBe("9");
  });

  test("keeps an id from a link within its part of the path", async () => {
    await store.bindDistribute("../../app/cancel?x=");
    expect(await requestedPaths()).toEqual([path(encodeURIComponent("../../app/cancel?x="))]);
  });
});

test.each([
  [[], ["distributeRecruit"]],
  [{ status: 1 }, ["distributeRecruit"]],
  [{ status: 2 }, ["distribute", { status: 2 }]],
  [{ status: 3, refuse_reason: "资料不全" }, ["distributeRecruit"]],
  [{ status: 4 }, ["distribute", { status: 4 }]],
])("an application %p leads to %p", async (data, opened) => {
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  await school.answer({ path: "api/app/distribute/apply/result", data });
  await DistributeRouterHelper.enter();
  expect(push.mock.calls).toEqual([opened]);
  push.mockRestore();
});

test("an invitation's poster belongs to no item", async () => {
  await school.answer({ path: "api/distribute/item/share/0/3/0", data: { img_src: ["a.png"] } });
  expect(await DistributeApi.getShareImage(0, ShareGoodsTypeEnum.NONE, 0)).toEqual(["a.png"]);
});

test("a customer's row hides the number and tells how long the bond holds", () => {
  const day = new Date(2026, 2, 8).getTime() / 1000;
  const record = { mobile: "13800000002", updated_at: day, untie_at: day + 86400 };
  const bound = plainToClass(DistributeCustomerBean, { ...record, status: 1 });
  expect(bound.getMobile()).toBe("138****0002");
  expect(bound.getTimeRange()).toBe("2026/03/08 ~ 至今");
  expect(bound.getRecentOrderTime()).toBe("-");
  const unbound = plainToClass(DistributeCustomerBean, { ...record, status: 2 });
  expect(unbound.getTimeRange()).toBe("2026/03/08 ~ 2026/03/09");
});
