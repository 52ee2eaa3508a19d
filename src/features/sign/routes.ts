declare module "../../core/router/routes" {
  interface Routes {
    sign: AnyParams;
  }
}

export {};
