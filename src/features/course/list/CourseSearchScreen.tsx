/*
 * Searches courses with the shared search screen, set up for public courses or for the others. One
 * flag, drawn from the `type` that the list hands over, decides the hint, the kind of search and
 * the course type together, so these can't contradict each other. Both kinds share one history.
 */
import { observer } from "mobx-react-lite";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { SearchType } from "../../../school/common/constants";
import { CourseItemBean } from "../../../school/course/courseBeans";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import { ShopType, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

/** Searches the courses of the kind whose list it was opened from. */
export default observer(function CourseSearchScreen(props: ScreenProps<"courseSearch">) {
  // `type` chooses between the two kinds. `courseType` counts just for courses that aren't public
  // and may be undefined.
  const { type, courseType } = globalRouter.getParams(props);
  useNextScreens("courseDetail");
  const isPublic = isPublicCourse(Number(type));
  // For public courses the fixed course type replaces whatever `courseType` the route brought
  // along.
  return (
    <SearchListScreen
      searchHistorySaveKey="COURSEHISTORYSEARCH"
      inputPlaceHolder={`搜索${isPublic ? ShopType[ShopTypeEnum.PUBLIC_CLASS] : "课程"}`}
      needSearchKeyWordList
      configSearchType={
        isPublic ? NewCourseTypeEnum.PUBLIC_COURSE : NewCourseTypeEnum.COMMON_COURSE
      }
      type={isPublic ? SearchType.PUBLIC : SearchType.COURSE}
      courseType={isPublic ? NewCourseTypeEnum.PUBLIC_COURSE : courseType}
      bean={CourseItemBean}
      ItemView={CourseItemView}
    />
  );
});
