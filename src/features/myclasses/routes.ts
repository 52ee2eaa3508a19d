declare module "../../core/router/routes" {
  interface Routes {
    myClasses: AnyParams;
    myClassDetail: AnyParams;
    myClassAnnoucement: AnyParams;
    myAnnoucementDetail: AnyParams;
    myClassFile: AnyParams;
    myClassesCourse: AnyParams;
    classLeave: AnyParams;
    myClassMeeting: AnyParams;
  }
}

export {};
