/*
 * Shows four tabs of paged lists: three of posts, which differ only in the request that fills
 * them, and one of joined groups. The post lists and their items share the key MYCOMMUNITY, while
 * the groups are refreshed by MyCommunityAddGroup. A list with nothing in it offers a way to the
 * community.
 */
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { routeTo } from "../../../core/router/RouterManager";
import { itn } from "../../../core/text/dictionary";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { WayOn } from "../../../ui/states/WayOn";
import {
  CommunityRefreshKey,
  GroupType,
  HotGroupListKey,
  MyCommunityAddGroup,
  RefreshKey,
} from "../communityVocabulary";
import { GroupItem } from "../groups/GroupItem";
import { CommunityItem } from "../post/CommunityItem";
import { loadPosts } from "../post/post";

const { MYCOMMUNITY } = RefreshKey;
/**
 * Goes with the requests of all four lists.
 */
const own = { group_type: GroupType.COMMUNITY };

/**
 * An entry here makes both a tab and its list, in the same order. `ask` is called without
 * CommunityApi before it, so these functions must not rely on `this`.
 */
const POSTS = [
  { title: "我发表的", ask: CommunityApi.getMyPost },
  { title: "我参与的", ask: CommunityApi.getMyParticipate },
  { title: "我收藏的", ask: CommunityApi.getCollect },
];

const toCommunity = <WayOn onPress={() => routeTo("community")}>去圈子看看</WayOn>;

/** What the learner has written, taken part in, collected and joined. */
export default function MyCommunityScreen() {
  useNextScreens("communityPostDetail", "communityGroupDetail");
  return (
    <TitledPage>
      <Tabs tabs={[...POSTS, { title: itn("myCommunity") }]}>
        {POSTS.map(({ title, ask }) => (
          <RefreshListView
            key={title}
            isColumn
            refreshKeys={CommunityRefreshKey[MYCOMMUNITY]}
            onFetch={(page) => loadPosts(ask(page, own))}
            renderItem={({ item }) => <CommunityItem post={item} refreshKey={MYCOMMUNITY} />}
            placeHolderProps={{ children: toCommunity }}
          />
        ))}
        <RefreshListView
          refreshKeys={MyCommunityAddGroup}
          onFetch={(page) => CommunityApi.getMyGroup(page, own)}
          placeHolderProps={{ children: toCommunity }}
          renderItem={({ item }) => (
            <GroupItem
              data={item}
              updateList={() => {
                // Unlike the learner's tab in CommunityGroupScreen, this list asks for its own
                // refresh after a change, with the key it gives as refreshKeys.
                sendEvent(MyCommunityAddGroup);
                // CommunityScreen renews its hot groups on this one.
                sendEvent(HotGroupListKey);
              }}
            />
          )}
        />
      </Tabs>
    </TitledPage>
  );
}
