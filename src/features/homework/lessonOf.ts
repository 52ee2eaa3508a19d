import { globalStore } from "../../school/globalStore";
import type { HomeworkBean } from "./homeworkBeans";

/** What an arranged lesson is about. The school may leave out its subject area or its grade. */
export function lessonOf({ arrange_detail }: HomeworkBean): string {
  const { classify_name, grade_name, subject_name } = arrange_detail;
  return [isShown("classify") && classify_name, isShown("grade") && grade_name, subject_name]
    .filter(Boolean)
    .join(" ");
}

/** Here a name shows unless the school has turned it off. */
function isShown(name: "classify" | "grade"): boolean {
  const setting = globalStore.configStore.projectSetting()[`switch_sch_attr_${name}`];
  return setting === undefined || Number(setting) === 1;
}
