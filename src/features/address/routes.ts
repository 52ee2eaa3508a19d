declare module "../../core/router/routes" {
  interface Routes {
    addressList: AnyParams;
    addressEdit: AnyParams;
  }
}

export {};
