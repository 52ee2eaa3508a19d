/*
 * Searches homework by its title: `SearchScreen` supplies the text, and the list fetches the
 * matches page by page.
 */
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { SearchScreen } from "../../ui/search/SearchScreen";
import { HomeworkApi } from "./HomeworkApi";
import { HomeworkItemView } from "./HomeworkItemView";
import { HOMEWORK_DONE } from "./homeworkVocabulary";

/**
 * `search` serves as the list's key, so a new value mounts a new list and the pages of one search
 * don't mix with the next. The cards get no tab state here.
 */
export default function HomeworkSearchScreen() {
  return (
    <SearchScreen
      searchHistorySaveKey="HOMEWORK_HISTORY"
      renderContentList={(text, search) => (
        <RefreshListView
          key={search}
          onFetch={(page) => HomeworkApi.getHomeworkByTitle(page, text)}
          renderItem={({ item }) => <HomeworkItemView data={item} />}
          refreshKeys={HOMEWORK_DONE}
          contentContainerStyle={styles.list}
        />
      )}
    />
  );
}

const styles = ScaledStyleSheet.create({ list: { paddingTop: 12 } });
