/*
 * Builds the documents of the library and the classes that they are sorted into. A helper
 * completes each document and numbers it by the count of those before, from 20001 on. A document
 * points to its class by `classify_id`, which may be a class at the top or one below it. The calls
 * run from the oldest document to the newest, so ids and dates rise together.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

/**
 * Inside this module the name hides the browser's global `Document` type.
 */
export interface Document {
  id: number;
  name: string;
  author: string;
  instruction: string;
  classify_id: number;
  created_at: number;
  /** Without the dot. */
  file_ext: string;
  file: string;
  browse_base: number;
  browse_num: number;
}

/** A class of documents, with those below it. */
export interface DocumentClass {
  id: number;
  name: string;
  child: { id: number; name: string }[];
}

export function libraryData(clock: Clock) {
  const documents: Record<string, Document> = {};
  const add = (
    name: string,
    file_ext: string,
    classify_id: number,
    days: number,
    browse_base: number,
    fields: Partial<Document> = {},
  ) => {
    const id = 20001 + Object.keys(documents).length;
    // The ending is lower-cased for the file's path only and stays as given in the record. The
    // seventh call passes "PDF": its `file_ext` is "PDF", its file `document-20007.pdf`.
    documents[id] = {
      ...{ id, name, file_ext, classify_id, browse_base, browse_num: 0 },
      author: "禾屿教研组",
      instruction: "",
      created_at: clock.at(days, "10:20"),
      file: media(`document-${id}.${file_ext.toLowerCase()}`),
      ...fields,
    };
  };
  add("初级会计报名材料清单", "pdf", 11, -190, 28460, {
    instruction:
      "报名前照着准备，一次交齐。清单按“人人都要”和“看情况要”分成两栏，每一项都写明了到哪里开、要几天。照片的尺寸和底色容易弄错，放在最前面。",
  });
  add("常用会计分录速查表", "xlsx", 11, -170, 41250, {
    author: "沈知秋",
    instruction: "二十笔最常见的业务，借贷各一列，可以筛选。",
  });
  add("小学语文试讲教案模板", "docx", 12, -150, 19820, { author: "林若溪" });
  add("行测时间分配表", "xlsx", 13, -120, 23110, {
    instruction: "填上自己每个模块的用时，表格会算出该先做哪一块。",
  });
  add("申论答题格式纸", "pdf", 13, -96, 17640, { author: "周砚" });
  add("考研英语长难句三步法", "pptx", 14, -80, 9380, { author: "许念安" });
  add("Excel 快捷键一页纸", "PDF", 21, -66, 52030, {
    author: "顾北辰",
    instruction: "打印出来贴在显示器旁边。",
  });
  add("一周学习计划表", "docx", 3, -45, 30770);
  add(
    "结构化面试常考二十题：题目、思路与开口第一句（教师资格与事业单位通用）",
    "docx",
    12,
    -31,
    12450,
  );
  add("出纳日记账模板", "xlsx", 21, -20, 8960, { author: "沈知秋" });
  add("家庭消防自查清单", "pptx", 3, -9, 4210, { author: "方正言" });
  add("课堂笔记示例", "txt", 3, -2, 860, { author: "林小满" });

  // The classes have two levels. Documents here use 11 to 14 and 21 from the lower level, and 3
  // directly, as that class has none below it.
  const documentClasses: Record<string, DocumentClass> = {
    1: {
      id: 1,
      name: "考试资料",
      child: [
        { id: 11, name: "会计" },
        { id: 12, name: "教师资格" },
        { id: 13, name: "公务员考试" },
        { id: 14, name: "考研" },
      ],
    },
    2: { id: 2, name: "办公模板", child: [{ id: 21, name: "表格" }] },
    3: { id: 3, name: "学习方法与生活", child: [] },
  };
  return { documents, documentClasses };
}
