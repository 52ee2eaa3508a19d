/*
 * Adds the distribution screens to the router's `Routes` interface by declaration merging, so that
 * each route name carries the type of its parameters. The names match the keys of `routes` in
 * `register.ts`, and a route renamed in one place has to be renamed in the other.
 */
import type { Id } from "../../core/beans";
import type {
  DistributeOrderTypeEnum,
  InviteSourceEnum,
  ShareGoodsTypeEnum,
} from "../../school/distribute/distributeVocabulary";

declare module "../../core/router/routes" {
  interface Routes {
    distribute: { status?: number };
    /** `distribute_uid` is the distributor who has invited the learner. */
    distributeRecruit: { distribute_uid?: Id };
    /** Without an item it invites friends to become distributors. */
    distributeInvitePost: { id?: Id; dis_type?: ShareGoodsTypeEnum; source: InviteSourceEnum };
    /**
     * `Record<never, never>` has no keys, so such a route declares no parameters of its own.
     */
    distributeInviteStatis: Record<never, never>;
    distributeLevel: Record<never, never>;
    distributeIncome: Record<never, never>;
    distributeOrder: { type?: DistributeOrderTypeEnum };
    distributeCustom: Record<never, never>;
    distributeGoods: Record<never, never>;
    distributeGoodsList: { type: ShareGoodsTypeEnum };
    distributeWithdraw: Record<never, never>;
    distributePayment: Record<never, never>;
    distributePayChoose: Record<never, never>;
    distributeAlipay: Record<never, never>;
  }
}
