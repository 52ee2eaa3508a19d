/*
 * Draws the scrolling part of the practice home: the modes and figures on top, the tree below, the
 * slogan last. Only the tree follows treeState, so the modes stay usable while it loads or after
 * it has failed. Pulling down and the retry button both go through the store's requestInfo.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PageScroll } from "../../../ui/kit/PageScroll";
import { SloganView } from "../../../ui/page/SloganView";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { PullToRefresh } from "../../../ui/states/PullToRefresh";
import { retryViews } from "../../../ui/states/retryViews";
import { StateContainerView } from "../../../ui/states/StateContainerView";
import { TreeCard } from "../TreeCard";
import { PractiseBottom } from "./PractiseBottom";
import type { PractiseStore } from "./PractiseStore";
import { PractiseTop } from "./PractiseTop";

/** The modes, today's figures and the tree. */
export const PractiseListView = observer(function PractiseListView({
  store,
}: {
  store: PractiseStore;
}) {
  const [isRefreshing, setRefreshing] = useState(false);
  // Built once by the initializer, so the views keep their identity between drawings. The method
  // is handed over without its store and must therefore stay bound to it.
  const [stateViews] = useState(() => retryViews(store.requestInfo));
  const refresh = async () => {
    setRefreshing(true);
    // Needs no try: requestInfo settles both of its requests itself, so a failed one doesn't
    // reject here and the indicator is still taken away. The tree then keeps its nodes or turns to
    // the error state.
    await store.requestInfo();
    setRefreshing(false);
  };
  const { nodes, isPoint, treeState } = store;
  return (
    <PageScroll
      style={globalStyles.flex}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <PractiseTop store={store} />
      <StateContainerView {...stateViews} loadState={treeState}>
        {nodes.length > 0 ? (
          <TreeCard>
            {/* With a key, so that no branch stays open when the learner changes to the other tree. */}
            <PractiseBottom key={String(isPoint)} nodes={nodes} isPoint={isPoint} />
          </TreeCard>
        ) : (
          <EmptyStateView emptyText="暂无刷题" />
        )}
      </StateContainerView>
      <SloganView needShowSchool />
    </PageScroll>
  );
});

const styles = ScaledStyleSheet.create({
  content: { ...column, flexGrow: 1, padding: 12, gap: 12 },
});
