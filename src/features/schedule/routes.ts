import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    schedule: Record<never, never>;
    /** What the learner says of a lesson, or the teacher; `id` is the learner's place in it, `type` that of `arrangeKind`. */
    scheduleComment: { id: Id; role?: "student" | "teacher"; type?: number };
    scheduleCommunicate: { id: Id };
    /** `contracts_id` is that of one subject. */
    contractOutline: { contracts_id: Id };
  }
}
