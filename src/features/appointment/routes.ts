declare module "../../core/router/routes" {
  interface Routes {
    appointment: AnyParams;
    appointment_search: AnyParams;
    appointment_plan: AnyParams;
  }
}

export {};
