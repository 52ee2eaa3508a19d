/*
 * Checks the coupon texts, the routes a coupon opens, the three kinds of card and the coupon
 * sheet. Cards and sheets talk to a school in memory, whose recorded requests show what was really
 * claimed. Routing is replaced by a spy, so a test sees the wanted page without opening it. Each
 * test starts with fresh stores, a signed-in learner and an emptied spy.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { listOf, plainToClass, toRecord } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import CouponItem from "../../features/coupon/CouponItem";
import { CouponActionEnum, CouponBean } from "../../school/coupon/CouponBean";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { ImageModalHost, ModalHost } from "../kit/ModalHost";
import { PortalHost } from "../kit/Portal";
import { daysOf, renderCommonScope, validityText } from "./couponTexts";
import HomeCouponItem from "./HomeCouponItem";
import NewCouponItem from "./NewCouponItem";
import { onUse } from "./onUse";
import { showCouponAlertView } from "./showCouponAlertView";

let school: SchoolInMemory;

/** What was claimed, in the order of the requests. */
async function claims(): Promise<unknown[]> {
  // A request that names a coupon in its body is listed by that, such as "1002"; others are listed
  // by path, so they still count.
  return (await school.requests())
    .filter(({ path }) => path.includes("GetCoupon"))
    .map(({ path, body }) => toRecord(body).coupon ?? path);
}

const toast = () => overlays.toast?.text;
/**
 * Shared by all tests, hence the clearing before each one; otherwise `calls[0]` could belong to an
 * earlier test.
 */
const push = jest.spyOn(globalRouter, "push").mockReturnValue();

beforeEach(async () => {
  ({ school } = openStores());
  await signIn(school);
  push.mockClear();
});

// The empty results cover a kind without any scope names, a scope its kind has no name for, and an
// unknown scope.
test.each([
  [1, 1, "全部课程"],
  [2, 2, "指定商品分类"],
  [4, 2, "指定讲师"],
  [4, 3, ""],
  [5, 4, "指定年级"],
  [6, 3, "指定电子书"],
  [3, 1, ""],
  [1, 0, ""],
])("kind %d with scope %d reads %p", (dis_type, scope_type, text) => {
  expect(renderCommonScope({ dis_type, scope_type })).toBe(text);
});

// Neither end is a number, so both are shown as written. "长期" fits beside the start; the other has
// 19 characters, more than the 10 of "yyyy.MM.dd", and moves to a new line.
test.each([
  ["长期", " 长期"],
  // A ticket has no room for it on the same line.
  ["2027-12-31 23:59:59", "\n2027-12-31 23:59:59"],
])("a range of dates takes seconds and what the school has written: %s", (valid_end, end) => {
  // Months count from 0, so 2 is March; the division turns milliseconds into seconds.
  const valid_start = new Date(2025, 2, 5, 18).getTime() / 1000;
  const coupon = plainToClass(CouponBean, { valid_type: 2, valid_start, valid_end });
  expect(validityText(coupon, "有效期：")).toBe(`有效期：2025.03.05 -${end}`);
});

test("a coupon is valid on the school's days, also where another day has begun", () => {
  // Minus 780 minutes is a device 13 hours ahead of UTC. There the end, 15:59 UTC on 31 January,
  // already falls on 1 February, yet the text must say the 31st.
  const zone = jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(-780);
  const [valid_start = 0, valid_end = 0] = ["2027-01-01T00:00+08:00", "2027-01-31T23:59+08:00"].map(
    (time) => Date.parse(time) / 1000,
  );
  expect(daysOf({ valid_start, valid_end })).toBe("2027.01.01 - 2027.01.31");
  // The spy sits on the prototype of every date, so it would shift later tests too.
  zone.mockRestore();
});

// Scope 1 opens the list of the coupon's kind, another scope the goods of that very coupon. Status
// 2 is spent: no route, only a toast.
test.each([
  [{ dis_type: 1, scope_type: 1 }, ["courseList"]],
  [{ dis_type: 2, scope_type: 1 }, ["goods"]],
  [{ dis_type: 4, scope_type: 1 }, ["appointment"]],
  [{ dis_type: 5, scope_type: 1 }, ["classes"]],
  [{ dis_type: 6, scope_type: 1 }, ["ebook"]],
  [{ dis_type: 1, scope_type: 3, id: 9 }, ["couponGoods", { type: 1, id: 9 }]],
  [{ dis_type: 1, scope_type: 1, status: 2 }, undefined],
])("the coupon %p opens %p", (coupon, opened) => {
  // These coupons aren't claimed, but `claimFirst` is false, so `claim` must not run; `fail`
  // throws if it does.
  onUse({}, plainToClass(CouponBean, coupon), false, fail);
  expect(push.mock.calls[0]).toEqual(opened);
  expect(toast()).toBe(opened ? undefined : "优惠券不可用");
});

const fail = () => {
  throw new Error("claimed");
};

describe("the card", () => {
  test("claims once, then offers the coupon's use", async () => {
    const onClick = jest.fn();
    const data = { id: 1002, dis_type: 1, scope_type: 3 };
    await render(
      <HomeCouponItem data={plainToClass(CouponBean, data)} clickUseEnable onClick={onClick} />,
    );
    // The delay keeps the first claim under way during the second press. A single "1002" among the
    // claims shows that the second sent nothing.
    await school.answer({ path: "api/app/batchUserGetCoupon", delay: 50 });
    await fireEvent.press(screen.getByText("立即领取"));
    await fireEvent.press(screen.getByText("立即领取"));
    await waitFor(() => expect(onClick).toHaveBeenCalledTimes(1));
    expect(toast()).toBe("领取成功");
    expect(await claims()).toEqual(["1002"]);

    await fireEvent.press(screen.getByText("立即使用"));
    expect(push).toHaveBeenCalledWith("couponGoods", { type: 1, id: 1002 });
  });

  // 1999 is in hundredths of a yuan: the ticket shows 19, neither 19.99 nor a rounded 20.
  test("names whole yuan", async () => {
    await render(<HomeCouponItem data={plainToClass(CouponBean, { discounted_price: 1999 })} />);
    expect(screen.getByText("19")).toBeVisible();
  });

  test("stays as it was when the school refuses, and says why", async () => {
    // The learner has this one already.
    await render(<HomeCouponItem data={plainToClass(CouponBean, { id: 1001 })} clickUseEnable />);
    await fireEvent.press(screen.getByText("立即领取"));
    await waitFor(() => expect(toast()).toBe("您已领取过该优惠券"));
    expect(screen.getByText("立即领取")).toBeTruthy();
  });
});

describe.each([
  ["ticket", NewCouponItem],
  ["flat row", CouponItem],
])("the %s", (_, Row) => {
  // The first claim leaves `is_can_get` at 1, so the button works again; the second uses up the
  // allowance. The press on "无法领取" then sends nothing, which leaves two requests.
  test("may be claimed as often as the school allows", async () => {
    const onChangeData = jest.fn();
    await render(
      <Row
        data={plainToClass(CouponBean, { id: 1003, is_can_get: 1, index: 4 })}
        isGet
        {...{ onChangeData }}
      />,
    );
    // The learner has one of three.
    await fireEvent.press(screen.getByText("立即领取"));
    await waitFor(() => expect(onChangeData).toHaveBeenCalledTimes(1));
    // The parent gets the whole coupon back, including the `index` it handed in.
    expect(onChangeData.mock.calls[0][0]).toMatchObject({ is_can_get: 1, index: 4 });
    await fireEvent.press(screen.getByText("立即领取"));
    await screen.findByText("无法领取");
    await fireEvent.press(screen.getByText("无法领取"));
    expect(await claims()).toHaveLength(2);
  });

  test("looks spent only while its owner is signed in", async () => {
    await render(<Row data={plainToClass(CouponBean, { id: 1, status: 1 })} />);
    // The pattern also matches the "unused" picture behind a greyed ticket, so null after signing
    // out means that both the stamp and the grey are gone.
    const pictures = () => JSON.stringify(screen.toJSON()).match(/module_coupon_\w*used\w*/g);
    expect(pictures()).toEqual(
      expect.arrayContaining([expect.stringMatching(/tag_used|used_icon/)]),
    );
    // Changing the store redraws the observing row, so it has to happen inside `act`.
    await act(async () => globalStore.accountStore.setLoginStatus(false));
    expect(pictures()).toBeNull();
  });
});

describe("the sheet", () => {
  const coupon = (id: number, is_draw = 0) => ({ id, is_draw, dis_type: 1, scope_type: 1 });
  const open = async (action: number, coupons: object[], onAction?: () => void) =>
    act(async () => showCouponAlertView(action, listOf(CouponBean, coupons), true, onAction));
  // A card and the sheet's button may carry the same label; the button is drawn last, so the last
  // match is the one meant.
  const pressed = async (text: string) =>
    fireEvent.press(screen.getAllByText(text).at(-1) as never);

  // The hosts must be mounted before a sheet is opened, as they are what draws it and the dialogs.
  beforeEach(async () => {
    await render(
      <>
        <ModalHost />
        <ImageModalHost />
        <PortalHost />
      </>,
    );
  });

  // 1001 and 1005 are claimed already, so only 1002 and 1004 may appear in the requests.
  test("after a sign-in claims what is left with one tap", async () => {
    const onAction = jest.fn();
    await open(
      CouponActionEnum.CLICK_GET,
      [coupon(1001, 1), coupon(1002), coupon(1004), coupon(1005, 1)],
      onAction,
    );
    expect(screen.getByText("您的专属优惠券")).toBeTruthy();
    // One by its own button, then the rest.
    await fireEvent.press(screen.getAllByText("立即领取")[0] as never);
    // The label left over is that of 1004, since the sheet's own button reads "一键领取".
    await waitFor(() => expect(screen.getAllByText("立即领取")).toHaveLength(1));
    await pressed("一键领取");
    await screen.findByText("已领取");
    expect(await claims()).toEqual(["1002", "1004"]);
    expect(screen.getAllByText("立即使用")).toHaveLength(4);
    await pressed("已领取");
    expect(toast()).toBe("请选择优惠券使用");
    // Counts the two presses of the sheet's button; the claim on the card isn't one of them.
    expect(onAction).toHaveBeenCalledTimes(2);
  });

  test("after a payment leads from the claim to the use", async () => {
    await open(CouponActionEnum.CLAIM, [coupon(1002)]);
    expect(screen.getByText("支付优惠")).toBeTruthy();
    await pressed("立即领取");
    // One is the card's button, the other the sheet's, which went from `CLAIM` to `USED`.
    await waitFor(() => expect(screen.getAllByText("立即使用")).toHaveLength(2));
    await pressed("立即使用");
    // With one coupon the sheet goes straight to its use: kind 1 with scope 1 is the course list.
    expect(push).toHaveBeenCalledWith("courseList");
    await waitFor(() => expect(screen.queryByText("支付优惠")).toBeNull());
  });

  // The learner has 1001 already, so the school refuses the joint request and neither card may
  // change, not even that of 1002.
  test("offers another try after a refusal", async () => {
    await open(CouponActionEnum.CLICK_GET, [coupon(1001), coupon(1002)]);
    await pressed("一键领取");
    await waitFor(() => expect(toast()).toBe("您已领取过该优惠券"));
    expect(screen.getByText("一键领取")).toBeTruthy();
    expect(screen.getAllByText("立即领取")).toHaveLength(2);
  });

  // Both sheets are asked for at once. The texts of the first must be alone on the screen until
  // its button closes it.
  test("opens once the one before it is closed", async () => {
    await open(CouponActionEnum.KNOWN, [{ ...coupon(1006, 1), full_reduction: 9900 }]);
    await open(CouponActionEnum.CLICK_GET, [coupon(1002)]);
    expect(screen.getByText("满99.00可用")).toBeTruthy();
    expect(screen.queryByText("您的专属优惠券")).toBeNull();
    await pressed("已知晓");
    expect(await screen.findByText("您的专属优惠券")).toBeTruthy();
    await waitFor(() => expect(screen.queryByText("您的优惠已到账")).toBeNull());
    expect(screen.queryByText("满99.00可用")).toBeNull();
    expect(screen.getByText("一键领取")).toBeTruthy();
  });
});
