/*
 * Stacks one tile per course under a common heading; each tile works out for itself whether its
 * video is locked.
 */
import type { QuestionCourse } from "../../../school/practise/questionBeans";
import { PractiseVideoVipView } from "./PractiseVideoVipView";
import { Section } from "./Section";

/** Short videos that explain a question. */
export function AnalysisSmallCourse({ smallCourse }: { smallCourse: readonly QuestionCourse[] }) {
  // Without this, an empty list would leave a bare heading.
  if (smallCourse.length === 0) return null;
  return (
    <Section label="考点秘籍">
      {smallCourse.map((course) => (
        <PractiseVideoVipView key={course.id} smallCourse={course} />
      ))}
    </Section>
  );
}
