/**
 * Makes the files of the school's library:
 *
 *   npx node demo-school/pictures/documents.ts
 *
 * Needs Chromium and the Noto CJK fonts, as draw.ts does.
 */
import { writeFile } from "node:fs/promises";
import { chromium } from "@playwright/test";
import { browserPath } from "../../tests/chromium.ts";
import { docx, pptx, xlsx } from "./office.ts";

/** By the id of the document. A heading begins with "# "; cells are set apart by "|". */
const TEXTS: Record<number, string> = {
  20001: `# 初级会计报名材料清单
    人人都要
    □ 近期白底证件照：295×413 像素，30 KB 以内
    □ 身份证正反面照片，四角完整
    □ 学历证书，或学信网的验证报告
    □ 会计人员信息采集：所在省财政厅网站，提前两周办
    看情况要
    □ 异地报名：居住证，或近三个月的社保记录
    □ 在校学生：学生证的注册页
    □ 姓名改过：户口簿的变更页`,
  20002: `业务|借方|贷方
    提取备用金|库存现金|银行存款
    购入原材料，款未付|原材料、应交税费|应付账款
    销售商品，款已收|银行存款|主营业务收入、应交税费
    结转销售成本|主营业务成本|库存商品
    计提工资|管理费用、生产成本|应付职工薪酬
    发放工资|应付职工薪酬|银行存款、其他应付款
    计提折旧|管理费用、制造费用|累计折旧
    支付房租|管理费用|银行存款`,
  20003: `# 试讲教案（十分钟）
    课题：________　年级：________
    # 一、导入（一分钟）
    用一个和学生生活有关的问题开头，不超过两句话。
    # 二、新授（六分钟）
    初读：解决字音，板书生字。
    精读：抓一句话，问两个问题，等三秒再请人回答。
    # 三、巩固（两分钟）
    同桌互相讲一遍，请一组上台。
    # 四、小结与板书（一分钟）
    用学生的话总结，板书留下三个词。`,
  20004: `模块|题数|每题秒数|建议分钟
    常识判断|20|25|8
    言语理解|40|50|33
    数量关系|10|60|10
    判断推理|40|50|33
    资料分析|20|85|28
    涂卡与检查|||8`,
  20005: `# 申论答题格式纸
    一、标题居中，字数不超过一行的三分之二。
    二、每段开头空两格，标点占一格，不放在行首。
    三、分点作答时，序号后用顿号，每点先写结论。
    题目：________________________________
    　　__________________________________
    ____________________________________
    ____________________________________
    ____________________________________
    ____________________________________`,
  20006: `# 长难句三步法
    找主干、补枝叶、说人话
    # 第一步 找主干
    圈出所有动词
    划掉跟在 that、which、to 后面的
    剩下的就是谓语
    # 第二步 补枝叶
    定语从句回答“哪一个”
    状语从句回答“什么时候、为什么”
    # 第三步 说人话
    先说主干，再按中文的顺序补上枝叶`,
  20007: `# Excel 快捷键一页纸
    Ctrl + T　把数据变成表格
    Ctrl + Shift + L　打开或关闭筛选
    Ctrl + E　照着上一行的样子填满
    Alt + =　求和
    Ctrl + ;　今天的日期
    F4　重复上一步，或锁定引用
    Ctrl + [　跳到公式引用的单元格`,
  20008: `# 一周学习计划
    本周只做三件事：
    1. ________　2. ________　3. ________
    # 每天四十分钟
    周一　新课　周二　练习　周三　新课
    周四　练习　周五　错题　周六　模拟　周日　休息
    # 周日晚上问自己
    哪一天最顺？下周怎样让另一天也这样？`,
  20009: `# 1. 请做一个自我介绍
    思路：来处、做过的一件事、为什么是这里。
    开口第一句：“我教过二十个不爱写作文的孩子。”
    # 2. 课堂上有学生顶撞你，怎么办？
    思路：先稳住课堂，课后单独谈，再想原因。
    开口第一句：“先把这节课上完，是对其他同学负责。”
    # 3. 家长质疑你太年轻，怎么办？
    思路：理解担心，用具体安排回应，约定反馈的时间。
    开口第一句：“您担心的，我也认真想过。”`,
  20010: `日期|摘要|收入|支出|余额
    1月2日|上月结余|||3200
    1月3日|收到货款|1800||5000
    1月5日|支付快递费||120|4880
    1月8日|购买办公用品||260|4620`,
  20011: `# 家庭消防自查
    每季度花十分钟，从门口走到阳台
    # 厨房
    灶台边没有抹布和塑料袋
    燃气软管没有裂纹，更换不超过十八个月
    锅盖放在伸手够得到的地方
    # 客厅与卧室
    插线板没有串联
    充电器不用就拔
    # 楼道
    安全出口没有杂物
    家里每个人都走过一遍逃生路线`,
  20012: `课堂笔记示例：货币时间价值

    左边写老师讲的：今天的一块钱，比明天的一块钱值钱。
    右边写自己的问题：那通货紧缩的时候呢？
    下面写一句总结：先问“什么时候的钱”，再比多少。`,
};

/**
 * The texts are indented with the code, so each line is trimmed before use. Blank lines stay as
 * empty strings, and an unknown id gives a single empty line.
 */
const linesOf = (id: number) => (TEXTS[id] ?? "").split("\n").map((line) => line.trim());

/**
 * Lines go into the HTML unescaped, so a text meant for PDF must not hold markup characters of its
 * own. Cutting two characters removes the "# " of a heading.
 */
const page = (lines: string[]) => `<!doctype html><meta charset="utf-8">
  <style>
    body { margin: 48px 44px; color: #333; font: 15px/2.1 "Noto Sans CJK SC" }
    h1 { color: #f18d00; font-size: 22px }
    p { margin: 0 }
  </style>
  ${lines.map((line) => (line.startsWith("# ") ? `<h1>${line.slice(2)}</h1>` : `<p>${line}</p>`)).join("")}`;

const browser = await chromium.launch({ executablePath: browserPath() });
const sheet = await browser.newPage();
/**
 * The path is relative to the working directory, so the script has to start at the root of the
 * repository. writeFile makes no folders: demo-school/media must exist already, and draw.ts
 * creates it.
 */
const write = (id: number, ending: string, content: Uint8Array | string) =>
  writeFile(`demo-school/media/document-${id}.${ending}`, content);

// The id lists here and below decide the format of each text. A new entry in TEXTS is written only
// once its id joins one of them. The PDFs share one sheet, so each must be printed before the next
// text replaces it.
for (const id of [20001, 20005, 20007]) {
  await sheet.setContent(page(linesOf(id)));
  await write(id, "pdf", await sheet.pdf({ format: "A5" }));
}
for (const id of [20003, 20008, 20009]) await write(id, "docx", docx(linesOf(id)));
// Empty cells survive the split: "涂卡与检查|||8" gives four cells, the middle two empty, so the 8
// stays in the column of minutes. Leaving out a bar would shift it to the left.
for (const id of [20002, 20004, 20010]) {
  const rows = linesOf(id).map((line) => line.split("|"));
  await write(id, "xlsx", xlsx(rows));
}
for (const id of [20006, 20011]) await write(id, "pptx", pptx(linesOf(id)));
// Joined again after trimming, so the file has no indentation, and it ends with a line break.
await write(20012, "txt", `${linesOf(20012).join("\n")}\n`);
// An open browser would keep the process from ending.
await browser.close();
