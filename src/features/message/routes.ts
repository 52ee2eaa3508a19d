declare module "../../core/router/routes" {
  interface Routes {
    messageList: AnyParams;
    messageDetail: AnyParams;
  }
}

export {};
