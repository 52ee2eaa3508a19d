/*
 * Plays whole purchases through the school's routes: price an order, place it, pay it, then look
 * at what has changed. Requests go through post or school.ask with a session token, and assertions
 * compare the replies, or the stored records where no reply shows the effect. The expected ids,
 * prices and counts are those of the school's initial data, so a change there can break these
 * tests. Prices are in fen.
 */
import { SchoolInMemory } from "./inMemory.ts";

let school: SchoolInMemory;
let token: string;

// Each test gets a school of its own, since orders use up coupons, stock and lessons that the next
// test counts on.
beforeEach(async () => {
  school = new SchoolInMemory();
  token = await school.openSession();
});

/**
 * The token is read at the time of the call, so a test that assigns another one sends its later
 * requests as that learner.
 */
const post = (path: string, body: unknown) => school.ask("POST", path, body, token);

type Line = [shop_id: number, shop_type: number, fields?: object];

/**
 * The lines travel as a JSON string inside the body. A line's own fields come last and replace the
 * defaults, as product_number 2 replaces 1; the order's fields can replace order_type and
 * address_id, but not shop_infos.
 */
const order = (lines: Line[], fields: object = {}) => ({
  order_type: 1,
  address_id: 1,
  ...fields,
  shop_infos: JSON.stringify(
    lines.map(([shop_id, shop_type, more]) => ({
      ...{ shop_id, shop_type, product_number: 1, coupon_id: "" },
      ...more,
    })),
  ),
});

/**
 * Paying takes two steps: the first request opens a payment for the order, the second gives it its
 * outcome. The payment's number is returned because sync/notify asks by it and not by the order's
 * number.
 */
async function pay(order_number: string, state = "paid") {
  const { data } = await post("api/app/pay", {
    type: "wx",
    order_number,
  });
  await post(`api/pay/page/${data.payment_number}`, { state });
  return data.payment_number;
}

// The learner is a member and holds a coupon of 50 for courses from 399 on (claim 1) and one of 10 for goods (claim 2).
test.each<[what: string, order: object, price: number, due: number]>([
  ["a course", order([[117, 1]]), 6900, 6900],
  ["a course that members have free", order([[103, 1]]), 0, 0],
  ["a course with a coupon", order([[107, 2, { coupon_id: 1 }]]), 49900, 44900],
  ["goods with shipping", order([[602, 12]]), 2990, 3590],
  ["goods with a coupon", order([[601, 12, { product_number: 2, coupon_id: 2 }]]), 11800, 10800],
  ["a free thing with shipping", order([[605, 12]]), 0, 1000],
  ["an exam at the member price", order([[902, 24]]), 1990, 990],
  ["papers at the member price", order([[1101, 21]]), 3900, 3315],
  ["papers without a member price", order([[1103, 21]]), 1990, 1990],
  ["a membership", order([[1, 20, { type: 5, type_open_number: 1 }]]), 26800, 26800],
  ["a flash sale", order([[106, 1]], { order_type: 10, time_discount_id: 1 }), 26900, 26900],
  ["a group that is opened", order([[108, 1]], { order_type: 5, spell_id: 16002 }), 45900, 45900],
  [
    "a group that is joined",
    order([[108, 1]], { order_type: 5, spell_id: 16002, group_id: 3 }),
    49900,
    49900,
  ],
  [
    "two courses together, one with a coupon",
    order(
      [
        [102, 1, { coupon_id: 5 }],
        [103, 1],
      ],
      { order_type: 7, discount_id: 1 },
    ),
    49700,
    40200,
  ],
  [
    "two courses at a rate",
    order(
      [
        [112, 1],
        [118, 1],
      ],
      { order_type: 7, discount_id: 2 },
    ),
    34800,
    31320,
  ],
  [
    "a course package with a coupon",
    order(
      [
        [102, 1, { coupon_id: 5 }],
        [127, 1],
      ],
      { order_type: 8, package_id: 304 },
    ),
    45900,
    44400,
  ],
  [
    "a course package with a course that the learner has",
    order(
      [
        [104, 2],
        [117, 1],
        [118, 1],
      ],
      { order_type: 8, package_id: 302 },
    ),
    10765,
    10765,
  ],
])("%s costs what was said", async (_, request, price, due) => {
  const priced = await post("api/app/order/shopInfo", request);
  // Here order_price is what is due in the end, with coupon, member price and shipping worked in:
  // goods for 2990 come to 3590 with 600 for shipping, and a course for 49900 comes to 44900 with
  // a coupon of 5000.
  expect(priced).toMatchObject({ code: 200, data: { info: { price, order_price: due } } });
  const { data: placed } = await post("api/app/order/downOrder", request);
  const { data: detail } = await post("api/app/myOrder/detail", { order_id: placed.id });
  // The placed order keeps shipping apart, so both parts together must give the sum that was
  // quoted before.
  expect(detail.order_price + detail.ship_price).toBe(due);
});

test("an order spends its coupon and pieces, a closed one gives them back", async () => {
  const goods = order([[601, 12, { product_number: 2, coupon_id: 2 }]]);
  // Three signs in one: the code for the same request, whether it got a price at all, and how many
  // pieces are left.
  const left = async () => {
    const { code, data } = await post("api/app/order/shopInfo", goods);
    const { stock, sales_num } = (await school.data()).goods[601] ?? { stock: 0, sales_num: 0 };
    return [code, data !== null, stock - sales_num];
  };
  expect(await left()).toEqual([200, true, 320]);
  const { data: placed } = await post("api/app/order/downOrder", goods);
  // Two pieces are gone, 320 to 318, though nothing has been paid: placing the order is what takes
  // them. The same request gets no price while that order stands.
  expect(await left()).toEqual([203, false, 318]);
  await post("api/app/myOrder/cancel", { order_id: placed.id });
  expect(await left()).toEqual([200, true, 320]);
});

test("a lesson that was cancelled can be booked again", async () => {
  const lesson = order([[3, 4]]);
  expect((await post("api/app/order/downOrder", lesson)).code).toBe(200);
  // The unpaid booking already holds the lesson, so even asking for its price is refused.
  expect((await post("api/app/order/shopInfo", lesson)).code).toBe(203);
  // Object.values lists numeric keys in ascending order, so the last appointment is the one with
  // the highest id, the one just booked.
  const [booked] = Object.values((await school.data()).appointments).slice(-1);
  await school.ask("GET", `api/app/oto/cancelInvite/${booked?.id}/0`, undefined, token);
  expect((await post("api/app/order/downOrder", lesson)).code).toBe(200);
});

test("paid lesson hours stand with the learner's others, and go back with their money", async () => {
  // For each entry of the first group: its hours, and how many of them are in a refund that is
  // still under way.
  const hours = async () => {
    const { data } = await school.ask("GET", "api/app/arrange/periods?type=1", undefined, token);
    return data.list[0].items.map((item: Record<string, number>) => [
      item.periods_num,
      item.refund_doing_periods,
    ]);
  };
  const { data } = await post("api/app/order/downOrder", order([[401, 17]]));
  await pay(data.order_number);
  expect(await hours()).toEqual([
    [12, 0],
    [8, 0],
  ]);

  // A refund names the line of the order and not the thing bought, and the line's id is taken from
  // the stored order.
  const [line] = (await school.data()).orders[data.id]?.items ?? [];
  const items = JSON.stringify([{ order_item_id: line?.id, refund_num: 2 }]);
  // The list is JSON inside a query string, so its quotes and brackets have to be encoded.
  const application = `api/app/myOrder/application/${data.id}?items=${encodeURIComponent(items)}`;
  await school.ask("GET", application, undefined, token);
  // Applying alone takes no hours away: the entry keeps its 12 and shows 2 of them as being
  // refunded.
  expect(await hours()).toEqual([
    [12, 2],
    [8, 0],
  ]);
});

test("a second order for the same thing leads to the first, which is paid once", async () => {
  const course = order([[102, 1]]);
  const { data: placed } = await post("api/app/order/downOrder", course);
  const again = await post("api/app/order/downOrder", course);
  // The refusal carries the first order's id as JSON within msg, hence the parsing.
  expect([again.code, JSON.parse(again.msg)]).toMatchObject([
    203,
    { data: { order_id: placed.id } },
  ]);

  // A refused payment leaves the order open, so a second payment for the same order can still
  // succeed.
  const refused = await pay(placed.order_number, "refused");
  expect((await post("api/pay/sync/notify", { payment_number: refused })).code).toBe(203);
  const paid = await pay(placed.order_number);
  expect(await post("api/pay/sync/notify", { payment_number: paid })).toMatchObject({
    code: 200,
    data: { shop_type: 1, shop_ids: "102" },
  });
  // Another way of paying makes no difference once the order is paid.
  expect(
    await post("api/app/pay", { type: "ali", order_number: placed.order_number }),
  ).toMatchObject({
    code: 201,
    msg: "订单已支付，请勿重复支付",
  });
  expect((await post("api/app/order/shopInfo", course)).msg).toBe("您已购买过，无需重复购买");
});

test("the last member fills a group, and everybody gets what was bought", async () => {
  // From here on learner 2 is asking. The address has to come first, because the order needs the
  // id of one that belongs to this learner.
  token = await school.openSession(2);
  const { data: address } = await post("api/app/address", {
    ...{ user_name: "木易", mobile: "13800000002", address: "文三路 1 号", is_default: 1 },
    ...{ province_id: 1, city_id: 2, district_id: 5 },
  });
  const join = order([[104, 2]], {
    order_type: 5,
    spell_id: 16001,
    group_id: 1,
    address_id: address.id,
  });
  const { data: placed } = await post("api/app/order/downOrder", join);
  await pay(placed.order_number);
  const { data } = await post("api/app/myOrder/detail", { order_id: placed.id });
  // The reply counts three members, this one included, and the group is complete once the payment
  // is through.
  expect(data).toMatchObject({ group_status: 1, group_info: { join_num: 3 }, order_status: 1 });
});

test("a group that isn't full in time gives back its money, its pieces and its places", async () => {
  const taken = async () => {
    const { goods, groupOffers } = await school.data();
    return [goods[602]?.sales_num, groupOffers[16005]?.sales_num];
  };
  const [pieces = 0, places = 0] = await taken();
  // One second after the start of 1970 is long past, so the group has run out without any waiting.
  await school.change({ groups: { 8: { end_time: 1 } } });
  // No request closes the group explicitly; asking for the order is enough to find it refunded.
  const { data } = await post("api/app/myOrder/detail", { order_id: 15 });
  // The refund must cover the shipping as well as the goods.
  const paid = data.order_price + data.ship_price;
  expect(data).toMatchObject({ pay_status: 5, group_status: 3, refund_price: paid });
  // Both count what is sold, so giving back one piece and one place lowers each by one.
  expect(await taken()).toEqual([pieces - 1, places - 1]);
});

test.each<[what: string, order: object, commission: number]>([
  ["a course", order([[114, 1]]), 10560],
  ["two pieces of goods", order([[601, 12, { product_number: 2 }]]), 1000],
  ["an e-book", order([[706, 22]]), 159],
  ["twenty lesson hours", order([[401, 17]]), 8000],
  [
    "a course package",
    order(
      [
        [104, 2],
        [117, 1],
        [118, 1],
      ],
      { order_type: 8, package_id: 302 },
    ),
    8736,
  ],
])(
  "whoever came by an affiliate's link and buys %s earns them a commission",
  async (_, request, commission) => {
    // Kept aside because token is about to become the buyer's, while the commission is read from
    // the affiliate's side.
    const affiliate = token;
    const centre = async () =>
      (await school.ask("GET", "api/app/distribute/center", undefined, affiliate)).data;
    const before = await centre();
    // order() sends address 1 unless told otherwise, so that address is handed to the buyer,
    // learner 8.
    await school.change({ addresses: { 1: { learner_id: 8 } } });
    token = await school.openSession(8);
    await school.ask("GET", "api/distribute/item/bind/1", undefined, token);
    const { data } = await post("api/app/order/downOrder", request);
    // An order that is only placed earns nothing yet; the income moves with the payment.
    expect(await centre()).toMatchObject({ income: before.income });
    await pay(data.order_number);
    expect(await centre()).toMatchObject({
      income: before.income + commission,
      with_drawable: before.with_drawable + commission,
    });
    const sales = await school.ask(
      "GET",
      "api/distribute/order?pay_status=2",
      undefined,
      affiliate,
    );
    // The newest sale is expected at the head of the list.
    expect(sales.data.list[0]).toMatchObject({ commission });
  },
);

test("points buy only the thing that they are the price of", async () => {
  // These are the purchases of all learners, in the order of their ids, so new ones are found
  // behind the old.
  const owned = async () =>
    Object.values((await school.data()).purchases).map(({ item_id }) => item_id);
  const before = await owned();
  const exchange = (line: Line) =>
    post("api/app/order/downOrder", order([line], { order_type: 6, integral_id: 19001 }));
  expect((await exchange([106, 1])).code).toBe(201);
  expect((await exchange([118, 1])).code).toBe(200);
  // Exactly one purchase was added: the refused exchange left none behind, and the accepted one
  // needed no separate payment.
  expect((await owned()).slice(before.length)).toEqual([118]);
});
