/*
 * Shows the offers in two tabs, courses and goods, each with a list that fetches its own pages. A
 * tab's type picks both the value sent with the request and the row that draws the answer.
 */
import { CAMPUS_CHANGED } from "../../../school/campus/CampusStore";
import { GroupApi } from "../../../school/group/GroupApi";
import {
  GroupBuyType,
  GroupBuyTypeText,
  GroupBuyTypeVal,
} from "../../../school/group/groupVocabulary";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { GroupBookItem, GroupCourseItem } from "./GroupRows";

/**
 * Built once outside the component, so `Row` stays the same component between renders and the rows
 * aren't mounted anew.
 */
const TABS = [
  { type: GroupBuyType.COURSE, Row: GroupCourseItem },
  { type: GroupBuyType.GOODS, Row: GroupBookItem },
].map((tab) => ({ ...tab, title: GroupBuyTypeText[tab.type] }));

/** All that can be bought in a group at the moment. */
export const GroupListPage = () => (
  <Tabs tabs={TABS}>
    {TABS.map(({ type, Row }) => (
      <RefreshListView
        key={type}
        staysOnReturn
        isOnWhite
        refreshKeys={CAMPUS_CHANGED}
        onFetch={(page) => GroupApi.groupList(GroupBuyTypeVal[type], page)}
        renderItem={({ item }) => <Row data={item} />}
      />
    ))}
  </Tabs>
);
