/*
 * Lets a learner list redeemed study cards, check a card by number and password, and turn one into
 * an order. Checking and checkout both go through openCard, which refuses a card that is unknown,
 * used, expired or for something already owned. Checkout places an ordinary order from the card's
 * contents and then marks the card as used, so the card record itself holds the state that blocks
 * a second use.
 */
import { type Call, forLearners, get, ownedBy, post, refuse, signedIn, text } from "../router.ts";
import { placeOrder } from "../sales/orders.ts";
import { has, readLine, wareOf } from "../sales/wares.ts";

/** The `order_type` and the `pay_type` of what a card brings. */
const BY_CARD = 3;
const PAID_BY_CARD = 5;

/** A card that the learner may use, and what it is for. */
function openCard(call: Call, number: unknown, password: unknown) {
  const learner = signedIn(call);
  const card = Object.values(call.data.studyCards).find(
    ({ card_number, card_pwd }) => card_number === text(number) && card_pwd === text(password),
  );
  if (!card) return refuse("卡号或密码不正确，请核对后重新输入");
  // This test has to come before the general one below, or the learner who used the card would be
  // told that somebody else did.
  if (card.learner_id === learner.id) refuse("您已兑换过这张学习卡");
  if (card.learner_id) refuse("这张学习卡已被使用");
  if (card.end_at < call.now) refuse("这张学习卡已过期");
  const line = readLine({ ...card });
  if (has(call, line)) refuse("您已拥有这张卡里的课程，可以把它送给朋友");
  return { card, ware: wareOf(call, line) };
}

export const studyCardRoutes = forLearners([
  post("api/app/myStudy", (call) =>
    ownedBy(signedIn(call), call.data.studyCards)
      .sort((left, right) => right.used_at - left.used_at)
      .map(({ shop_id, card_number, used_at }) => {
        const { courses, goods } = call.data;
        // The title is looked up among courses first and then goods; it stays undefined if neither
        // has the id.
        return { used_at, card_number, title: courses[shop_id]?.title ?? goods[shop_id]?.name };
      }),
  ),

  get("api/app/check/course/:number/:password", (call) => {
    const { ware } = openCard(call, call.params.number, call.params.password);
    return { status: ware.ships ? 2 : 1 };
  }),

  post("api/app/checkout/studyCard", (call) => {
    const { card_number, card_pwd, address_id } = call.body;
    const { card } = openCard(call, card_number, card_pwd);
    const { shop_id, shop_type } = card;
    // Serialised because readLines in bill.ts takes shop_infos through jsonList, and it refuses a
    // single purchase whose product_number is zero.
    const shop_infos = JSON.stringify([{ shop_id, shop_type, product_number: 1 }]);
    // The new body replaces the request's own, so fields such as a coupon or group id sent by the
    // app do not reach the order.
    placeOrder({ ...call, body: { order_type: BY_CARD, shop_infos, address_id } }, PAID_BY_CARD);
    // Comes after placeOrder, so a refused order leaves the card unused. The learner_id set here
    // is what openCard tests next time.
    Object.assign(card, { learner_id: signedIn(call).id, used_at: call.now });
  }),
]);
