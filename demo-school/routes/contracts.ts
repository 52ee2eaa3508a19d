/*
 * Lists the service contracts that come with a learner's purchases and answers the page on which
 * one is signed. Both app routes go through the same steps: pick the purchases by order or by
 * content, drop those without a contract, and turn the rest into rows. A row links to a page that
 * is opened by the purchase's id, and the last two routes read and sign that same purchase.
 */
import { asOwnClass } from "../aliases.ts";
import { purchasesOf } from "../cards.ts";
import { contractState, NO_CONTRACT, SIGNED, sign } from "../contracts.ts";
import { media } from "../data/media.ts";
import type { Purchase } from "../data/study.ts";
import { type Call, find, get, int, ownedBy, post, signedIn } from "../router.ts";

const CLASS = 2;

/**
 * Every kind other than "class" is looked up among the courses. An item that is gone gives an
 * empty title.
 */
const titleOf = ({ data }: Call, { kind, item_id }: Purchase) =>
  (kind === "class" ? data.classes[item_id]?.name : data.courses[item_id]?.title) ?? "";

function contractRow(call: Call, purchase: Purchase) {
  const contract_sign = contractState(call, purchase);
  return {
    content_name: `《${titleOf(call, purchase)}》服务协议`,
    contract_sign,
    url: {
      actorSignTaskEmbedUrl: media(`contract.html?id=${purchase.id}`),
      docs: contract_sign === SIGNED ? [{ fddFileUrl: media("handout.pdf") }] : [],
    },
  };
}

/** The contracts of an order, or of a course or class that the learner has. */
function contracts(call: Call, asked: Record<string, unknown>) {
  const learner = signedIn(call);
  const { order_id, content_id, content_type } = asked;
  // Kept as a function so that the content id is read as a class id only when content_type says it
  // is one.
  const ofClass = () => purchasesOf(call, "class", asOwnClass.read(content_id));
  // A course that is studied in a class is signed for with either id.
  const bought = order_id
    ? ownedBy(learner, call.data.purchases).filter(
        (purchase) => purchase.order_id === int(order_id),
      )
    : [
        ...(int(content_type) === CLASS ? ofClass() : []),
        ...purchasesOf(call, "course", int(content_id)),
      ].slice(0, 1);
  // An order can bring several purchases to this point, a content id at most one, with the class
  // purchase ahead of the course.
  return bought
    .filter((purchase) => contractState(call, purchase) !== NO_CONTRACT)
    .map((purchase) => contractRow(call, purchase));
}

export const contractRoutes = [
  post("api/app/contract-sign/sign", (call) => contracts(call, call.body)),
  get("api/app/contract-sign/file", (call) => contracts(call, call.query)),

  // The page of the signing service, which knows no learner.
  get("api/contract-sign/page/:id", (call) => {
    const purchase = find(call.data.purchases, call.params.id, "合同");
    return { title: titleOf(call, purchase), isSigned: contractState(call, purchase) === SIGNED };
  }),
  post("api/contract-sign/page/:id", (call) =>
    sign(call, find(call.data.purchases, call.params.id, "合同")),
  ),
];
