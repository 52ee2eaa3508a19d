/*
 * Builds the entry page of the community: hot groups on top, posts below. `load` asks for the
 * boards and the groups together and has the posts asked for early; then it puts the boards into
 * the stream and returns the groups. The stream and the early pages are kept for the life of the
 * screen, so a renewal by HotGroupListKey works with the same ones.
 */
import { useState } from "react";
import { View } from "react-native";
import { earlyPages } from "../../../core/earlyPages";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { GroupType, HotGroupListKey, RefreshKey } from "../communityVocabulary";
import { PostsOutline } from "../post/PostsOutline";
import { CommunityPlate } from "../stream/CommunityPlate";
import { PostList } from "../stream/PostList";
import { PostStream } from "../stream/PostStream";
import { HotGroups } from "./HotGroups";

/**
 * Given no groups, HotGroups draws just its heading, which needs no data.
 */
const Outline = () => (
  <PostsOutline
    top={
      <>
        <HotGroups groups={[]} />
        <View style={styles.groups} />
      </>
    }
  />
);

/** The way into the community: its liveliest groups, and what is written in all of them. */
export default function CommunityScreen() {
  // Made once, because the early pages, the boards and the list must all work on the same stream.
  const [stream] = useState(
    () => new PostStream(RefreshKey.COMMUNITYKEY, { group_type: GroupType.COMMUNITY }),
  );
  const [posts] = useState(() => earlyPages(stream.load));
  useNextScreens("communityPostDetail", "communityGroupDetail", "communityGroup");

  const load = async () => {
    // Started before askEarly but awaited after it, so the posts needn't wait for these two
    // answers. If either fails, load fails.
    const main = Promise.all([
      CommunityApi.getCommunityPlate("community"),
      CommunityApi.getCommunityGroup({ hot: 1 }),
    ]);
    posts.askEarly();
    const [plates, { list }] = await main;
    // Set before the groups are returned, so the stream has its boards when the list is first
    // drawn.
    stream.setPlates(plates);
    return list;
  };
  return (
    <TitledPage>
      <LoadedView load={load} outline={Outline} isSparing renewOn={[HotGroupListKey]}>
        {(groups) =>
          groups.length > 0 ? (
            <PostList stream={stream} top={<HotGroups groups={groups} />} onFetch={posts.get} />
          ) : (
            <>
              <HotGroups groups={groups} />
              <CommunityPlate stream={stream} needFilterButton />
              <EmptyStateView />
            </>
          )
        }
      </LoadedView>
    </TitledPage>
  );
}

// As high as the groups and the boards below them.
const styles = ScaledStyleSheet.create({ groups: { height: 235 } });
