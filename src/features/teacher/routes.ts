declare module "../../core/router/routes" {
  interface Routes {
    teacher: AnyParams;
    teacherDetail: AnyParams;
    teacherSearch: AnyParams;
    consultingCenter: AnyParams;
    consultation: AnyParams;
    consultationDetail: AnyParams;
  }
}

export {};
