import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** A booked one-to-one lesson. */
    communicate: { id: Id; teacher_id: Id };
  }
}
