import { useRef } from "react";
import { SearchType } from "../../../school/common/constants";
import { TeacherItemBean } from "../../../school/teacher/TeacherItemBean";
import TeacherItem from "../../../ui/cards/TeacherItem";
import type { RefreshListHandle } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListView } from "../../../ui/search/SearchListView";
import { SearchScreen } from "../../../ui/search/SearchScreen";

export default function TeacherSearchScreen() {
  const list = useRef<RefreshListHandle>(null);
  useNextScreens("teacherDetail");
  return (
    <SearchScreen
      searchHistorySaveKey="TEACHERHISTORYSEARCH"
      renderContentList={(text) => (
        <SearchListView
          ref={list}
          searchText={text}
          type={SearchType.TEACHER}
          bean={TeacherItemBean}
          ItemView={TeacherItem}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
