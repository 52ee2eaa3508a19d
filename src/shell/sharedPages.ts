/** A page that somebody else's link opens first: its screen, and what that asks the school before it can draw. */
interface SharedPage {
  screen: string;
  /** With ":id" for a parameter of the address. */
  asks: string;
}

/** By the last part of the address. `index.html` fetches both beside the app's own script. */
export const sharedPages: Record<string, SharedPage> = {
  course_detail: {
    screen: "course/detail/CourseDetailScreen",
    asks: "api/app/courseInfo/basis_id=:id",
  },
  packageCourseDetail: {
    screen: "course/packages/PackageDetailScreen",
    asks: "api/app/packageCourse/:id",
  },
  classPackageDetail: {
    screen: "course/lessonHours/HoursDetailScreen",
    asks: "api/app/classpack/packdetail/:id",
  },
  classes_detail: {
    screen: "classes/detail/ClassDetailScreen",
    asks: "api/app/stateSchool/class/show/:id",
  },
  goods_detail: { screen: "goods/detail/GoodsDetailScreen", asks: "api/app/goods/detail/:id" },
  home_floor_detail: { screen: "goods/floor/HomeFloorScreen", asks: "api/app/homeFloorInfo/:id" },
  ebooks_detail: { screen: "ebook/detail/EbookDetailScreen", asks: "api/app/ebook/:id" },
  lesson_detail: {
    screen: "microlessons/detail/MicroLessonScreen",
    asks: "api/app/smallCourse/info/:id",
  },
  teacher_detail: {
    screen: "teacher/detail/TeacherDetailScreen",
    asks: "api/app/teacher/info/:id",
  },
  practise_exam_detail: {
    screen: "practise/exams/ExamDetailScreen",
    asks: "api/app/test/testPublicInfo/:id",
  },
  group_detail: {
    screen: "group/detail/GroupDetailScreen",
    asks: "api/app/spell/group/detail/:group_id",
  },
};
