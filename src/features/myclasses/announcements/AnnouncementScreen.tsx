/*
 * Shows one announcement as rich text under its title. The text normally comes with the route
 * parameters; if it is missing and the class is known, the class's announcements are loaded and
 * searched for it. Both ways end in the same `draw`.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import RichText from "../../../ui/html/RichText";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";

/** An announcement to a class. */
export default function AnnouncementScreen(props: ScreenProps<"myAnnoucementDetail">) {
  const { title, content, created_at, class_id } = globalRouter.getParams(props);
  // Both times are compared as text, because an address turns a number into a string: "5" and 5
  // match. Without a title the time alone decides, and the first match wins. If there is none, the
  // result is undefined and the empty state appears.
  const find = async () => {
    // An address doesn't bring a title that looks like HTML.
    const isIt = (other: AnnouncementBean) =>
      (!title || other.title === title) && String(other.created_at) === String(created_at);
    return (await MyClassesApi.myAnnouncementList(class_id)).find(isIt)?.content;
  };
  const draw = (html?: string) => (
    <SloganWrapper style={styles.page}>
      <TitleContainer title={title} rootStyle={column}>
        {html ? <RichText nodes={html} htmlBackgroundColor="#fff" /> : <EmptyStateView />}
      </TitleContainer>
    </SloganWrapper>
  );
  // Only undefined starts a search. An empty string is a known text and shows the empty state at
  // once.
  return (
    <TitledPage isWhite>
      {/* No address has the text. When a browser loads the page again, it has to be found anew. */}
      {content === undefined && class_id ? (
        <LoadedView load={find}>{draw}</LoadedView>
      ) : (
        draw(content)
      )}
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({ page: { flex: 1, backgroundColor: "#fff" } });
