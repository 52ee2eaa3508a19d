import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { Keyboard, View } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { SearchHistoryKey } from "../../school/common/searchHistories";
import { SloganView } from "../page/SloganView";
import { wrapWithSafe } from "../page/wrapWithSafe";
import { KeywordListView } from "./KeywordListView";
import { SearchBar } from "./SearchBar";
import { SearchHistory } from "./SearchHistory";
import { SearchStore } from "./SearchStore";

interface SearchSettings {
  /** Where this page stores what was searched for. */
  searchHistorySaveKey: SearchHistoryKey;
  searchMaxSaveLength?: number;
  /** Shows suggestions while the learner types. */
  needSearchKeyWordList?: boolean;
  /** The kind of course to suggest. */
  configSearchType?: number;
  inputPlaceHolder?: string;
  /** The school footer below the results. */
  isNeedSlogan?: boolean;
}

interface ResultsPage extends SearchSettings {
  /** The results for a text. As the `key` of a list, the number of the search has it start anew with each. */
  renderContentList: (text: string, search: number) => ReactNode;
  onSearch?: undefined;
}

interface PickingPage extends SearchSettings {
  /** Takes the text, which may be empty, in place of results here. The page then closes. */
  onSearch: (text: string) => void;
  renderContentList?: undefined;
}

/** The page behind every search box. A feature's own search page gives it the history's key and the results. */
export const SearchScreen = observer(function SearchScreen({
  searchHistorySaveKey,
  searchMaxSaveLength,
  needSearchKeyWordList = false,
  configSearchType,
  inputPlaceHolder = "请输入内容",
  isNeedSlogan = true,
  renderContentList,
  onSearch,
}: ResultsPage | PickingPage) {
  const [store] = useState(
    () =>
      new SearchStore({
        searchHistoryKey: searchHistorySaveKey,
        maxSaveLength: searchMaxSaveLength,
        hasSuggestions: needSearchKeyWordList,
        searchType: configSearchType,
      }),
  );
  useEffect(() => store.dispose, [store]);

  const dismissKeyboard = () => {
    if (!isWeb()) Keyboard.dismiss();
  };
  const handOver = (text: string) => {
    store.addHistorySearchStorage(text);
    onSearch?.(text);
    globalRouter.goBack();
  };
  const searchClick = () => {
    dismissKeyboard();
    if (onSearch) handOver(store.searchText);
    else if (store.isHintListShow) store.searchPress();
    else {
      globalRouter.goBack();
      store.resetUi();
    }
  };
  const clear = () => {
    store.onChangeText("");
    dismissKeyboard();
  };

  return wrapWithSafe(
    <View style={styles.page}>
      <SearchBar
        autoFocus
        value={store.searchText}
        placeholder={inputPlaceHolder}
        onChangeText={store.onChangeText}
        onSubmitEditing={searchClick}
        onClear={store.isHintListShow ? clear : undefined}
        button={store.isHintListShow ? "搜索" : "取消"}
        onPress={searchClick}
      />
      <View style={globalStyles.flex}>
        {renderContentList && store.isCourseListShow ? (
          renderContentList(store.searched, store.searches)
        ) : (
          <>
            <SearchHistory store={store} onPress={onSearch ? handOver : store.keyHistoryPress} />
            {needSearchKeyWordList && store.isHintListShow ? (
              <KeywordListView store={store} />
            ) : null}
          </>
        )}
      </View>
      {isNeedSlogan || !store.isCourseListShow ? (
        <SloganView needShowSchool style={styles.slogan} />
      ) : null}
    </View>,
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  slogan: { marginTop: 0, paddingTop: 10, backgroundColor: "#fff" },
});
