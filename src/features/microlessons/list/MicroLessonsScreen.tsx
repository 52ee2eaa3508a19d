/*
 * Creates the store that the title bar, the filter panel and the list share. The list gets its
 * pages from the store's `getPage` and fetches again on `LESSON_LIST_KEY`, the event that choosing
 * a point sends. A sign-in makes the store load anew what members get, which the cards receive as
 * `vipType`.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { isWeb } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { LESSON_LIST_KEY } from "../../../school/study/studyVocabulary";
import SmallLessonsComponent from "../../../ui/cards/SmallLessonsComponent";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LessonFilterView } from "./LessonFilterView";
import { LessonHeaderView } from "./LessonHeaderView";
import { MicroLessonsStore } from "./MicroLessonsStore";

/** All micro-lessons, or those of one knowledge point. */
export default observer(function MicroLessonsScreen() {
  // One store for as long as the screen is mounted. Building a store already requests what members
  // get, so creating one at each render would repeat that request.
  const [store] = useState(() => new MicroLessonsStore());
  useNextScreens("lessonDetail");
  // The tree isn't awaited, as the list works without it and `loadTree` turns a failed request
  // into an empty tree. The listener is removed at unmount, or a later sign-in would still call a
  // store that no screen uses.
  useEffect(() => {
    void store.loadTree();
    const login = addEventListener(LoginEvent.LoginSuccess, store.onLogin);
    return () => login.remove();
  }, [store]);

  // Read during the render so that the observer notices its change. Read only inside `renderItem`,
  // which the list may call later, it could go unnoticed.
  const { vipType } = store;
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <LessonHeaderView store={store} />
      <View style={globalStyles.flex}>
        <LessonFilterView store={store} />
        <RefreshListView
          isWaterFlow
          isOfLearner
          isSparing
          refreshKeys={LESSON_LIST_KEY}
          enableLoadMore={!isWeb()}
          needManualLoadMore={isWeb()}
          onFetch={store.getPage}
          renderItem={(row) => <SmallLessonsComponent {...row} vipType={vipType} />}
        />
      </View>
    </View>,
  );
});
