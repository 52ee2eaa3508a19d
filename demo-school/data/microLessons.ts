/*
 * Builds the micro-lessons and the tree of points that they teach. The tree is read first from an
 * indented text, because each lesson names its points in words and these are then looked up for
 * their ids.
 */
import { media } from "./media.ts";

export interface MicroLesson {
  id: number;
  title: string;
  cover_img: string;
  play_num: number;
  price: number;
  vip_price: number;
  /** 1 when the member price applies. */
  switch: number;
  course_details: string;
  point_ids: number[];
}

/** What micro-lessons teach, from the general to the single thing. */
export interface MicroPoint {
  id: number;
  name: string;
  parent_id: number;
}

/** Two spaces for each level. */
const POINTS = `财会
  会计基础
    账户与分录
      记账规则
        借贷记账法
        复式记账
      会计科目
    财务报表
  纳税申报
公考
  行测
    资料分析
      增长率
      比重
    数量关系
  申论
教师资格
  语文
    字词辨析
职业技能
  办公软件
    表格函数
  剪辑与设计
  求职
健康生活
  看懂体检报告`;

/**
 * Turns indentation into parents in a single pass; ids follow the lines, from 16001 on.
 */
function readPoints(): Record<string, MicroPoint> {
  const points: Record<string, MicroPoint> = {};
  // `above[n]` is the latest id that a line of level n can hang under, with 0 as the root.
  const above: number[] = [0];
  for (const [index, line] of POINTS.split("\n").entries()) {
    const name = line.trim();
    // Needs exactly two spaces a level and none at the end of a line. "会计科目" has six, so level 3,
    // and hangs under 16003, "账户与分录".
    const level = (line.length - name.length) / 2;
    const id = 16001 + index;
    points[id] = { id, name, parent_id: above[level] ?? 0 };
    above[level + 1] = id;
  }
  return points;
}

export function microLessonData() {
  const microPoints = readPoints();
  // The first point of that name wins, so names have to be unique; an unknown name gives 0.
  const idOf = (name: string) =>
    Object.values(microPoints).find((point) => point.name === name)?.id ?? 0;

  const microLessons: Record<string, MicroLesson> = {};
  const micro = (
    title: string,
    play_num: number,
    price: number,
    vip_price: number,
    points: string,
    about = `三分钟讲清一件事：${title}。`,
  ) => {
    const id = 501 + Object.keys(microLessons).length;
    // The member price applies only when it is really lower: 190 and 90 give 1, 990 and 990 give
    // 0. Points are separated by spaces, so their names may not contain any, and names that are
    // not found are dropped.
    microLessons[id] = {
      id,
      title,
      cover_img: media(`micro-${id}.jpg`),
      play_num,
      price,
      vip_price,
      switch: vip_price < price ? 1 : 0,
      course_details: about,
      point_ids: points.split(" ").map(idOf).filter(Boolean),
    };
  };
  micro(
    "三分钟学会 VLOOKUP",
    86230,
    0,
    0,
    "表格函数",
    "两张表对不上，不用一行行找：跟着做一遍，就会用 VLOOKUP。",
  );
  // Becomes 502 with points 16005 and 16007. The home page lists lessons 501 to 506 by id, so new
  // ones belong at the end.
  micro("借和贷，一张图看懂", 52140, 190, 90, "借贷记账法 会计科目");
  micro(
    "增长率估算：截两位就够",
    38420,
    290,
    90,
    "增长率",
    "资料分析里最费时间的不是列式，而是除法。截取分母的前两位，误差不到百分之一，足够选出答案。学完再做三道真题，每道限时四十秒。",
  );
  micro("“的地得”再也不写错", 27600, 0, 0, "字词辨析");
  micro("给视频配字幕的省力办法", 19350, 290, 190, "剪辑与设计");
  micro("体检报告上的箭头要紧吗", 44910, 190, 90, "看懂体检报告");
  micro("简历只留一页：该删掉哪些经历，又该怎样写剩下的", 31280, 990, 990, "求职", "");
  micro("比重题先看趋势，再动笔", 16720, 290, 90, "比重");
  micro("复式记账为什么要记两遍", 23050, 190, 90, "复式记账");
  micro("个税汇算：三步看懂该退还是该补", 64800, 0, 0, "纳税申报");
  micro("申论开头的三种写法", 20930, 290, 190, "申论");
  micro("资产负债表从哪一行看起", 12460, 290, 190, "财务报表");
  return { microLessons, microPoints };
}
