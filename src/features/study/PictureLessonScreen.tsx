import { useState } from "react";
import { ScrollView } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { StudyApi } from "../../school/study/StudyApi";
import RichText from "../../ui/html/RichText";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../ui/states/LoadDataContainerView";

/** A lesson to read. One in a classroom brings its own text. */
export default function PictureLessonScreen(props: ScreenProps<"studyPictureCourse">) {
  const { chapter_id = "", content } = globalRouter.getParams(props);
  const [text, setText] = useState("");
  return wrapWithSafe(
    <>
      <HeaderView title="图文详情" />
      <LoadDataContainerView
        onFetch={() => StudyApi.getChapterInfo(chapter_id)}
        onLoadSuccess={(lesson) => setText(content || lesson)}
      >
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <RichText nodes={text} loadTimeOut imgIsNeedPreview />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: { ...column, padding: 15 },
});
