import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { createStyle } from "../../../core/style/ScaledStyleSheet";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { CommunityRefreshKey } from "../communityVocabulary";
import { CommunityItem } from "../post/CommunityItem";
import { CommunityPlate } from "./CommunityPlate";
import type { PostStream } from "./PostStream";

interface Props {
  stream: PostStream;
  onFetch: PostStream["load"];
  /** Stands above the boards. */
  top?: ReactNode;
  /** Lets the learner see their own posts alone. */
  hasScopes?: boolean;
}

/** The posts of a place under its boards. In a browser the top scrolls away with them, and the boards stay. */
export function PostList({ stream, onFetch, top, hasScopes = false }: Props) {
  const [topHeight, setTopHeight] = useState(0);
  const [isPinned, setPinned] = useState(false);
  const { refreshKey } = stream;
  const head = (
    <>
      <View onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>{top}</View>
      <CommunityPlate
        stream={stream}
        hasScopes={hasScopes}
        needFilterButton={!hasScopes}
        tabBarBackgroundColor={isWeb() && !isPinned ? "transparent" : "#fff"}
      />
    </>
  );
  return (
    <>
      {isWeb() ? null : head}
      <RefreshListView
        isColumn
        isTabs
        alwaysShowListView
        refreshKeys={CommunityRefreshKey[refreshKey]}
        ListHeaderComponent={isWeb() ? head : null}
        ListHeaderComponentStyle={isWeb() && [pinned, { top: -topHeight }]}
        onScroll={({ nativeEvent }) => setPinned(nativeEvent.contentOffset.y >= topHeight)}
        onFetch={onFetch}
        renderItem={({ item }) => <CommunityItem post={item} refreshKey={refreshKey} />}
      />
    </>
  );
}

const pinned = createStyle({ web: { position: "sticky", zIndex: 1 } });
