import { type ComponentProps, useState } from "react";
import { Image, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { ChapterBean, PeriodBean } from "../../../school/course/outlineBeans";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { Period } from "./Period";

interface Props extends ComponentProps<typeof TitleContainer> {
  chapters: ChapterBean[];
  periods: PeriodBean[];
}

/** The lessons of a course, under their chapters where it has any. */
export function CourseOutLineView({ chapters, periods, ...section }: Props) {
  // The first chapter with lessons is open; what the learner opens and closes stays so when the page reloads.
  const [toggled, setToggled] = useState<Record<number, boolean>>({});
  const first = chapters.find(({ child }) => child.length > 0);
  const isOpen = ({ id }: ChapterBean) => toggled[id] ?? id === first?.id;

  return (
    <TitleContainer title="课程大纲" {...section} contentStyle={styles.content}>
      {periods.length > 0 ? <Lessons periods={periods} isFlat /> : null}
      {chapters.map((chapter) => (
        <View key={chapter.id}>
          <Chapter
            title={chapter.title}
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

interface ChapterProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
}

const Chapter = ({ title, isOpen, onPress }: ChapterProps) => (
  <Touchable style={styles.chapter} onPress={onPress} aria-expanded={isOpen}>
    <Text style={styles.title} numberOfLines={2}>
      {title}
    </Text>
    <Image
      source={image(isOpen ? "module_common_ic_filter_up" : "module_common_ic_filter_down")}
      style={styles.arrow}
      alt=""
    />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  content: { marginTop: 10, marginHorizontal: 0 },
  lessons: { gap: 19, paddingTop: 19, paddingBottom: 9 },
  flat: { paddingTop: 9 },
  chapter: { ...globalStyles.rowItemBetweenCenter, height: 60, paddingHorizontal: 15 },
  title: { flex: 1, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  arrow: { width: 12, height: 7, marginLeft: 12 },
});
