import {
  beanList,
  beanOrNull,
  type Id,
  listOf,
  noFile,
  noId,
  pageOf,
  recordOf,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CouponBean } from "../../school/coupon/CouponBean";
import { CommissionInfoBean } from "../../school/distribute/distributeBeans";
import { EbookBean, type ShopClassesBean, type ShopQuery } from "../../school/shop/shopBeans";

/** The class of an e-book. */
export class ClassifyBean {
  id = noId();
  title = "";
}

class ParentClassifyBean extends ClassifyBean {
  child = beanList(ClassifyBean);
}

/** Prices are in fen. */
export class EbookDetailBean {
  id = noId();
  name = "";
  cover_img = noFile();
  author = "";
  /** HTML. */
  introduction = "";
  classify = new ClassifyBean();
  price = 0;
  underlined_price = 0;
  /** Buyers. */
  sales_num = 0;
  /** 2 takes no coupons. */
  sale_type = 0;
  /** 1 when it is the learner's own. */
  is_buy = 0;
  /** Coupons that may be claimed. */
  couponList = beanList(CouponBean);
  /** What sharing the e-book earns. */
  distribute_item = beanOrNull(CommissionInfoBean);
}

/** An e-book that the learner owns. */
export class MyEbookBean {
  id = noId();
  name = "";
  cover_img = noFile();
}

/** More than anybody owns: they all come with the first page. */
const ALL = 999;

export const EbookApi = {
  async getEbooksClassify(): Promise<ShopClassesBean[]> {
    const classes = listOf(ParentClassifyBean, await Http.get("api/app/ebook/classify"));
    const named = ({ id, title: name }: ClassifyBean) => ({ id, name });
    return classes.map(({ child, ...parent }) => ({ ...named(parent), child: child.map(named) }));
  },

  getEbookList: async ({ id, page, sort, order }: ShopQuery) =>
    pageOf(
      EbookBean,
      await Http.get("api/app/ebook", { page, sort, order, classify_id: id || "" }),
    ),

  getEbooksDetail: async (id: Id) =>
    recordOf(EbookDetailBean, await Http.get(path`api/app/ebook/${id}`), { id }),

  getMyEbooksList: async (page: number) =>
    pageOf(MyEbookBean, await Http.get("api/app/myEbook", { page, limit: ALL })),
};
