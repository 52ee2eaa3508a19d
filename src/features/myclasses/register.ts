import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const myclasses = {
  routes: {
    myClasses: { path: "my_classes", title: "我的班级", screen: NotBuiltScreen },
    myClassDetail: { path: "my_classes_detail", title: "班级详情", screen: NotBuiltScreen },
    myClassAnnoucement: {
      path: "my_classes_annoucement",
      title: "班级公告",
      screen: NotBuiltScreen,
    },
    myAnnoucementDetail: {
      path: "my_annoucement_detail",
      title: "班级公告",
      screen: NotBuiltScreen,
    },
    myClassFile: { path: "my_class_file", title: "班级课件", screen: NotBuiltScreen },
    myClassesCourse: { path: "my_classes_course", title: "班级课程", screen: NotBuiltScreen },
    classLeave: { path: "my_classes_leave", title: "请假", screen: NotBuiltScreen },
    myClassMeeting: { path: "my_class_meeting", title: "班会", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
