import type { Feature } from "../../core/feature";
import { commonTexts } from "../../core/text/commonTexts";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

const studyScreen = lazyScreen(() => import("./courses/StudyScreen"));

export const study = {
  routes: {
    study: { path: "study", title: texts.my_study, screen: studyScreen },
    studyDetail: { path: "study_detail", title: "学习详情", screen: NotBuiltScreen },
    studyCalendar: { path: "study_calendar", title: "学习日历", screen: NotBuiltScreen },
    studyPictureCourse: { path: "study_picture_course", title: "图文课", screen: NotBuiltScreen },
    video: { path: "video", title: commonTexts.video, screen: NotBuiltScreen },
    livePlay: { path: "live_play", title: commonTexts.livePlay, screen: NotBuiltScreen },
    playMiddle: { path: "play_middle", title: commonTexts.playMiddle, screen: NotBuiltScreen },
  },
  tabs: {
    study: { path: "study", screen: studyScreen },
    studyCalendar: { path: "studyCalendar", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
