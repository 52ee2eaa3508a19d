declare module "../../core/router/routes" {
  interface Routes {
    payConfirm: AnyParams;
    pay: AnyParams;
    payMiddle: AnyParams;
    openSuccess: AnyParams;
    paySuccess: AnyParams;
  }
}

export {};
