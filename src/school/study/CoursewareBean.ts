import type { Id } from "../../core/beans";

/** The kind of a courseware file (`ware_type`). */
export const MyClassesFileEnum = { NORMAL_FILE: 1, DYNAMIC_FILE: 2, VIDEO_FILE: 3 } as const;
export type MyClassesFileEnum = (typeof MyClassesFileEnum)[keyof typeof MyClassesFileEnum];

/** A file that goes with a lesson. */
export class CoursewareBean {
  id: Id = 0;
  ware_url = "";
  /** A `MyClassesFileEnum` value. */
  ware_type = 0;
  ware_filename = "";
}
