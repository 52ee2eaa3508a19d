/*
 * Merges three routes into the router's types; only appointment_plan takes a parameter.
 */
import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    appointment: Record<never, never>;
    appointment_search: Record<never, never>;
    /** `id` is a teacher's. */
    appointment_plan: { id: Id };
  }
}
