/** A page that somebody else's link opens first. */
export interface SharedPage {
  screens: string[];
  /** What it asks the school before it can draw, the thing itself first. */
  asks: Question[];
  /** The place of its large picture, which the outline of `index.html` keeps. */
  place?: Place;
  /** Its answer names the page that takes its place. */
  leadsOn?: true;
}

/** Across the page, a little lower, or square; that of a book; a strip. */
type Place = "wide" | "low" | "square" | "upright" | "strip";

interface Question {
  /** With ":id" for a parameter of the address, and ":last" for the last one, whatever its name. */
  path: string;
  /** For a POST: the field that it sends, and the parameter with its value. */
  body?: [field: string, parameter: string];
  /** Its answer may have thousands of records, and no picture to look for among them. */
  isLong?: true;
}

/** By the first part of the address. `index.html` fetches all of it beside the app's own script. */
export const sharedPages: Record<string, SharedPage> = {
  // What is sold
  course_detail: pictured(
    "wide",
    "course/detail/CourseDetailScreen",
    "courseInfo/basis_id=:id",
    "spellGroupInfo/:id/course",
    "discountActivity/getShopDisCount?shop_type=1&shop_id=:id",
    "packageCourse/info/:id",
    "discount/course/discounts/?course_basis_id=:id",
    "cert/course/:id",
  ),
  packageCourseDetail: pictured("low", "course/packages/PackageDetailScreen", "packageCourse/:id"),
  classPackageDetail: pictured(
    "wide",
    "course/lessonHours/HoursDetailScreen",
    "classpack/packdetail/:id",
  ),
  discount_detail: page(
    "course/union/UnionScreen",
    "discount/course/discounts/?course_basis_id=:course_id",
    "discount/course/discounts/:discount_id?course_basis_id=:course_id",
    "courseInfo/basis_id=:course_id",
  ),
  classes_detail: pictured(
    "wide",
    "classes/detail/ClassDetailScreen",
    "stateSchool/class/show/:id",
    "discountActivity/getShopDisCount?shop_type=2&shop_id=:id",
  ),
  goods_detail: pictured(
    "square",
    "goods/detail/GoodsDetailScreen",
    "goods/detail/:id",
    "spellGroupInfo/:id/goods",
  ),
  home_floor_detail: page("goods/floor/HomeFloorScreen", "homeFloorInfo/:id"),
  ebooks_detail: pictured("upright", "ebook/detail/EbookDetailScreen", "ebook/:id"),
  book_detail: pictured("wide", "book/BookDetailScreen", ["bookCode", "book_id", "id"]),
  lesson_detail: pictured("wide", "microlessons/detail/MicroLessonScreen", "smallCourse/info/:id"),
  teacher_detail: page("teacher/detail/TeacherDetailScreen", "teacher/info/:id", "teacher/:id"),
  practise_exam_detail: page(
    "practise/exams/ExamDetailScreen",
    "test/testPublicInfo/:id",
    "vip/getVipType/3",
  ),
  practise_paper_detail: page("practise/papers/PractisePaperDetailScreen", "practice/package/:id"),
  group_detail: page("group/detail/GroupDetailScreen", "spell/group/detail/:group_id"),
  clockin_detail: pictured(
    "wide",
    // Visitors are led to the second.
    ["clockin/detail/ClockinDetailScreen", "login/LoginScreen"],
    "clockIn/take/info/:id",
  ),
  coupon_share: page("coupon/CouponShareScreen", "shareCourse?coupon_id=:id"),

  // What is read
  news_detail: page("news/detail/NewsDetailScreen", ["information/detail", "information_id", "id"]),
  community_post_detail: page(
    "community/post/CommunityPostDetailScreen",
    "community/post/:postId?group_id=:groupId",
    { path: "api/app/community/comment?post_id=:postId", isLong: true },
  ),
  library_detail: page(
    // Visitors are led to the second.
    ["library/detail/LibraryDetailScreen", "login/LoginScreen"],
    "library/detail/:id",
    "library/download/:id",
  ),
  custom: page("h5/CustomScreen", "customPage/:id"),
  landing: page("h5/LandingScreen", "linkAttr/getLandPageDetail/:id"),
  questionnaire: pictured("strip", "questionnaire/QuestionnaireScreen", "investigate/:last"),

  // Short links and printed codes
  s: { ...page("course/ShortLinkScreen", "short/:n"), leadsOn: true },
  practise_scancode: page("practise/scanned/PractiseScanCodeScreen", [
    "questionCode",
    "question_id",
    "question_id",
  ]),
  exam_scancode: page("practise/scanned/ExamScanCodeScreen", ["examCode", "exam_id", "exam_id"]),
  point: page("practise/scanned/PointScreen", ["bankCode", "bank_id", "bank_id"]),
};

function page(
  screens: string | string[],
  ...asks: (string | [path: string, field: string, parameter: string] | Question)[]
): SharedPage {
  return {
    screens: [screens].flat(),
    asks: asks.map((question) => {
      if (typeof question === "string") return { path: `api/app/${question}` };
      if ("path" in question) return question;
      const [path, ...body] = question;
      return { path: `api/app/${path}`, body };
    }),
  };
}

function pictured(place: Place, ...parts: Parameters<typeof page>): SharedPage {
  return { ...page(...parts), place };
}
