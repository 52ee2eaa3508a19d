declare module "../../core/router/routes" {
  interface Routes {
    periodAppointment: AnyParams;
    periodAppointmentSearch: AnyParams;
    PeriodsTeacherDetail: AnyParams;
    periodsClassAction: AnyParams;
    appointSuccess: AnyParams;
  }
}

export {};
