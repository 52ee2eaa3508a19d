/*
 * Searches the site directory as the learner types and lists the matches. The typed text lives in
 * `useListChoice`, which the search bar writes through `choose` and the list reads when it
 * fetches. Without text there is no list, and so no request.
 */
import { Keyboard, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { useListChoice } from "../../ui/list/useListChoice";
import { SloganView } from "../../ui/page/SloganView";
import { useBackKey } from "../../ui/page/useBackKey";
import { SearchBar } from "../../ui/search/SearchBar";
import { SearchApi } from "./SearchApi";
import { SearchPortalItem } from "./SearchPortalItem";

/** The directory's number for this app. */
const PRODUCT = 2;

interface Props {
  autoFocus: boolean;
  /**
   * Reached in two ways, the bar's button and the back key, so it must serve both.
   */
  onCancel: () => void;
}

/** Finds a school site while the learner types. */
export function SchoolSearch({ autoFocus, onCancel }: Props) {
  const { list, choice, choose } = useListChoice("", { keepsRows: true });
  // The text as of this render, for the bar and the rows. `onFetch` reads `choice.current` itself,
  // so a fetch uses the text at that moment and not that of an older render. Submitting chooses
  // the same text again.
  const keyWords = choice.current;
  useBackKey(onCancel);

  return (
    <>
      <SearchBar
        autoFocus={autoFocus}
        value={keyWords}
        placeholder={itn("search_main_tip")}
        onChangeText={choose}
        onSubmitEditing={() => choose(keyWords)}
        button="取消"
        onPress={onCancel}
      />
      <View style={globalStyles.flex}>
        {keyWords ? (
          <RefreshListView
            ref={list}
            onFetch={(page) => SearchApi.getSiteInfo(choice.current, PRODUCT, page)}
            renderItem={({ item }) => (
              <SearchPortalItem data={item} keyWord={keyWords} onPress={Keyboard.dismiss} />
            )}
            contentContainerStyle={styles.results}
            isNeedSlogan={false}
          />
        ) : null}
      </View>
      <SloganView needShowSchool defaultSaasLogo />
    </>
  );
}

const styles = ScaledStyleSheet.create({ results: { paddingTop: 10 } });
