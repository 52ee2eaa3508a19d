declare module "../../core/router/routes" {
  interface Routes {
    smallVideo: AnyParams;
    lessonDetail: AnyParams;
  }
}

export {};
