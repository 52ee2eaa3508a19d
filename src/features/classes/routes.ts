declare module "../../core/router/routes" {
  interface Routes {
    classes: AnyParams;
    classesDetail: AnyParams;
    classesSearch: AnyParams;
  }
}

export {};
