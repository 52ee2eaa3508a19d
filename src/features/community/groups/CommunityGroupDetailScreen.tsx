/*
 * Shows a community group: a head with its details and below it the posts, which only members can
 * add to. The group's details are what the page loads, while boards and posts go through one
 * `PostStream` that lives as long as the screen. When the learner joins or leaves, the page first
 * renews itself and then tells the other lists by events.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { readId } from "../../../core/beans";
import { earlyPages } from "../../../core/earlyPages";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import {
  GroupListKey,
  GroupType,
  HotGroupListKey,
  IsAddGroupEnum,
  MyCommunityAddGroup,
  RefreshKey,
} from "../communityVocabulary";
import { PostsOutline } from "../post/PostsOutline";
import { PostList } from "../stream/PostList";
import { PostStream } from "../stream/PostStream";
import { GroupDetailHeader } from "./GroupDetailHeader";

const Outline = () => (
  <PostsOutline
    top={
      <View style={styles.top}>
        <View style={[column, styles.head]} />
      </View>
    }
  />
);

/** A group with its posts. Its members can write new ones. */
export default function CommunityGroupDetailScreen(props: ScreenProps<"communityGroupDetail">) {
  // The group is fixed at the first drawing, so the details, the boards and the stream speak of
  // the same one.
  const [id] = useState(() => readId(globalRouter.getParams(props).id));
  const [stream] = useState(
    () =>
      new PostStream(RefreshKey.COMMUNITYDETAILKEY, {
        group_type: GroupType.COMMUNITY,
        group_id: id,
      }),
  );
  // Bound to the stream above, so both must be kept from the first drawing on.
  const [posts] = useState(() => earlyPages(stream.load));
  const page = useRef<LoadedHandle>(null);
  useNextScreens("communityPostDetail", "communityPost");

  const load = async () => {
    // Both requests start here, before the posts are asked for. If the details fail, the whole
    // load fails, as there is no head to draw; missing boards come out as undefined.
    const main = Promise.all([
      CommunityApi.getGroupDetail(id),
      // Without its boards there are still its posts.
      CommunityApi.getCommunityPlate(id).catch(() => undefined),
    ]);
    // Goes between starting the main requests and awaiting them, so the posts don't wait for the
    // details.
    posts.askEarly();
    const [group, plates] = await main;
    // Done before the group is returned, so the stream has its boards when the list is first
    // drawn.
    if (plates) stream.setPlates(plates);
    return group;
  };
  // Called by the head when the membership changes. The renewed details bring a new `is_user_add`,
  // and with it the right to write; the events follow only after that.
  const tellOthers = async () => {
    await page.current?.renew();
    sendEvent(GroupListKey);
    sendEvent(HotGroupListKey, isWeb());
    sendEvent(MyCommunityAddGroup);
  };
  return (
    <TitledPage>
      {/* The head shows the number of posts, which changes when the learner writes or deletes one. */}
      <LoadedView ref={page} load={load} outline={Outline} renewOn={["communityDetail"]}>
        {(group) => (
          <PostList
            stream={stream}
            top={<GroupDetailHeader detail={group} onUserAddChange={tellOthers} />}
            canWrite={group.is_user_add === IsAddGroupEnum.YES}
            onFetch={posts.get}
          />
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * The outline's top is 247 high: the head's 159 and 88 for the boards.
 */
const styles = ScaledStyleSheet.create({
  // The boards stand below the head.
  top: { height: 247 },
  head: { height: 159, backgroundColor: globalColors.mainColor },
});
