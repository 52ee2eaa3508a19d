declare module "../../core/router/routes" {
  interface Routes {
    schedule: AnyParams;
    scheduleComment: AnyParams;
    scheduleCommunicate: AnyParams;
    contractOutline: AnyParams;
  }
}

export {};
