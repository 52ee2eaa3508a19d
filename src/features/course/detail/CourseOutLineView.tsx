/*
 * Draws a course's outline as one flat list: lessons that belong to no chapter come first, then
 * the chapter heads, an open one followed by its lessons. The component holds the learner's
 * choices by chapter id; a press changes them, the rows are built anew, and PageRows gets them
 * with a function that draws a row and one that gives its text. The remaining props go to
 * TitleContainer after the default title, so a caller can replace it.
 */
import { type ComponentProps, useState } from "react";
import type { Id } from "../../../core/beans";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { ChapterBean, PeriodBean } from "../../../school/course/outlineBeans";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PageRows } from "../../../ui/list/PageRows";
import { FoldHead } from "../../../ui/page/FoldHead";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { Period } from "./Period";

interface Props extends ComponentProps<typeof TitleContainer> {
  chapters: ChapterBean[];
  periods: PeriodBean[];
  /** Asks again for an outline that didn't come. */
  onRetry?: () => Promise<void>;
}

/** The head of a chapter, or a lesson. */
interface Row {
  chapter?: ChapterBean;
  lesson?: PeriodBean;
  /** Its place among its kind. */
  index: number;
  isLast?: boolean;
}

/**
 * The last of three lessons has index 2 and gets isLast, which adds its bottom padding. An empty
 * list gives no rows.
 */
const lessonRows = (lessons: PeriodBean[], chapter?: ChapterBean): Row[] =>
  lessons.map((lesson, index) => ({
    chapter,
    lesson,
    index,
    isLast: index === lessons.length - 1,
  }));

/**
 * An empty title falls back to the numbered one as well: index 0 gives 第1章.
 */
const titleOf = (chapter: ChapterBean | undefined, index: number): string =>
  chapter?.title || `第${index + 1}章`;

/** The lessons of a course, under their chapters where it has any. */
export function CourseOutLineView({ chapters, periods, onRetry, ...section }: Props) {
  // The first chapter with lessons is open; what the learner opens and closes stays so when the page reloads.
  const [toggled, setToggled] = useState<Record<Id, boolean>>({});
  const first = chapters.find(({ child }) => child.length > 0);
  // A recorded choice wins, even false, because ?? falls through on undefined alone. With lesson
  // counts of 0, 3 and 2 and nothing recorded, the second chapter is the open one.
  const isOpen = ({ id }: ChapterBean) => toggled[id] ?? id === first?.id;
  const rows = [
    ...lessonRows(periods),
    ...chapters.flatMap((chapter, index) => [
      { chapter, index },
      ...(isOpen(chapter) ? lessonRows(chapter.child, chapter) : []),
    ]),
  ];

  // The lesson is tested first because a lesson's row carries its chapter too. Its key joins both
  // ids, so a lesson listed under two chapters keeps distinct keys.
  const draw = ({ chapter, lesson, index, isLast }: Row) => {
    if (lesson)
      return (
        <Period
          key={`${chapter?.id} ${lesson.id}`}
          data={lesson}
          style={[styles.lesson, !chapter && index === 0 && styles.first, isLast && styles.last]}
        />
      );
    return chapter ? (
      <FoldHead
        key={chapter.id}
        title={titleOf(chapter, index)}
        numberOfLines={2}
        isOpen={isOpen(chapter)}
        onPress={() => setToggled({ ...toggled, [chapter.id]: !isOpen(chapter) })}
      />
    ) : null;
  };

  return (
    <TitleContainer title="课程大纲" {...section} contentStyle={styles.content}>
      {onRetry ? (
        <Touchable style={styles.retry} onPress={onRetry}>
          <Text style={styles.retryText}>点击重新加载</Text>
        </Touchable>
      ) : null}
      <PageRows
        rows={rows}
        textOf={({ lesson, chapter, index }) =>
          lesson ? `${lesson.periods_title} ${lesson.teacherName()}` : titleOf(chapter, index)
        }
        draw={draw}
      />
    </TitleContainer>
  );
}

const styles = ScaledStyleSheet.create({
  content: { marginTop: 10, marginHorizontal: 0 },
  retry: { alignSelf: "center", padding: 15 },
  retryText: { fontSize: 13, color: globalColors.mainTextColor },
  lesson: { paddingTop: 19 },
  first: { paddingTop: 9 },
  last: { paddingBottom: 9 },
});
