import { media, richText } from "./media.ts";

/** A printed book, whose QR code leads to what goes with it. */
export interface Book {
  id: number;
  name: string;
  author: string;
  abstract: string;
  img: string;
  details: string;
  course_ids: number[];
  /** Groups of files. */
  datum: { title: string; children: { title: string; file_url: string }[] }[];
  /** 1 on sale. */
  status: number;
}

const file = (title: string, name: string) => ({ title, file_url: media(name) });

export function bookData() {
  const books: Record<string, Book> = {
    1: {
      id: 1,
      name: "奶茶店里的会计课",
      author: "沈知秋",
      abstract: "从一杯奶茶的进价、房租和外卖抽成讲起，学完就能看懂自家小店的账。",
      img: media("course-101.jpg"),
      details: richText(`# 写给谁
        想弄懂钱去了哪里的店主，和第一次学会计的人。
        ! detail-accounting.jpg
        # 怎么用
        每章末尾的二维码通向配套课程和讲义，边看边做。`),
      course_ids: [101, 102, 103, 119, 134],
      datum: [
        {
          title: "讲义与练习",
          children: [
            file("第一章 一杯奶茶的账.PDF", "handout.pdf"),
            file("记账表示例.png", "question-account.png"),
          ],
        },
        { title: "随书音频", children: [file("睡前听：借与贷.mp3", "lesson.mp3")] },
        { title: "勘误（暂无）", children: [] },
      ],
      status: 1,
    },
    2: {
      id: 2,
      name: "行测提速手册（旧版）",
      author: "周砚",
      abstract: "",
      img: media("course-106.jpg"),
      details: "",
      course_ids: [],
      datum: [],
      status: 2,
    },
    3: {
      id: 3,
      name: "给家人的健康小册子",
      author: "宋晚晴",
      abstract: "一家人的体检、用药和三餐，一本记清楚。",
      img: media("course-116.jpg"),
      details: "",
      course_ids: [],
      datum: [],
      status: 1,
    },
  };
  return { books };
}
