declare module "../../core/router/routes" {
  interface Routes {
    group: AnyParams;
    groupDetail: AnyParams;
    groupUser: AnyParams;
    groupIntroduce: AnyParams;
  }
}

export {};
