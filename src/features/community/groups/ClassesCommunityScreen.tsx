/*
 * Shows the posts of one class, with the boards they can be sorted into. A single `PostStream`
 * serves the whole screen: loading puts the boards into it, and the list draws from it. The boards
 * and the first posts are requested side by side.
 */
import { useState } from "react";
import { View } from "react-native";
import { readId } from "../../../core/beans";
import { earlyPages } from "../../../core/earlyPages";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { GroupType, RefreshKey } from "../communityVocabulary";
import { PostsOutline } from "../post/PostsOutline";
import { PostList } from "../stream/PostList";
import { PostStream } from "../stream/PostStream";

/**
 * Keeps a height of 88 free above the outlined posts, where the boards will stand.
 */
const Outline = () => <PostsOutline top={<View style={styles.boards} />} />;

/** What the members of a class write to each other. */
export default function ClassesCommunityScreen(props: ScreenProps<"classesCommunity">) {
  // Created once, since `posts` below is bound to this very stream; a new one at each drawing
  // would lose its boards.
  const [stream] = useState(
    () =>
      new PostStream(RefreshKey.CLASSESCOMMUNITY, {
        group_type: GroupType.CLASSES,
        group_id: readId(globalRouter.getParams(props).group_id),
      }),
  );
  const [posts] = useState(() => earlyPages(stream.load));
  useNextScreens("communityPostDetail", "communityPost");

  const load = async () => {
    // All classes have the same boards; without them there are still the posts.
    const asked = CommunityApi.getCommunityPlate().catch(() => undefined);
    // Not awaited: the posts are asked for while the boards are still on their way, and the list
    // gets them through `posts.get`.
    posts.askEarly();
    const plates = await asked;
    if (plates) stream.setPlates(plates);
  };
  return (
    <TitledPage>
      <LoadedView load={load} outline={Outline}>
        {() => <PostList stream={stream} hasScopes canWrite onFetch={posts.get} />}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({ boards: { height: 88 } });
