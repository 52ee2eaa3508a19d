/*
 * Puts every question and change of affiliate distribution to the school and reads the replies
 * into beans: single records through `plainToClass`, lists through `listOf`, paged lists through
 * `pageOf`. Nothing is kept between calls; a link that still waits to be bound is stored by
 * `DistributeGlobalStore`, which calls `bindDistribute` here. Adding or deleting a payout account
 * and withdrawing carry the SMS confirmation in the same request, while choosing the default
 * account needs none.
 */
import {
  fileList,
  type Id,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  readOrNull,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import {
  CommissionInfoBean,
  DistributeApplyResultBean,
  DistributeCenterBean,
  DistributeCustomerBean,
  DistributeGoodsBean,
  DistributeIncomeBean,
  DistributeInviteItemBean,
  DistributeOrderBean,
  DistributeRecommendBean,
  DistributeRecruitPlanBean,
  DistributeRightsBean,
  DistributeWithdrawAccountItemBean,
  DistributeWithdrawBean,
  DistributeWithdrawItemBean,
} from "./distributeBeans";
import { DistributeApplyStatusEnum, DistributeDateTypeEnum } from "./distributeVocabulary";

/** What a learner confirmed by SMS. */
export interface SmsConfirmation {
  mobile: string;
  code: string;
}

class PostersReply {
  img_src = fileList();
}

/** Reads a detail record for what promoting its item pays; null when it can't be promoted. */
async function commissionOf(detailPath: string) {
  // The reply is the item's whole detail record, of which only `distribute_item` is used.
  const { distribute_item } = toRecord(await Http.get(detailPath));
  return readOrNull(CommissionInfoBean, distribute_item);
}

export const DistributeApi = {
  async getDistributeApplyResult(showLoading = false): Promise<DistributeApplyResultBean> {
    const reply = await Http.get("api/app/distribute/apply/result", {}, { showLoading });
    // For a learner who never applied there is none.
    const none = { status: DistributeApplyStatusEnum.NONE };
    // The status has to be given here, because the bean's own default is `WAIT`: without it, a
    // learner who never applied would look like one whose application is pending.
    return (
      readOrNull(DistributeApplyResultBean, reply) ?? plainToClass(DistributeApplyResultBean, none)
    );
  },

  /** Whether the school accepts applications. */
  async isOpenApply(): Promise<boolean> {
    const { distribute_setting } = toRecord(await Http.get("api/app/config/distribute_setting"));
    // The comparison is strict: the number 1 opens applications, whereas the text "1" or `true`
    // leaves them closed.
    return toRecord(distribute_setting).is_distribute === 1;
  },

  /** An empty plan when the school has set none. */
  getRecruitContent: async () =>
    plainToClass(DistributeRecruitPlanBean, await Http.get("api/app/distribute/recruitment/plan")),

  apply: (parentUid = "") =>
    Http.postToChange("api/app/distribute/apply", { parent_uid: parentUid }),

  /** The posters for an item; an invitation has the item id 0. */
  async getShareImage(id: Id, kind: number, source: number): Promise<string[]> {
    // The order is item, kind, source: item 0, kind 3 and source 0 ask for `share/0/3/0`.
    const reply = await Http.get(path`api/distribute/item/share/${id}/${kind}/${source}`);
    return plainToClass(PostersReply, reply).img_src;
  },

  // Here the id follows `basis_id=` inside the last part of the path, so course 12 is asked for as
  // `courseInfo/basis_id=12`.
  getCommissionInfoCourse: (id: Id) => commissionOf(path`api/app/courseInfo/basis_id=${id}`),
  getCommissionInfoGoods: (id: Id) => commissionOf(path`api/app/goods/detail/${id}`),
  getCommissionInfoPeriod: (id: Id) => commissionOf(path`api/app/classpack/packdetail/${id}`),

  getCenterData: async () =>
    plainToClass(DistributeCenterBean, await Http.get("api/app/distribute/center")),

  // Loads the levels too and drops them; a page that shows both saves a request by calling
  // `getRightsData` alone.
  getUserData: async () => (await DistributeApi.getRightsData()).rights,

  getRightsData: async () =>
    plainToClass(DistributeRightsBean, await Http.get("api/app/distribute/rights")),

  // `date` picks the period, today by default; the `income` field of the bean counts from the
  // beginning whatever the period.
  getIncomeData: async (date: DistributeDateTypeEnum = DistributeDateTypeEnum.TODAY) =>
    plainToClass(DistributeIncomeBean, await Http.get("api/app/distribute/myIncome", { date })),

  getOrderData: async (query: PlainRecord) =>
    pageOf(DistributeOrderBean, await Http.get("api/distribute/order", query)),

  getCustomerData: async (query: { page: number; nickname: string; status: Id }) =>
    pageOf(DistributeCustomerBean, await Http.get("api/app/distribute/customers", query)),

  getRecommendGoodsList: async () =>
    plainToClass(DistributeRecommendBean, await Http.get("api/distribute/item")),

  /** A page of the items of one kind, with the form of commission that holds for all of them. */
  async getGoodsList(kind: number, query: PlainRecord) {
    const reply = await Http.get(path`api/distribute/item/all/${kind}`, query);
    // A missing or unreadable form becomes NaN and then 0, while "2" becomes 2. It is spread in
    // last below, so it wins over a field of the same name in the page.
    const commission_type = Number(toRecord(reply).commission_type) || 0;
    return { ...pageOf(DistributeGoodsBean, reply), commission_type };
  },

  getInviteList: async () =>
    listOf(DistributeInviteItemBean, await Http.get("api/app/distribute/subordinate")),

  getWithdrawData: async () =>
    plainToClass(DistributeWithdrawBean, await Http.get("api/app/distribute/myIncarnated")),

  getWithdrawList: async (query: { page: number; start_at: string; type: number }) =>
    pageOf(DistributeWithdrawItemBean, await Http.get("api/app/distribute/incarnateL/list", query)),

  getWithdrawAccountList: async () =>
    listOf(
      DistributeWithdrawAccountItemBean,
      await Http.get("api/app/distribute/incarnate/account"),
    ),

  // `identity` names the account without the confirmation, so a second try with a fresh SMS code
  // still has the same identity. `withdraw` does likewise with the amount and the account.
  addWithdrawAccount: (
    account: { incarnate_name: string; incarnate_account: string },
    confirmation: SmsConfirmation,
  ) =>
    Http.post(
      "api/app/distribute/incarnate/account",
      { ...confirmation, ...account },
      {},
      { identity: account },
    ),

  deleteWithdrawAccount: (id: Id, confirmation: SmsConfirmation) =>
    Http.delete(
      path`api/app/distribute/incarnate/account/${id}`,
      confirmation,
      {},
      { showLoading: true },
    ),

  // The route says everything, so `undefined` and `{}` merely hold the places before the options.
  setDefaultWithdrawAccount: (id: Id) =>
    Http.put(
      path`api/app/distribute/incarnate/account/default/${id}`,
      undefined,
      {},
      { showLoading: true },
    ),

  /** `amount` is in yuan, unlike every other amount. */
  withdraw: (
    request: {
      /**
       * A text in yuan: 1250 fen of `with_drawable` go out as "12.50". Passing the fen figure
       * unchanged would ask for a hundred times as much.
       */
      amount: string;
      incarnate_account_id: Id;
      invoice_url: string;
      type: number;
      client: number;
    },
    confirmation: SmsConfirmation,
  ) =>
    Http.post(
      "api/app/distribute/incarnate",
      { ...confirmation, ...request },
      {},
      { identity: [request.amount, request.incarnate_account_id] },
    ),

  /** Binds the learner to the distributor who shared a link. */
  bindDistribute: (uid: Id) => Http.getToChange(path`api/distribute/item/bind/${uid}`),
};
