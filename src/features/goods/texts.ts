/**
 * Holds the feature's wording and adds its keys to the dictionary's Texts type.
 */
export const texts = {
  goods: "实体商城",
  hot: "最热",
  new: "最新",
  goods_detail: "商品详情",
  author: "作者",
  printGoodsKeys: "请输入商品关键字",
  homeFloorDetail: "图书",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
