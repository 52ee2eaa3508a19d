declare module "../../core/router/routes" {
  interface Routes {
    appointmentRecordList: AnyParams;
  }
}

export {};
