declare module "../../core/router/routes" {
  interface Routes {
    library: AnyParams;
    libraryDetail: AnyParams;
  }
}

export {};
