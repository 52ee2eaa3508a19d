/*
 * Puts the campus header above either the question bank or, for a visitor who isn't signed in, an
 * invitation to do so. QuestionBank owns a PractiseStore and hands it to the strip, the content
 * and the waiting notice, which don't talk to each other. A choice in the strip changes the store,
 * which loads other questions and so redraws the parts that read it.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { isPad } from "../../../core/platform/platform";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import {
  PRACTISE_FILTER_WIDTH,
  PractiseFilterButton,
} from "../../../ui/filter/PractiseFilterButton";
import { Modal } from "../../../ui/kit/Modal";
import { Spinner } from "../../../ui/kit/Spinner";
import { SvlDefaultTabBar } from "../../../ui/kit/SvlDefaultTabBar";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { LoginInvitation } from "../../../ui/states/LoginInvitation";
import { PractiseHeaderView } from "./PractiseHeaderView";
import { PractiseListView } from "./PractiseListView";
import { PractiseStore } from "./PractiseStore";

/** The way into the question bank: a tab of the app, and a page by itself. */
export default observer(function PractiseScreen() {
  // The key is what discards the old store: a new school id mounts a new QuestionBank, and answers
  // still on their way to the former one no longer reach the page.
  return (
    <TitledPage>
      <PractiseHeaderView />
      {globalStore.accountStore.isLogin ? (
        // Another campus has questions of its own.
        <QuestionBank key={globalStore.campusStore.getSchoolId()} />
      ) : (
        <LoginInvitation text={itn("loginSpecail")} />
      )}
    </TitledPage>
  );
});

function QuestionBank() {
  // The initializer makes one store for each mounting; a store made in the body would lose the
  // learner's choice at every drawing.
  const [store] = useState(() => new PractiseStore());
  // LoadedView waits for the settings and attributes alone, as requestData doesn't wait for the
  // tree, which shows its own state inside the content.
  return (
    <>
      <LoadedView load={store.requestData}>
        {() => (
          <>
            <Strip store={store} />
            <Content store={store} />
          </>
        )}
      </LoadedView>
      <Waiting store={store} />
    </>
  );
}

interface Props {
  store: PractiseStore;
}

/** The values of the question bank's first attribute, and the way to all attributes. */
const Strip = observer(function Strip({ store }: Props) {
  const { strip, selectIndex, filterData, selectValue, setFilter } = store;
  if (!strip) return null;
  return (
    <View style={styles.strip}>
      <View style={column}>
        <SvlDefaultTabBar
          tabs={strip.map(({ text = "" }) => ({ title: text }))}
          activeTab={selectIndex}
          goToTab={(index) => {
            // Choosing the same value again would only load the same questions anew. After the
            // filter has taken a choice back, selectIndex is -1 and every tab counts as new.
            if (index !== selectIndex) selectValue(index);
          }}
          showBottomIcon
          isPreviousFirst
          maxPages={isPad() ? 8 : undefined}
          tabWrapMarginRight={filterData ? PRACTISE_FILTER_WIDTH : 0}
        />
        {filterData ? <PractiseFilterButton filterData={filterData} onSelect={setFilter} /> : null}
      </View>
    </View>
  );
});

const Content = observer(function Content({ store }: Props) {
  // Undefined means that there is nothing to choose from. An empty text, left by a filter without
  // any choice, still shows the list, with an empty tree.
  return store.attr_val_id === undefined ? (
    <EmptyStateView emptyText="未配置练习" />
  ) : (
    <PractiseListView store={store} />
  );
});

/** Shorter waits go unmentioned, ms. */
const PATIENCE = 300;

const Waiting = observer(function Waiting({ store: { isWaiting } }: Props) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    // A wait that ends after 200 ms clears its timer before the notice appears. The end of a
    // longer one sets isLong back; otherwise the next wait would show at once.
    const patience = setTimeout(() => setLong(isWaiting), isWaiting ? PATIENCE : 0);
    return () => clearTimeout(patience);
  }, [isWaiting]);
  // Both flags are needed: isWaiting hides the notice at once, while isLong is only reset a moment
  // later by the timer.
  return (
    <Modal visible={isWaiting && isLong} transparent maskStyle={styles.mask} label="正在加载">
      <Spinner size="large" />
    </Modal>
  );
});

const styles = ScaledStyleSheet.create({
  strip: { backgroundColor: "#fff" },
  mask: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
});
