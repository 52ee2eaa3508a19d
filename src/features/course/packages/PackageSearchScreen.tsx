/*
 * Searches the course packages with the shared search screen, under a history key of its own; bean
 * and ItemView belong together, as the card draws what the bean holds.
 */
import { SearchType } from "../../../school/common/constants";
import { CoursePackageBean } from "../../../school/course/courseBeans";
import CoursePackageView from "../../../ui/cards/CoursePackageView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

export default function PackageSearchScreen() {
  useNextScreens("packageCourseDetail");
  return (
    <SearchListScreen
      searchHistorySaveKey="PACKAGECOURSEHISTORYSEARCH"
      inputPlaceHolder="课程包搜索"
      type={SearchType.COURSEBSAG}
      bean={CoursePackageBean}
      ItemView={CoursePackageView}
    />
  );
}
