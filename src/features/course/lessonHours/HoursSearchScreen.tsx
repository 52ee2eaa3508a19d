/*
 * Searches the packages of lesson hours with the shared search screen, which gets the bean and the
 * card to show them with.
 */
import { SearchType } from "../../../school/common/constants";
import { ClassPackageBean } from "../../../school/course/courseBeans";
import ClassPackageView from "../../../ui/cards/ClassPackageView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

/**
 * The history has a key of its own, so these searches don't mix with those for courses.
 */
export default function HoursSearchScreen() {
  useNextScreens("classPackageDetail");
  return (
    <SearchListScreen
      searchHistorySaveKey="CLASSPACKAGEHISTORYSEARCH"
      type={SearchType.PUBLICCLAS}
      bean={ClassPackageBean}
      ItemView={ClassPackageView}
    />
  );
}
