import { beanList, type Id, noFile, noId } from "../../core/beans";

/** What the lists of the shop hold. Prices are in fen, flags 1 for yes. */

export class GoodsBean {
  id = noId();
  /** Shown where there is one, else `name`. */
  title = "";
  name = "";
  author = "";
  cover_img = noFile();
  instruction = "";
  price = 0;
  underlined_price = 0;
  is_has_coupon = 0;
  is_join_spell = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;
}

export class EbookBean {
  id = noId();
  name = "";
  cover_img = noFile();
  author = "";
  brief = "";
  price = 0;
  underlined_price = 0;
  is_has_coupon = 0;
  is_buy = 0;
  /** Buyers. */
  sales_num = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;
}

export class ShopClassBean {
  id = noId();
  name = "";
}

/** A class of goods or e-books, with those below it. */
export class ShopClassesBean extends ShopClassBean {
  child = beanList(ShopClassBean);
}

/** Which goods or e-books are listed. */
export interface ShopQuery {
  page: number;
  /** The class, 0 for all. */
  id: Id;
  /** "asc" or "desc"; empty for the order's own. */
  sort: string;
  /** "id", "hot" or "price". */
  order: string;
}
