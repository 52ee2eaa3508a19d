declare module "../../core/router/routes" {
  interface Routes {
    vip: AnyParams;
  }
}

export {};
