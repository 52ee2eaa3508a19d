declare module "../../core/router/routes" {
  interface Routes {
    certificate: AnyParams;
    certificateShow: AnyParams;
  }
}

export {};
