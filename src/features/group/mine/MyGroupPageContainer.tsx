import { useEffect, useState } from "react";
import { CAMPUS_CHANGED } from "../../../school/campus/CampusStore";
import { globalStore } from "../../../school/globalStore";
import { GroupApi } from "../../../school/group/GroupApi";
import { MyGroupsBean } from "../../../school/group/groupBeans";
import { GroupBuyType } from "../../../school/group/groupVocabulary";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { GroupBookItem, GroupCourseItem } from "../mall/GroupRows";
import { MyGroupHead } from "./MyGroupHead";

/** The learner's group buys, and offers that may please. What fails to load leaves the rest as it is. */
export function MyGroupPageContainer() {
  const [counts, setCounts] = useState(() => new MyGroupsBean());
  useEffect(() => void globalStore.accountStore.loadUseInfo(), []);
  return (
    <>
      {/* The learner may have paid or cancelled an order on a page above. */}
      <RouteFocus
        ignoreFirstFocus={false}
        callback={() => GroupApi.myGroup().then(setCounts, () => {})}
      />
      <RefreshListView
        staysOnReturn
        refreshKeys={CAMPUS_CHANGED}
        onFetch={GroupApi.groupLikeList}
        resultCovertToList={({ book, course }) => [...book, ...course]}
        renderItem={({ item }) =>
          item.type === GroupBuyType.GOODS ? (
            <GroupBookItem data={item} />
          ) : (
            <GroupCourseItem data={item} />
          )
        }
        ListHeaderComponent={<MyGroupHead counts={counts} />}
        placeHolderProps={{ emptyView: <></> }}
        enableRefresh={false}
        enableLoadMore={false}
        alwaysShowListView
      />
    </>
  );
}
