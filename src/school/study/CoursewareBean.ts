import { noFile, noId } from "../../core/beans";

/** The kind of a courseware file (`ware_type`). */
export const MyClassesFileEnum = { NORMAL_FILE: 1, DYNAMIC_FILE: 2, VIDEO_FILE: 3 } as const;
export type MyClassesFileEnum = (typeof MyClassesFileEnum)[keyof typeof MyClassesFileEnum];

/** A file that goes with a lesson. */
export class CoursewareBean {
  id = noId();
  ware_url = noFile();
  /** A `MyClassesFileEnum` value. */
  ware_type = 0;
  ware_filename = "";
}
