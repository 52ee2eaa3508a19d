declare module "../../core/router/routes" {
  interface Routes {
    mygold: AnyParams;
    goldDetail: AnyParams;
  }
}

export {};
