import { media, richText } from "./media.ts";

export interface Goods {
  id: number;
  name: string;
  cover_img: string;
  instruction: string;
  detail: string;
  price: number;
  underlined_price: number;
  ship_price: number;
  /** Pieces in all, sold ones included. */
  stock: number;
  sales_num: number;
  sales_base: number;
  is_join_spell: number;
  classify_id: number;
  commission: number;
}

export interface Ebook {
  id: number;
  name: string;
  cover_img: string;
  author: string;
  brief: string;
  detail: string;
  price: number;
  underlined_price: number;
  sales_num: number;
  classify_id: number;
}

export function shopData() {
  const goods: Record<string, Goods> = {};
  const addGoods = (id: number, fields: Partial<Goods> & { about: string }) => {
    const { about, stock = 320, ...rest } = fields;
    goods[id] = {
      id,
      name: "",
      cover_img: media(`goods-${id}.jpg`),
      instruction: "",
      detail: richText(`${about}\n! goods-${id}.jpg`),
      price: 0,
      underlined_price: 0,
      ship_price: 0,
      stock: stock + (rest.sales_num ?? 0),
      sales_num: 0,
      sales_base: 0,
      is_join_spell: 0,
      classify_id: 1,
      commission: 500,
      ...rest,
    };
  };
  addGoods(601, {
    name: "初级会计实务 精讲教材（赠思维导图）",
    instruction: "沈知秋主编，双色印刷，每章附二维码视频。随书赠八张思维导图。",
    price: 5900,
    underlined_price: 7800,
    sales_num: 4210,
    is_join_spell: 1,
    about: "# 边学边画\n书页两侧留出宽边距，方便写下自己的例子。",
  });
  addGoods(602, {
    name: "禾屿错题本 活页款",
    instruction: "左边抄题，右边写为什么错。活页可拆，按知识点归类。",
    price: 2990,
    underlined_price: 3900,
    ship_price: 600,
    sales_num: 9830,
    classify_id: 2,
    about: "# 一百二十页，够用一个备考季\n道林纸，双面书写不透墨。",
  });
  addGoods(603, {
    name: "护眼学习台灯",
    instruction: "国标 AA 级照度，三档色温，久坐四十分钟会提醒你站起来。",
    price: 19900,
    underlined_price: 25900,
    stock: 86,
    sales_num: 1265,
    classify_id: 2,
    about: "# 陪你学到十一点\n灯臂可以低到书本上方二十厘米，不刺室友的眼睛。",
  });
  addGoods(604, {
    name: "考场专用计算器",
    instruction: "无存储功能，符合会计类考试要求。大按键，盲按不出错。",
    price: 3900,
    sales_num: 2740,
    classify_id: 2,
    about: "# 考前两周就用它练\n让手指记住每一个键。",
  });
  addGoods(605, {
    name: "“慢慢来”帆布袋",
    instruction: "装得下两本教材、一个水杯和一件外套。",
    price: 0,
    ship_price: 1000,
    sales_num: 3120,
    stock: 60,
    classify_id: 3,
    about: "# 学员福利\n只付运费，每人限领一个。",
  });

  const ebooks: Record<string, Ebook> = {};
  const addEbook = (id: number, fields: Partial<Ebook> & { about: string }) => {
    const { about, ...rest } = fields;
    ebooks[id] = {
      id,
      name: "",
      cover_img: media(`ebook-${id}.jpg`),
      author: "",
      brief: "",
      detail: richText(about),
      price: 0,
      underlined_price: 0,
      sales_num: 0,
      classify_id: 1,
      ...rest,
    };
  };
  addEbook(701, {
    name: "奶茶店里的会计学",
    author: "沈知秋",
    brief: "从开店第一天到年底分红，用一间小店讲完会计的全部逻辑。",
    price: 1990,
    underlined_price: 2990,
    sales_num: 5820,
    about: "# 一本可以当故事读的会计书\n共十二章，每章一个经营难题、一次记账练习。",
  });
  addEbook(702, {
    name: "不加班的 Python",
    author: "顾北辰",
    brief: "三十个办公自动化脚本，复制就能用，附逐行解释。",
    price: 2590,
    underlined_price: 3900,
    sales_num: 8460,
    about: "# 把重复的事交给电脑\n每个脚本都来自学员的真实求助。",
  });
  addEbook(703, {
    name: "申论好句一百条",
    author: "周砚",
    brief: "按主题分类的表达积累，每条附一个用法示例。",
    sales_num: 15230,
    classify_id: 2,
    about: "# 免费下载\n每天读三条，一个月换一种表达。",
  });
  addEbook(704, {
    name: "给家人的健康小册子",
    author: "宋晚晴",
    brief: "一日三餐、血压血糖、运动睡眠，写给四十岁以上的家人。",
    price: 990,
    sales_num: 2140,
    classify_id: 2,
    about: "# 字号大一点，道理简单一点\n适合打印出来贴在冰箱上。",
  });
  return { goods, ebooks };
}
