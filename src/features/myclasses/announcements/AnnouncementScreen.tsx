import { useEffect, useState } from "react";
import { showFailure } from "../../../core/http/showFailure";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import RichText from "../../../ui/html/RichText";
import { HeaderView } from "../../../ui/page/HeaderView";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";

/** An announcement to a class. */
export default function AnnouncementScreen(props: ScreenProps<"myAnnoucementDetail">) {
  const { title, created_at, class_id, ...params } = globalRouter.getParams(props);
  const [content, setContent] = useState(params.content);
  useEffect(() => {
    // A long one doesn't fit into the address from which a browser loads the page again.
    if (content !== undefined || !class_id) return;
    const isIt = (other: AnnouncementBean) =>
      other.title === title && String(other.created_at) === String(created_at);
    MyClassesApi.myAnnouncementList(class_id).then(
      (list) => setContent(list.find(isIt)?.content),
      showFailure,
    );
  }, []);
  return wrapWithSafe(
    <>
      <HeaderView title={itn("classAnnouncement")} />
      <SloganWrapper style={styles.page}>
        <TitleContainer title={title} rootStyle={column}>
          <RichText nodes={content} htmlBackgroundColor="#fff" />
        </TitleContainer>
      </SloganWrapper>
    </>,
  );
}

const styles = ScaledStyleSheet.create({ page: { backgroundColor: "#fff" } });
