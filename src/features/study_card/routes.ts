declare module "../../core/router/routes" {
  interface Routes {
    studyCardList: AnyParams;
    studyCardExchange: AnyParams;
  }
}

export {};
