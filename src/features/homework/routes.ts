declare module "../../core/router/routes" {
  interface Routes {
    homework: AnyParams;
    homeworkSearch: AnyParams;
    homeworkDetail: AnyParams;
    answer: AnyParams;
    homeworkReport: AnyParams;
  }
}

export {};
