/*
 * Shows two tabs of groups, each a paged list that gets its pages through the `load` of its entry.
 * A change of tab sends GroupListKey, the key that both lists give as refreshKeys. When a card
 * reports that the learner has joined or left, updateList sends HotGroupListKey, and the list of
 * all groups also renews itself.
 */
import { useRef } from "react";
import type { Page } from "../../../core/beans";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { itn } from "../../../core/text/dictionary";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { GroupItemBean } from "../../../school/community/communityBeans";
import { Tabs } from "../../../ui/kit/Tabs";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { GroupListKey, HotGroupListKey } from "../communityVocabulary";
import { GroupItem } from "./GroupItem";

/**
 * Goes only with the request for all groups; getMyGroup is given the page number alone.
 */
const PAGE = 10;

/** All groups, and those of the learner. */
export default function CommunityGroupScreen() {
  useNextScreens("communityGroupDetail");
  const lists = [
    {
      title: "全部圈子",
      load: (page: number) => CommunityApi.getCommunityGroup({ page, limit: PAGE }),
    },
    {
      title: itn("myCommunity"),
      load: (page: number) => CommunityApi.getMyGroup(page),
      isOwn: true,
    },
  ];
  return (
    <TitledPage>
      <Tabs tabs={lists} onChange={() => sendEvent(GroupListKey)}>
        {lists.map(({ title, ...list }) => (
          <GroupList key={title} {...list} />
        ))}
      </Tabs>
    </TitledPage>
  );
}

interface ListProps {
  load: (page: number) => Promise<Page<GroupItemBean>>;
  /** A group that the learner has just left stays, so that they can join it again. */
  isOwn?: boolean;
}

function GroupList({ load, isOwn = false }: ListProps) {
  const list = useRef<RefreshListHandle>(null);
  const updateList = () => {
    // Sent from either tab, since CommunityScreen renews its hot groups on this key.
    sendEvent(HotGroupListKey);
    // The list shows how many members each group has.
    if (!isOwn) void list.current?.renew();
  };
  return (
    <RefreshListView
      ref={list}
      isOfLearner
      refreshKeys={GroupListKey}
      onFetch={load}
      renderItem={({ item }) => <GroupItem data={item} updateList={updateList} />}
    />
  );
}
