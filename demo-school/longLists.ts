import type { TestSchool } from "./testSchool.ts";

export interface LongList {
  page: string;
  /** Opens the list, where it is closed at first. */
  press?: string;
  /** What the page asks for the rows. */
  request: string;
  /** With it the request is a POST. */
  body?: object;
  // biome-ignore lint/suspicious/noExplicitAny: each answer has a form of its own
  rowsOf(answer: any): Record<string, unknown>[];
  /** The field that tells the rows apart, and the one that learners know them by. */
  id?: string;
  name: string;
}

/** What has thousands of rows in a large school. */
export const longLists: Record<string, LongList> = {
  "the lessons of a course": {
    page: "/h5/course_detail?id=114",
    request: "api/app/courseChapter",
    body: { id: 114 },
    rowsOf: ([chapter]) => chapter.child,
    name: "periods_title",
  },
  "the comments on a post": {
    page: "/h5/community_post_detail?postId=2&groupId=1",
    request: "api/app/community/comment?post_id=2",
    rowsOf: (comments) => comments,
    name: "content",
  },
  "the ranking of an exam": {
    page: "/h5/practise_rank?report_id=15102&type=1",
    request: "api/app/testDetail/testScoreRanking?report_id=15102&type=1",
    rowsOf: ({ all_bank }) => all_bank,
    name: "nickname",
  },
  "a branch of the question bank": {
    page: "/h5/practise",
    press: "第一阶段 打基础",
    request: "api/app/special/second",
    rowsOf: ([stage]) => stage.children,
    name: "name",
  },
  "the campuses of a city": {
    page: "/h5/campus",
    request: "api/app/getSchool",
    rowsOf: ([province]) => province.city[0].schools,
    id: "school_id",
    name: "school_name",
  },
};

/** Has the school answer with so many rows, which repeat its own and are named 第1行, 第2行 and so on. */
export async function lengthen(school: TestSchool, list: LongList, count: number): Promise<void> {
  const { request, body, id = "id", name } = list;
  const token = await school.openSession();
  const { data } = await school.ask(body ? "POST" : "GET", request, body, token);
  const rows = list.rowsOf(data);
  const own = [...rows];
  for (let index = 0; index < count; index++) {
    const row = own[index % own.length];
    rows[index] = { ...row, [id]: 5_000_000 + index, [name]: `第${index + 1}行` };
  }
  await school.answer({ path: request.replace(/\?.*/, ""), data, times: 100 });
}
