import { useRef } from "react";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { type RefreshListHandle, RefreshListView } from "../../ui/list/RefreshListView";
import { SearchScreen } from "../../ui/search/SearchScreen";
import { HomeworkApi } from "./HomeworkApi";
import { HomeworkItemView } from "./HomeworkItemView";
import { HOMEWORK_DONE } from "./homeworkVocabulary";

export default function HomeworkSearchScreen() {
  const list = useRef<RefreshListHandle>(null);
  return (
    <SearchScreen
      searchHistorySaveKey="HOMEWORK_HISTORY"
      renderContentList={(text) => (
        <RefreshListView
          ref={list}
          onFetch={(page) => HomeworkApi.getHomeworkByTitle(page, text)}
          renderItem={({ item }) => <HomeworkItemView data={item} />}
          refreshKeys={HOMEWORK_DONE}
          contentContainerStyle={styles.list}
        />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}

const styles = ScaledStyleSheet.create({ list: { paddingTop: 12 } });
