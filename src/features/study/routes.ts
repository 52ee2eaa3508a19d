declare module "../../core/router/routes" {
  interface Routes {
    study: AnyParams;
    studyDetail: AnyParams;
    studyCalendar: AnyParams;
    studyPictureCourse: AnyParams;
    /** The pages on which a browser plays lessons. */
    video: AnyParams;
    livePlay: AnyParams;
    playMiddle: AnyParams;
  }
}

export {};
