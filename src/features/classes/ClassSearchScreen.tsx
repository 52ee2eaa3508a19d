import { useRef } from "react";
import { ClassesBean } from "../../school/classes/classBeans";
import { SearchType } from "../../school/common/constants";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";
import ClassesItem from "../../ui/cards/ClassesItem";
import type { RefreshListHandle } from "../../ui/list/RefreshListView";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { SearchListView } from "../../ui/search/SearchListView";
import { SearchScreen } from "../../ui/search/SearchScreen";

export default function ClassSearchScreen() {
  const list = useRef<RefreshListHandle>(null);
  useNextScreens("classesDetail");
  return (
    <SearchScreen
      searchHistorySaveKey="CLASSESHISTORYSEARCH"
      inputPlaceHolder="搜索班级"
      needSearchKeyWordList
      configSearchType={NewCourseTypeEnum.CLASS_COURSE}
      renderContentList={(text) => (
        <SearchListView
          ref={list}
          searchText={text}
          type={SearchType.CLASS}
          bean={ClassesBean}
          ItemView={ClassesItem}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
