/*
 * Shows the text of a lesson, taken from the parameters, from the tab's storage or from the
 * school, in that order. A text that comes with the parameters is also stored under the user and
 * the chapter, where a reloaded page finds it again. The choice is made inside LoadedView, which
 * also gets the request for the chapter.
 */
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { tabStorage } from "../../core/storage/tabStorage";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { StudyApi } from "../../school/study/StudyApi";
import RichText from "../../ui/html/RichText";
import { TitledPage } from "../../ui/page/TitledPage";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { LoadedView } from "../../ui/states/LoadedView";

/** A lesson to read. For a lesson in a classroom the text comes with the parameters. */
export default function PictureLessonScreen(props: ScreenProps<"studyPictureCourse">) {
  const { chapter_id = "", content } = globalRouter.getParams(props);
  // For when a browser loads this page anew: the address has no text.
  const keyOfText = () => `LESSON_TEXT_${globalStore.accountStore.user_id}_${chapter_id}`;
  // Without a `content` parameter the stored text is left alone. `void` keeps the effect from
  // returning a value, which React would take for a cleanup function.
  useEffect(() => void (content === undefined || tabStorage.set(keyOfText(), content)), [content]);
  return (
    <TitledPage title="图文详情">
      <LoadedView staysOnReturn load={() => StudyApi.getChapterInfo(chapter_id)}>
        {(lesson) => {
          // `||` rather than `??`, so that an empty text also gives way to the next source. After
          // a reload `content` is missing, and the stored text goes before the school's.
          const text = content || tabStorage.get(keyOfText()) || lesson;
          if (!text) return <EmptyStateView />;
          return (
            <ScrollView style={styles.page} contentContainerStyle={styles.content}>
              <RichText nodes={text} imgIsNeedPreview />
            </ScrollView>
          );
        }}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: { ...column, padding: 15 },
});
