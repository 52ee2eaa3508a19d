/*
 * Holds the stock of the demo shop: physical goods and e-books, each with its own tree of classes.
 * `shopData` fills the two product records through small local helpers that supply defaults,
 * derive the cover's file name from the id and turn the short `about` text into the detail.
 * Products refer to a class by `classify_id`, which is not checked here, so it must match an id in
 * the tree of their own kind. Each call builds new objects, so changes to one result do not reach
 * the next.
 */
import { media, richText } from "./media.ts";

/**
 * Prices are whole numbers in the same unit as the prices of the sample orders, and an
 * `underlined_price` of 0 means that none was given.
 */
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
  /**
   * Already counted in `stock`, so what is left is `stock` minus this number.
   */
  sales_num: number;
  sales_base: number;
  classify_id: number;
  commission: number;
}

/** A class of goods or e-books, with those below it. */
export interface ShopClass {
  /**
   * Top classes and children share one range of numbers within a tree, since `classify_id` may
   * name either. Here a child's number begins with that of its parent, such as 31 below 3.
   */
  id: number;
  name: string;
  /**
   * The tree ends here: a child has no children of its own.
   */
  child: { id: number; name: string }[];
}

/**
 * Unlike goods, an e-book has neither stock nor a shipping price.
 */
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
  /**
   * Counts in the tree of the e-books. The same numbers mean other things for goods: 12 is the
   * civil service exam there, but office and job hunting here.
   */
  classify_id: number;
  /** 2 takes no coupons. */
  sale_type: number;
  chapters: Chapter[];
}

interface Chapter {
  title: string;
  /** A line for each paragraph. */
  text: string;
}

/**
 * Only the top classes become keys. To find a child such as 11, one has to look through the
 * `child` lists.
 */
const shopClasses = (...classes: ShopClass[]): Record<string, ShopClass> =>
  Object.fromEntries(classes.map((each) => [each.id, each]));

export function shopData() {
  const goods: Record<string, Goods> = {};
  // `about` and `stock` are taken out of the fields because neither may be stored as given: the
  // first is only raw text for `detail`, and the second means the pieces left, not the pieces in
  // all.
  const addGoods = (id: number, fields: Partial<Goods> & { about: string }) => {
    const { about, stock = 320, ...rest } = fields;
    // Stock left and sold are added up: item 603 has 86 + 1265 = 1351, and item 602 without a
    // stock of its own 320 + 9830 = 10150. As `rest` no longer holds `stock`, spreading it last
    // replaces the other defaults but not this sum. Using an id twice would replace the earlier
    // goods.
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
      classify_id: 1,
      commission: 500,
      ...rest,
    };
  };
  // The sample orders repeat the name and price of 601 to 604 and 607 instead of reading them from
  // here, so a change has to be made in both places if they are to agree.
  addGoods(601, {
    name: "初级会计实务 精讲教材（赠思维导图）",
    instruction: "沈知秋主编，双色印刷，每章附二维码视频。随书赠八张思维导图。",
    price: 5900,
    underlined_price: 7800,
    sales_num: 4210,
    classify_id: 11,
    about: "# 边学边画\n书页两侧留出宽边距，方便写下自己的例子。",
  });
  // `order` in the sample orders charges the same 600 for this id by a number of its own.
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
    classify_id: 31,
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
  // Costs nothing itself but still 1000 for shipping, so a price of 0 does not mean that nothing
  // is to be paid.
  addGoods(605, {
    name: "“慢慢来”帆布袋",
    instruction: "装得下两本教材、一个水杯和一件外套。",
    price: 0,
    ship_price: 1000,
    sales_num: 3120,
    stock: 60,
    classify_id: 32,
    about: "# 学员福利\n每人限领一个。",
  });
  // Sold out: the default of 320 applies only when `stock` is left out, so the 0 stays and the
  // total is 0 + 1800, equal to the sales.
  addGoods(606, {
    name: "初级会计真题卷 近五年合集",
    instruction: "按考场原样排版，单张活页，附答题卡和逐题解析。",
    price: 4500,
    underlined_price: 5200,
    stock: 0,
    sales_num: 1800,
    classify_id: 11,
    about: "# 掐着表做\n每套卷首都有建议时间，做完对照你的上一次。",
  });
  addGoods(607, {
    name: "考研英语真题手译本",
    instruction: "一句一行，左边原文，右边留白给你自己翻译。",
    price: 3600,
    sales_num: 2380,
    classify_id: 13,
    about: "# 先译，再看答案\n参考译文印在书末，免得眼睛偷懒。",
  });
  addGoods(608, {
    name: "静音番茄钟",
    instruction: "图书馆里也能用，到点只亮灯、不出声。",
    price: 5900,
    underlined_price: 6900,
    ship_price: 600,
    sales_num: 940,
    classify_id: 31,
    about: "# 学二十五分钟，歇五分钟\n转一下就开始，不用拿起手机。",
  });
  addGoods(609, {
    name: "硬笔练字套装",
    instruction: "两支笔、三本字帖，一天一页，一个月写顺手。",
    price: 3200,
    sales_num: 1560,
    classify_id: 2,
    about: "# 从横平竖直开始\n字帖配有起笔和收笔的放大图。",
  });
  addGoods(610, {
    name: "一周学习清单 便签本",
    instruction: "每周一张，撕下来贴在墙上。",
    price: 1290,
    ship_price: 600,
    sales_num: 3470,
    classify_id: 2,
    about: "# 只写三件事\n写得少，才做得完。",
  });
  addGoods(611, {
    name: "申论素材周刊 合订本",
    instruction: "五十二个主题，每个主题一则案例、三句金句和一道练习。",
    price: 5800,
    underlined_price: 7200,
    sales_num: 1120,
    classify_id: 12,
    about: "# 每周读一个主题\n读完就写两百字，写在书里留好的格子上。",
  });
  addGoods(612, {
    name: "经济法考点速查卡",
    instruction: "八十张卡片，正面提问，背面作答，装进口袋就能背。",
    price: 2600,
    sales_num: 2050,
    classify_id: 11,
    about: "# 等车时翻三张\n用回形针夹住还没记牢的。",
  });
  // Belongs directly to the top class 1 and to none of its children, so a list of that class has
  // to match its own id as well as theirs. The name is also by far the longest among the goods.
  addGoods(613, {
    name: "教师资格证笔试教材与真题套装：综合素质、教育教学知识两科六册，赠面试试讲手册",
    instruction: "按新大纲修订，真题册可以平摊着写。手册里有三十份试讲教案，小学和中学各一半。",
    price: 16800,
    underlined_price: 23800,
    sales_num: 1370,
    classify_id: 1,
    about: "# 一箱备齐\n先读教材，再做真题，最后带着手册去试讲。",
  });
  // Class 2 has no children, and its goods carry the 2 itself.
  const goodsClasses = shopClasses(
    {
      id: 1,
      name: "教材教辅",
      child: [
        { id: 11, name: "会计" },
        { id: 12, name: "公务员考试" },
        { id: 13, name: "考研" },
      ],
    },
    { id: 2, name: "文具", child: [] },
    {
      id: 3,
      name: "学习用品",
      child: [
        { id: 31, name: "书桌上" },
        { id: 32, name: "出门带" },
      ],
    },
  );

  const ebooks: Record<string, Ebook> = {};
  // `chapters` is required by the type because the defaults below have none. `about` is split off
  // so that it goes into `detail` and does not end up as a field of the book.
  const addEbook = (
    id: number,
    { about, ...fields }: Partial<Ebook> & { about: string; chapters: Chapter[] },
  ) => {
    // The fields come last and replace the defaults. A book that names no class lands in class 3,
    // and one without a price costs 0.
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
      classify_id: 3,
      sale_type: 1,
      ...fields,
    };
  };
  // The line breaks in a chapter's text separate its paragraphs, and a template string keeps the
  // indentation of the source. From the second paragraph on, each line therefore begins with
  // spaces that a reader of `text` has to expect.
  addEbook(701, {
    name: "奶茶店里的会计学",
    author: "沈知秋",
    brief: "从开店第一天到年底分红，用一间小店讲完会计的全部逻辑。",
    price: 1990,
    underlined_price: 2990,
    sales_num: 5820,
    classify_id: 11,
    about: "# 一本可以当故事读的会计书\n每章一个经营难题、一次记账练习。",
    chapters: [
      {
        title: "第一章 开张那天的账",
        text: `小禾盘下街角的店面，付了三个月房租，买了封口机和两箱杯子。晚上数钱，她只记得“花了好多”。
          花掉的钱并没有消失。它变成了三个月的使用权、一台机器和一堆杯子。会计做的第一件事，就是把“花了”换成“变成了什么”。
          拿一张纸，左边写店里有什么，右边写这些东西是用谁的钱换来的。两边永远一样多。`,
      },
      {
        title: "第二章 一杯奶茶赚多少",
        text: `一杯卖十五元，茶、奶、糖和杯子四元二角，小禾以为赚了十元八角。
          可是没有人买的下午，店也开着。房租、工资和灯，每一杯都要分担一点。
          算算看：每天卖六十杯和卖一百二十杯，同一杯奶茶赚的钱差了多少？`,
      },
    ],
  });
  addEbook(702, {
    name: "不加班的 Python",
    author: "顾北辰",
    brief: "三十个办公自动化脚本，复制就能用，附逐行解释。",
    price: 2590,
    underlined_price: 3900,
    sales_num: 8460,
    classify_id: 12,
    about: "# 把重复的事交给电脑\n每个脚本都来自学员的真实求助。",
    chapters: [
      {
        title: "脚本一 给三百个文件改名",
        text: `每月的报表都叫“新建文件 (1)”。手工改名要四十分钟，写脚本也要四十分钟，区别是下个月只要一秒。
          先让程序把文件名读出来，打印在屏幕上，什么也不改。看着对了，再动手。`,
      },
    ],
  });
  // No price is given, so the default 0 makes it free, as the text says. Books 705 and 710 are
  // free in the same way.
  addEbook(703, {
    name: "申论好句一百条",
    author: "周砚",
    brief: "按主题分类的表达积累，每条附一个用法示例。",
    sales_num: 15230,
    classify_id: 21,
    about: "# 免费下载\n每天读三条，一个月换一种表达。",
    chapters: [
      {
        title: "基层治理",
        text: `小事不出门口，大事才有人手。
          用法：写社区工作时，用它引出“先解决身边事”的分论点，后面接一个具体的例子。`,
      },
      {
        title: "乡村发展",
        text: `路修到地头，日子才走得到前头。
          用法：写基础设施时放在段首，紧跟一组数字，比形容词更有力。`,
      },
    ],
  });
  // Names no class and so falls into class 3, like 709, 710 and 711. Order 1 of the sample orders
  // repeats its name and price.
  addEbook(704, {
    name: "给家人的健康小册子",
    author: "宋晚晴",
    brief: "一日三餐、血压血糖、运动睡眠，写给四十岁以上的家人。",
    price: 990,
    sales_num: 2140,
    about: "# 字号大一点，道理简单一点\n适合打印出来贴在冰箱上。",
    chapters: [
      {
        title: "量血压之前",
        text: `坐下，歇五分钟，不说话。袖带和心口一样高。
          早晚各量一次，记在同一张纸上。看一周的样子，别被一次的数字吓到。`,
      },
    ],
  });
  addEbook(705, {
    name: "一页纸的简历",
    author: "陆时雨",
    brief: "删掉一半，留下让人想见你的那一半。附十二份前后对照。",
    sales_num: 9310,
    classify_id: 12,
    about: "# 半小时改完\n跟着清单一条条划掉就好。",
    chapters: [
      {
        title: "先删",
        text: `删掉“性格开朗”。删掉小学的奖状。删掉每一句换成别人也成立的话。
          剩下的若不到半页，不要急着填满。空白说明你知道什么重要。`,
      },
    ],
  });
  addEbook(706, {
    name: "试讲二十课",
    author: "林若溪",
    brief: "小学各科二十个常考课题，每课一份十分钟的试讲稿。",
    price: 1590,
    underlined_price: 1990,
    sales_num: 3080,
    classify_id: 22,
    about: "# 照着讲一遍，再丢开稿子讲一遍\n每课都标出了停顿和板书。",
    chapters: [
      {
        title: "第一课 认识分数",
        text: `把一张圆形的纸对折，问：“这一半，用我们学过的数，写得出来吗？”
          等三秒。写不出来，才需要新的数。板书：二分之一。`,
      },
    ],
  });
  addEbook(707, {
    name: "长难句拆着读",
    author: "许念安",
    brief: "六十个考研真题长句，每句三步：找主干、补枝叶、说人话。",
    price: 1290,
    sales_num: 4270,
    classify_id: 23,
    about: "# 一天两句\n一个月读完，再回头看第一句。",
    chapters: [
      {
        title: "先找动词",
        text: `句子再长，真正的谓语往往只有一个。先圈出所有动词，再划掉跟在 that、which、to 后面的。
          剩下的那一个，左边找谁，右边找什么。`,
      },
    ],
  });
  // The only book with `sale_type` 2, and so the one example of a book that refuses coupons.
  addEbook(708, {
    name: "表格里的小生意",
    author: "顾北辰",
    brief: "进货、库存、工资和分红，六张表管好一间小店。",
    price: 1990,
    sales_num: 1730,
    classify_id: 11,
    sale_type: 2,
    about: "# 特价书，不与优惠券同享\n六张表都可以直接套用。",
    chapters: [
      {
        title: "第一张表 今天卖了什么",
        text: `只要四列：日期、品名、数量、收了多少钱。
          一行只记一件事。等到月底，你会感谢当初没有合并单元格的自己。`,
      },
    ],
  });
  addEbook(709, {
    name: "手机就能拍好",
    author: "江小满",
    brief: "光线、构图和收音，三十个不用花钱的办法。",
    price: 990,
    sales_num: 2660,
    about: "# 先擦镜头\n这是第一个办法，也是最有用的一个。",
    chapters: [
      {
        title: "站到窗边去",
        text: `让窗户在你的侧前方。脸的一边亮，一边稍暗，人就有了轮廓。
          正午的太阳太硬，挂一层白窗帘就好。`,
      },
    ],
  });
  addEbook(710, {
    name: "家里的消防常识",
    author: "方正言",
    brief: "一张逃生图、三样工具和每个房间的检查清单。",
    sales_num: 6120,
    about: "# 和家人一起读\n读完画一张自己家的逃生图。",
    chapters: [
      {
        title: "油锅起火",
        text: `关火，盖上锅盖，等它凉。不要浇水，不要端着锅跑。
          把锅盖放在伸手够得到的地方，从今晚开始。`,
      },
    ],
  });
  addEbook(711, {
    name: "一天一个字",
    author: "宋晚晴",
    brief: "三十天硬笔入门，每天十分钟，从“永”字写起。",
    price: 690,
    sales_num: 1980,
    about: "# 慢就是快\n每个字拆成三步，写三遍。",
    chapters: [
      {
        title: "第一天 永",
        text: `点不要重，像一粒米落在纸上。横微微向右上，竖要有根。
          写完对着光看，哪一笔最像你想要的样子，就在旁边画一个圈。`,
      },
    ],
  });
  // Class 3 has to stay, even without children, because `addEbook` uses it as the default.
  const ebookClasses = shopClasses(
    {
      id: 1,
      name: "职场",
      child: [
        { id: 11, name: "财会" },
        { id: 12, name: "办公与求职" },
      ],
    },
    {
      id: 2,
      name: "考试",
      child: [
        { id: 21, name: "公务员" },
        { id: 22, name: "教师资格" },
        { id: 23, name: "考研" },
      ],
    },
    { id: 3, name: "生活", child: [] },
  );
  // The two class trees are returned apart and must not be merged, since their ids overlap.
  return { goods, goodsClasses, ebooks, ebookClasses };
}
