/**
 * Adds `appointmentRecordList` to the router's Routes type, as a route without parameters.
 */
declare module "../../core/router/routes" {
  interface Routes {
    appointmentRecordList: Record<never, never>;
  }
}

/**
 * Makes this a module: TypeScript refuses a relative name in `declare module` within a plain
 * script.
 */
export {};
