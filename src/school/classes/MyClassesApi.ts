import { type Id, listOf, pageOf, recordOf, textsOf, toRecord } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CalendarLessonBean } from "../study/CalendarLessonBean";
import { CourseList } from "../study/studyBeans";
import type { MyClassesStatusEnum } from "./classesVocabulary";
import {
  AnnouncementBean,
  ClassCoursewareBean,
  ClassMeetingBean,
  MyClassDetailBean,
  MyClassesBean,
} from "./myClassesBeans";

/** The classes that the learner has joined. */
export const MyClassesApi = {
  myClassList: async (query: { page: number; is_processing: MyClassesStatusEnum }) =>
    pageOf(MyClassesBean, await Http.get("api/app/myClassList", query)),

  myUserClassDetail: async (id: Id = 0) =>
    recordOf(MyClassDetailBean, await Http.get(path`api/app/user/class/${id}`), { id }),

  myAnnouncementList: async (class_id: Id = 0) =>
    listOf(AnnouncementBean, await Http.get("api/app/announcement/list", { class_id })),

  /** Schools differ in the name under which the reply has its list. */
  async myClassesCourse(id: Id = 0): Promise<CourseList[]> {
    const reply = await Http.get(path`api/app/user/classCourse/${id}`);
    const lists = [reply, ...Object.values(toRecord(reply))].map((list) =>
      listOf(CourseList, list),
    );
    return lists.find(([first]) => first?.course_basis_id) ?? [];
  },

  myClassCourseWare: async (id: Id = 0) =>
    listOf(
      ClassCoursewareBean,
      toRecord(await Http.get(path`api/app/user/classCourseWare/${id}`)).courseWare,
    ),

  /** `tab` is 1 for all meetings, 2 for those on air, 3 for those to come and 4 for those that are over. */
  myClassMeeting: async (id: Id, tab: number) =>
    listOf(ClassMeetingBean, await Http.get(path`api/app/user/classMeeting/${id}/${tab}`)),

  /** The days that have lessons, as "2026-03-08". */
  myUserClassCalendar: async (id: Id = 0) =>
    textsOf(await Http.get(path`api/app/user/classCalendar/${id}`)),

  /** The lessons of the day that a moment (Unix seconds) falls on. */
  myUserClassCalendarTime: async (time: number, id: Id = 0) =>
    listOf(CalendarLessonBean, await Http.get(path`api/app/user/classCalendar/${id}/${time}`)),
};
