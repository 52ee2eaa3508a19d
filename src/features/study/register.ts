/*
 * Declares the routes, tabs and texts of the study pages for the app to take in. Screens are
 * imported lazily, so a page's code loads when it is needed. The three lesson pages come from
 * playScreens, which has one variant for browsers and one for the host.
 */
import type { Feature } from "../../core/feature";
import { commonTexts } from "../../core/text/commonTexts";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { playScreens } from "./play/screens";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, as is the calendar, whose path is spelled differently in the
 * two.
 */
const studyScreen = lazyScreen(() => import("./courses/StudyScreen"));
const calendarScreen = lazyScreen(() => import("./calendar/StudyCalendarScreen"));

export const study = {
  routes: {
    study: { path: "study", title: texts.my_study, screen: studyScreen },
    studyDetail: {
      path: "study_detail",
      title: "学习详情",
      screen: lazyScreen(() => import("./detail/StudyDetailScreen")),
      gestureEnabled: true,
    },
    studyCalendar: { path: "study_calendar", title: texts.studyCalendar, screen: calendarScreen },
    studyPictureCourse: {
      path: "study_picture_course",
      title: "图文课",
      screen: lazyScreen(() => import("./PictureLessonScreen")),
    },
    video: { path: "video", title: "视频", screen: playScreens.video },
    livePlay: { path: "live_play", title: "直播", screen: playScreens.livePlay },
    playMiddle: {
      path: "play_middle",
      title: commonTexts.playMiddle,
      screen: playScreens.playMiddle,
    },
  },
  tabs: {
    study: { path: "study", screen: studyScreen },
    studyCalendar: { path: "studyCalendar", screen: calendarScreen },
  },
  texts,
} satisfies Feature;
