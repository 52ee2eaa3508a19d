import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    appointment: Record<never, never>;
    appointment_search: Record<never, never>;
    /** Of a teacher. */
    appointment_plan: { id: Id };
  }
}
