import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LessonInApp } from "./LessonInApp.web";

/** Lessons in which learners speak up run better in the phone app. */
export default function PlayMiddleScreen() {
  return wrapWithSafe(<LessonInApp />);
}
