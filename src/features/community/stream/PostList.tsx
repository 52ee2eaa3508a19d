import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { createStyle, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { CommunityRefreshKey } from "../communityVocabulary";
import { CommunityItem } from "../post/CommunityItem";
import { PostType } from "../write/PostType";
import { CommunityPlate } from "./CommunityPlate";
import type { PostStream } from "./PostStream";

interface Props {
  stream: PostStream;
  onFetch: PostStream["load"];
  /** Stands above the boards. */
  top?: ReactNode;
  /** Lets the learner see their own posts alone. */
  hasScopes?: boolean;
  /** Lets the learner write there. */
  canWrite?: boolean;
}

/** The posts of a place under its boards. In a browser the top scrolls away with them, and the boards stay. */
export function PostList({ stream, onFetch, top, hasScopes = false, canWrite = false }: Props) {
  const [topHeight, setTopHeight] = useState(0);
  const [isPinned, setPinned] = useState(false);
  const list = useRef<RefreshListHandle>(null);
  const { refreshKey, place } = stream;
  const head = (
    <>
      <View onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>{top}</View>
      <CommunityPlate
        stream={stream}
        // In a browser the rows stay, since the boards stand among them.
        onChange={() => list.current?.onRefresh(!isWeb(), true)}
        hasScopes={hasScopes}
        needFilterButton={!hasScopes}
        tabBarBackgroundColor={isWeb() && !isPinned ? "transparent" : "#fff"}
      />
    </>
  );
  return (
    <View style={globalStyles.flex}>
      {isWeb() ? null : head}
      <RefreshListView
        ref={list}
        isColumn
        isOfLearner
        isSparing
        alwaysShowListView
        onErrorCallBack={stream.takeBack}
        refreshKeys={CommunityRefreshKey[refreshKey]}
        ListHeaderComponent={isWeb() ? head : null}
        pinnedAt={isWeb() ? topHeight : undefined}
        ListHeaderComponentStyle={isWeb() && [pinned, { top: -topHeight }]}
        onScroll={({ nativeEvent }) => setPinned(nativeEvent.contentOffset.y >= topHeight)}
        contentContainerStyle={canWrite && styles.belowButton}
        onFetch={onFetch}
        renderItem={({ item }) => <CommunityItem post={item} refreshKey={refreshKey} />}
      />
      {canWrite ? <PostType groupId={place.group_id ?? 0} groupType={place.group_type} /> : null}
    </View>
  );
}

const pinned = createStyle({ web: { position: "sticky", zIndex: 1 } });

const styles = ScaledStyleSheet.create({
  // The last post can be moved out from under the button.
  belowButton: { paddingBottom: 100 },
});
