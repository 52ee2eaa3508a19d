import { useRef } from "react";
import { SearchType } from "../../../school/common/constants";
import { ClassPackageBean } from "../../../school/course/courseBeans";
import ClassPackageView from "../../../ui/cards/ClassPackageView";
import type { RefreshListHandle } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListView } from "../../../ui/search/SearchListView";
import { SearchScreen } from "../../../ui/search/SearchScreen";

export default function HoursSearchScreen() {
  const list = useRef<RefreshListHandle>(null);
  useNextScreens("classPackageDetail");
  return (
    <SearchScreen
      searchHistorySaveKey="CLASSPACKAGEHISTORYSEARCH"
      renderContentList={(text) => (
        <SearchListView
          ref={list}
          searchText={text}
          type={SearchType.PUBLICCLAS}
          bean={ClassPackageBean}
          ItemView={ClassPackageView}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
