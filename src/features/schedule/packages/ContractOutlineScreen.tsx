/*
 * Loads the lesson outline of one contract item and draws it as a card of totals above a list of
 * chapters or lessons. The id from the route goes to ScheduleApi, LoadedView hands the loaded bean
 * to Outline, and Outline chooses between Chapter and Lesson for the whole list at once. Chapter
 * draws its children with the same Lesson, so a lesson looks alike with or without a chapter
 * around it. The only state kept here is whether a chapter is folded, and each Chapter holds its
 * own.
 */
import { useState } from "react";
import { View } from "react-native";
import { getTimeRange } from "../../../core/dates/ranges";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ScheduleApi } from "../../../school/schedule/ScheduleApi";
import type {
  ContractOutlineBean,
  OutlineChapterBean,
  OutlineLessonBean,
} from "../../../school/schedule/scheduleBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { OTOContractBaseView } from "./OTOContractBaseView";

/** What is taught in the lesson hours of a subject, and how far that is. */
export default function ContractOutlineScreen(props: ScreenProps<"contractOutline">) {
  // A route without the parameter gives 0, and the request is then made with 0 rather than
  // skipped.
  const { contracts_id = 0 } = globalRouter.getParams(props);
  return (
    <TitledPage>
      <LoadedView load={() => ScheduleApi.getContractItemChapters(contracts_id)}>
        {(outline) => <Outline outline={outline} />}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * Draws the totals as the bean gives them; none of the counts is worked out from the chapters
 * below, so the two can differ if the server's data does.
 */
function Outline({ outline }: { outline: ContractOutlineBean }) {
  // One entry with children is enough to treat all entries as chapters. With child counts 0 and 3
  // both become a Chapter, and the first reads 含0个课时; with 0 and 0 both become a Lesson. An empty
  // list gives false and draws no rows.
  const { chapters } = outline;
  // In a short outline the lessons stand in place of the chapters.
  const hasChapters = chapters.some(({ child }) => child.length > 0);
  return (
    <SloganWrapper style={styles.page}>
      <View style={column}>
        <View style={styles.card}>
          <OTOContractBaseView data={outline} />
          <Text style={styles.line}>
            当前科目为 <Text style={styles.strong}>{outline.subject}</Text> ，大纲内共有{" "}
            <Text style={styles.strong}>{outline.periods_num}</Text> 课次
          </Text>
          <Text style={styles.line}>
            已完成 <Text style={styles.strong}>{outline.confirm_periods_num}</Text> 课次 ，预约{" "}
            <Text style={styles.strong}>{outline.dispatch_periods_num}</Text> 课次 ，剩余{" "}
            <Text style={styles.strong}>{outline.left_periods_num}</Text> 课次
          </Text>
        </View>
        {chapters.map((chapter, index) => {
          // Both components take the entry as `data`, so a chapter bean must also carry the
          // status, teacher and times that Lesson reads.
          const Part = hasChapters ? Chapter : Lesson;
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids
          return <Part key={index} data={chapter} />;
        })}
      </View>
    </SloganWrapper>
  );
}

/**
 * Folding takes the lesson rows out of the tree instead of hiding them, so a Lesson that gained
 * state of its own would lose it on each fold. The count in the title comes from `child` and stays
 * visible while folded.
 */
function Chapter({ data: { title, child } }: { data: OutlineChapterBean }) {
  // Chapters start open. The rows are keyed by index, so this state belongs to a position in the
  // list and not to a certain chapter.
  const [isFolded, setFolded] = useState(false);
  return (
    <View style={styles.chapter}>
      <Touchable style={styles.head} aria-expanded={!isFolded} onPress={() => setFolded(!isFolded)}>
        <Image
          picture={
            isFolded ? "module_schedule_outline_arrow_up" : "module_schedule_outline_arrow_down"
          }
          style={styles.arrow}
        />
        <Text style={styles.title}>
          {title}
          <Text style={styles.count}>
            {" "}
            (含<Text style={styles.number}>{child.length}</Text>个课时)
          </Text>
        </Text>
      </Touchable>
      {isFolded
        ? null
        : child.map((lesson, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids
            <Lesson key={index} data={lesson} />
          ))}
    </View>
  );
}

/**
 * Any status other than these two, such as 0 or 5, reads 未排课 through the fallback in Lesson.
 */
const STATES: Record<number, string> = { 1: "已上课", 2: "已排课" };

/**
 * The two times stay in `lesson`, as they are needed only together, to make the range.
 */
function Lesson({ data: { title, status, teacher, ...lesson } }: { data: OutlineLessonBean }) {
  // The line below the title is left out only when there is neither a teacher nor a time range.
  const time = getTimeRange(lesson.start_time, lesson.end_time);
  return (
    <View style={styles.lesson}>
      <Text style={styles.lessonTitle}>
        <Text style={styles.state}>[{STATES[status] ?? "未排课"}] </Text>
        {title}
      </Text>
      {teacher || time ? (
        <Text style={styles.about}>
          {teacher}
          {"  |  "}
          {time}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The left padding of a lesson, 40, is the head's padding 15 plus the arrow's width 12 and margin
 * 13, so lessons line up under the chapter title. Change these numbers together.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  card: { marginTop: 10, padding: 15, backgroundColor: "#fff" },
  line: { marginTop: 10, fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  strong: { fontWeight: "bold", color: globalColors.titleColor },
  chapter: { marginTop: 10, backgroundColor: "#fff" },
  head: {
    ...globalStyles.rowItemCenter,
    minHeight: 48,
    paddingHorizontal: 15,
    paddingVertical: 12,
  },
  arrow: { width: 12, height: 7, marginRight: 13 },
  title: { ...globalStyles.cardTitle, flex: 1 },
  count: { fontSize: 13, fontWeight: "normal", color: globalColors.quietColor },
  number: { color: globalColors.mainColor },
  lesson: {
    paddingLeft: 40,
    paddingRight: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
    backgroundColor: "#fff",
  },
  lessonTitle: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  state: { fontWeight: "bold" },
  about: { marginTop: 4, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
});
