import { useRef } from "react";
import { SearchType } from "../../../school/common/constants";
import { CoursePackageBean } from "../../../school/course/courseBeans";
import CoursePackageView from "../../../ui/cards/CoursePackageView";
import type { RefreshListHandle } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListView } from "../../../ui/search/SearchListView";
import { SearchScreen } from "../../../ui/search/SearchScreen";

export default function PackageSearchScreen() {
  const list = useRef<RefreshListHandle>(null);
  useNextScreens("packageCourseDetail");
  return (
    <SearchScreen
      searchHistorySaveKey="PACKAGECOURSEHISTORYSEARCH"
      inputPlaceHolder="课程包搜索"
      renderContentList={(text) => (
        <SearchListView
          ref={list}
          searchText={text}
          type={SearchType.COURSEBSAG}
          bean={CoursePackageBean}
          ItemView={CoursePackageView}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
