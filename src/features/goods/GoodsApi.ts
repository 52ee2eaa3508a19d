import {
  beanList,
  beanOrNull,
  type Id,
  listOf,
  noFile,
  noId,
  pageOf,
  plainToClass,
  recordOf,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CommentBean } from "../../school/common/CommentBean";
import { CouponBean } from "../../school/coupon/CouponBean";
import { CourseItemBean } from "../../school/course/courseBeans";
import { CommissionInfoBean } from "../../school/distribute/distributeBeans";
import { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { GoodsBean, ShopClassesBean, type ShopQuery } from "../../school/shop/shopBeans";

/** Goods that are sent by post. Prices are in fen. */
export class GoodsDetailBean {
  id = noId();
  /** The name. */
  goods = "";
  cover_img = noFile();
  instruction = "";
  /** HTML. */
  details = "";
  price = 0;
  underlined_price = 0;
  /** 0 for free shipping. */
  ship_price = 0;
  /** Pieces in all, sold ones included. */
  stock = 0;
  sales_num = 0;
  /** Added to the buyers that are shown. */
  sales_base = 0;
  /** Coupons that may be claimed. */
  couponList = beanList(CouponBean);
  /** What sharing the goods earns. */
  distribute_item = beanOrNull(CommissionInfoBean);

  leftStock(): number {
    return Math.max(0, this.stock - this.sales_num);
  }

  isHasStock(): boolean {
    return this.leftStock() > 0;
  }
}

export class FloorWapBanner {
  banner_img = noFile();
}

/** A floor of the home page with books, and what goes with them. */
export class HomeFloorInfoBean {
  id = noId();
  wap_banner = beanList(FloorWapBanner);
  /** 1 when questions are answered at the address `tiny_link`. */
  is_answer = 0;
  tiny_link = "";
  /** 1 when there is a mini program to study with. */
  is_applet = 0;
  app_id = "";
  app_secret = "";
  /** 1 when goods are sold for this floor. */
  is_good = 0;
  /** The heading of the courses. */
  floor_name = "";
  course = beanList(CourseItemBean);
}

interface GoodsQuery extends ShopQuery {
  /** The floor of the home page whose goods are listed, and the floor of books. */
  recommend: Id;
  floor_id: Id;
}

export const GoodsApi = {
  getGoodsClassify: async () => listOf(ShopClassesBean, await Http.get("api/app/goods/classify")),

  getGoodsList: async ({ id, ...query }: GoodsQuery) =>
    pageOf(GoodsBean, await Http.get(path`api/app/goods/list/${id}`, { ...query })),

  getGoodsDetail: async (id: Id) =>
    recordOf(GoodsDetailBean, await Http.get(path`api/app/goods/detail/${id}`), { id }),

  getGoodsComment: async (id: Id, page: number) =>
    pageOf(CommentBean, await Http.get(path`api/app/goods/comments/${id}`, { page })),

  /** Without an `id` there is no group buy. */
  spellGroupGoodsInfo: async (id: Id) =>
    plainToClass(GroupBuyInfoBean, await Http.get(path`api/app/spellGroupInfo/${id}/goods`)),

  getHomeFloorInfo: async (id: Id = 0) =>
    plainToClass(HomeFloorInfoBean, await Http.get(path`api/app/homeFloorInfo/${id}`), { id }),
};
