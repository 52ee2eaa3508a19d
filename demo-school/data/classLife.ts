/*
 * Makes the announcements and files of the classes. Two helpers number their entries from 1 in the
 * order of the calls and write them into tables that are returned together; class ids refer to
 * those in `bundles.ts`.
 */
import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

/** What a head teacher tells a class. */
export interface Announcement {
  id: number;
  class_id: number;
  title: string;
  content: string;
  created_at: number;
}

/** A file for a whole class. */
export interface ClassFile {
  id: number;
  class_id: number;
  /** A film is stored elsewhere: its address is asked for with this id. */
  fid: number;
  ware_url: string;
  ware_filename: string;
  ware_name: string;
  /** 1 a document, 3 a film. */
  ware_type: number;
}

export function classLifeData(clock: Clock) {
  const announcements: Record<string, Announcement> = {};
  // `days` counts from today, with -1 for yesterday, and the hour is 18:05 for every announcement.
  const announce = (class_id: number, days: number, title: string, text: string) => {
    const id = 1 + Object.keys(announcements).length;
    const content = richText(text);
    announcements[id] = { id, class_id, title, content, created_at: clock.at(days, "18:05") };
  };
  announce(
    205,
    -1,
    "试讲日改到二号教室，请提前十五分钟到场抽题",
    `各位同学：
      试讲日的地点改为滨江校区二号教室。九点整开始抽题，每人备课二十分钟，上台十分钟。
      # 请带上
      教材、教案纸和一支你写得顺手的粉笔。
      ! detail-teacher.jpg
      讲完当场点评，录像第二天上传到班级课件。`,
  );
  announce(
    205,
    -6,
    "板书练习从第三课开始交",
    "每天写满一页，拍照交到班级作业，老师隔天批改。写错了不用重来，圈出来就好。",
  );
  announce(
    205,
    -18,
    "欢迎加入新教师试讲陪练班",
    `开班第一周先做三件事：进班级群、看一遍课表、把你最怕的课型告诉班主任。
      课表在班级详情里，随时可以打开。`,
  );
  announce(209, -40, "结业证明已经寄出", "请留意短信里的快递单号，课程回放长期有效。");

  const classFiles: Record<string, ClassFile> = {};
  const give = (ware_filename: string, ware_url: string, fields: Partial<ClassFile> = {}) => {
    const id = 1 + Object.keys(classFiles).length;
    // Cuts off only the last extension: 试讲评分表.pdf becomes 试讲评分表. `fields` is spread after it and
    // could replace the name.
    const ware_name = ware_filename.replace(/\.\w+$/, "");
    const common = { id, class_id: 205, fid: 0, ware_type: 1 };
    classFiles[id] = { ...common, ware_url, ware_filename, ware_name, ...fields };
  };
  give("试讲评分表.pdf", media("handout.pdf"));
  give("上台位置示意图.jpg", media("detail-teacher.jpg"));
  // No address, but a `fid` to ask for one with.
  give("示范课：《背影》第一课时（含课堂提问与学生回答的完整实录）.mp4", "", {
    fid: 1,
    ware_type: 3,
  });
  // A sound file filed as type 3, yet with its address at hand and `fid` 0.
  give("示范朗读.mp3", media("lesson.mp3"), { ware_type: 3 });
  // Has neither address nor `fid`, so there is nothing to play.
  give("学员试讲录像（整理中）.mp4", "", { ware_type: 3 });
  return { announcements, classFiles };
}
