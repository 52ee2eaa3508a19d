import { useRef } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { SearchType } from "../../../school/common/constants";
import { CourseItemBean } from "../../../school/course/courseBeans";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import CourseItemView from "../../../ui/cards/CourseItemView";
import type { RefreshListHandle } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListView } from "../../../ui/search/SearchListView";
import { SearchScreen } from "../../../ui/search/SearchScreen";

/** Searches the courses of the kind whose list it was opened from. */
export default function CourseSearchScreen(props: ScreenProps<"courseSearch">) {
  const { type, courseType } = globalRouter.getParams(props);
  useNextScreens("courseDetail");
  const isPublic = isPublicCourse(Number(type));
  const list = useRef<RefreshListHandle>(null);
  return (
    <SearchScreen
      searchHistorySaveKey="COURSEHISTORYSEARCH"
      inputPlaceHolder={isPublic ? "搜索公开课" : "搜索课程"}
      needSearchKeyWordList
      configSearchType={
        isPublic ? NewCourseTypeEnum.PUBLIC_COURSE : NewCourseTypeEnum.COMMON_COURSE
      }
      renderContentList={(text) => (
        <SearchListView
          ref={list}
          searchText={text}
          type={isPublic ? SearchType.PUBLIC : SearchType.COURSE}
          courseType={isPublic ? NewCourseTypeEnum.PUBLIC_COURSE : courseType}
          bean={CourseItemBean}
          ItemView={CourseItemView}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
