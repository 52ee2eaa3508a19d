export const texts = {
  goods: "实体商城",
  classify: "分类",
  sort: "排序",
  hot: "最热",
  new: "最新",
  price_asc: "价格升序",
  price_desc: "价格降序",
  goods_detail: "商品详情",
  author: "作者",
  publisher: "出版社",
  sales: "销量",
  freight: "运费",
  goods_comment: "商品评价",
  buy_now: "立即购买",
  printGoodsKeys: "请输入商品关键字",
  homeFloorDetail: "图书",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
