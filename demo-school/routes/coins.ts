/*
 * Answers a signed-in learner's coin balance and pages the learner's coin records in reverse
 * order.
 */
import { get, ownedBy, paged, signedIn } from "../router.ts";

export const coinRoutes = [
  get("api/app/getIOSCenterInfo", (call) => ({ integral: signedIn(call).coins })),

  get("api/app/integral/details", (call) =>
    paged(ownedBy(signedIn(call), call.data.coinRecords).reverse(), call.query),
  ),
];
