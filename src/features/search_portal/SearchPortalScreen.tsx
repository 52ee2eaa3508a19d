/*
 * Lets the learner choose a school, either from those visited before or by a search. One flag
 * switches between SchoolEntry and SchoolSearch, and the page keeps the visited schools itself, so
 * going back from the search doesn't read them again. On mounting it also tells the host, after
 * short delays, that the app has taken over.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { listOf, readRecord } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { isAndroid } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SearchHistoryUtils } from "../../school/common/storageKeys";
import { SchoolSiteBean } from "../../school/sites/HttpUpdateUrl";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { SchoolEntry } from "./SchoolEntry";
import { SchoolSearch } from "./SchoolSearch";

/** Chooses the school, in an app that serves many. */
export default function SearchPortalScreen(props: ScreenProps<"school">) {
  // Anything but a real true, such as the text "true", counts as no back button.
  const showBack = globalRouter.getParamsByKey(props, "showBack", false) === true;
  const [isSearching, setSearching] = useState(false);
  // Undefined until storage has been read, which differs from an empty list.
  const [historyList, setHistoryList] = useState<SchoolSiteBean[]>();
  // Once a search has been opened, the delay for the next one on Android falls from 2000 to 200
  // ms. A ref is enough, since setSearching draws the page anew anyway.
  const wasSearching = useRef(false);

  useEffect(takeOverFromHost, []);
  useEffect(() => {
    void LruHistoryHelper.getHistory(SearchHistoryUtils.SP_SCHOOL_HISTORY).then((sites) =>
      setHistoryList(listOf(SchoolSiteBean, sites.map(readRecord))),
    );
  }, []);

  const search = () => {
    wasSearching.current = true;
    setSearching(true);
  };
  return wrapWithSafe(
    <View style={styles.page} testID="school">
      {isSearching ? (
        <SchoolSearch autoFocus={isAndroid() || showBack} onCancel={() => setSearching(false)} />
      ) : (
        <SchoolEntry
          showBack={showBack}
          historyList={historyList}
          searchDelay={isAndroid() && !wasSearching.current ? 2000 : 200}
          onSearch={search}
        />
      )}
    </View>,
    isSearching,
  );
}

/** Has the host close its splash page. An Android host has to be told twice. */
function takeOverFromHost() {
  // Android is told at 200 ms and again at 500 ms; other platforms are told once, at 500 ms.
  const first = setTimeout(() => isAndroid() && NativeAction.nativeLinkToAppPage(), 200);
  const second = setTimeout(() => {
    NativeAction.nativeLinkToAppPage();
    NativeAction.appLinkToMainSuccess();
  }, 500);
  // A page that is left within half a second must not call the host afterwards.
  return () => {
    clearTimeout(first);
    clearTimeout(second);
  };
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
});
