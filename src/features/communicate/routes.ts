declare module "../../core/router/routes" {
  interface Routes {
    communicate: AnyParams;
  }
}

export {};
