declare module "../../core/router/routes" {
  interface Routes {
    news: AnyParams;
    newsDetail: AnyParams;
  }
}

export {};
