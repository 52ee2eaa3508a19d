import { type ComponentProps, useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { ChapterBean, PeriodBean } from "../../../school/course/outlineBeans";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { FoldHead } from "../../../ui/page/FoldHead";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { Period } from "./Period";

interface Props extends ComponentProps<typeof TitleContainer> {
  chapters: ChapterBean[];
  periods: PeriodBean[];
  /** Asks again for an outline that didn't come. */
  onRetry?: () => Promise<void>;
}

/** The lessons of a course, under their chapters where it has any. */
export function CourseOutLineView({ chapters, periods, onRetry, ...section }: Props) {
  // The first chapter with lessons is open; what the learner opens and closes stays so when the page reloads.
  const [toggled, setToggled] = useState<Record<Id, boolean>>({});
  const first = chapters.find(({ child }) => child.length > 0);
  const isOpen = ({ id }: ChapterBean) => toggled[id] ?? id === first?.id;

  return (
    <TitleContainer title="课程大纲" {...section} contentStyle={styles.content}>
      {onRetry ? (
        <Touchable style={styles.retry} onPress={onRetry}>
          <Text style={styles.retryText}>点击重新加载</Text>
        </Touchable>
      ) : null}
      {periods.length > 0 ? <Lessons periods={periods} isFlat /> : null}
      {chapters.map((chapter, index) => (
        <View key={chapter.id}>
          <FoldHead
            title={chapter.title || `第${index + 1}章`}
            numberOfLines={2}
            isOpen={isOpen(chapter)}
            onPress={() => setToggled({ ...toggled, [chapter.id]: !isOpen(chapter) })}
          />
          {isOpen(chapter) && chapter.child.length > 0 ? <Lessons periods={chapter.child} /> : null}
        </View>
      ))}
    </TitleContainer>
  );
}

const Lessons = ({ periods, isFlat }: { periods: PeriodBean[]; isFlat?: boolean }) => (
  <View style={[styles.lessons, isFlat && styles.flat]}>
    {periods.map((period) => (
      <Period key={period.id} data={period} />
    ))}
  </View>
);

const styles = ScaledStyleSheet.create({
  content: { marginTop: 10, marginHorizontal: 0 },
  retry: { alignSelf: "center", padding: 15 },
  retryText: { fontSize: 13, color: globalColors.mainTextColor },
  lessons: { gap: 19, paddingTop: 19, paddingBottom: 9 },
  flat: { paddingTop: 9 },
});
